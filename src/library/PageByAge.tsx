/*
 * Puts an age picker and a sign at the top of a page and draws the content for the chosen age
 * below. The picker reports through two callbacks: a choice, which is kept together with the child
 * it was made for, or what is missing. As long as there is no age for the present child,
 * `AgesWaiting` takes the place of the content. Its retry starts the picker anew.
 */
import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { ImageIconFiles } from '@/assets/Images';
import { SelectAgeGroup } from '@/components/ageGroups/SelectAgeGroup';
import type { Missing } from '@/components/ageGroups/useAgeGroups';
import { Touchable } from '@/components/button/Touchable';
import { AgesWaiting } from '@/library/AgesWaiting';
import { readingTexts } from '@/library/readingTexts';
import { Picture } from '@/platform/Picture';
import type { LibraryAgeGroup } from '@/store/ageGroupModel';
import { useStoreState } from '@/store/hooks';
import { Colors } from '@/theme/Colors';

type Props = {
  /**
   * Handed on to the picker; nothing else here depends on it.
   */
  tag: 'activity' | 'tips' | 'article';
  /** Starts with all ages. */
  isFavTab?: boolean;
  /** Opens the favorites; without it the bookmark only says that this is them. */
  onFavorites?: () => void;
  /** Drawn in place of the bookmark. */
  icon?: ReactNode;
  /**
   * Called only with an age that was chosen for the present child, so it needn't deal with a
   * missing one.
   */
  children: (age: LibraryAgeGroup) => ReactNode;
};

/** A page of the library for the age that is chosen at its top. */
export function PageByAge({ tag, isFavTab, onFavorites, icon, children }: Props) {
  const childId = useStoreState(state => state.child.id);
  // Undefined until the picker has reported. An object without `age` means that it did report, but
  // had no age for this child.
  const [choice, setChoice] = useState<{ childId?: string; age?: LibraryAgeGroup }>();
  // Matters only while there is no age; `AgesWaiting` makes a hint or a failure of it.
  const [missing, setMissing] = useState<Missing>();
  // The `key` of the picker. A retry raises it, say from 0 to 1, and React then mounts a new
  // picker in place of the old one, whose state is dropped.
  const [attempt, setAttempt] = useState(0);
  // Chosen for another child, it would be the wrong age.
  const ofChild = choice?.childId === childId ? choice : undefined;
  // Undefined in two cases, nothing reported yet and no age for the child. `hasNoneOfChild` tells
  // them apart by looking at `ofChild` instead.
  const age = ofChild?.age;
  // The same sign is used whether it can be pressed or not; an `icon` of null still gives the
  // bookmark.
  const sign = icon ?? <Bookmark />;

  return (
    <View style={styles.page}>
      <View style={styles.header}>
        <View style={styles.picker}>
          <SelectAgeGroup
            key={attempt}
            tag={tag}
            isFavTab={isFavTab}
            onSelectAgeGroup={chosen => setChoice({ childId, age: chosen })}
            onMissing={setMissing}
          />
        </View>
        {onFavorites ? (
          <Touchable onPress={onFavorites} accessibilityLabel={readingTexts.favorites} reach={2} style={styles.icon}>
            {sign}
          </Touchable>
        ) : (
          <View style={styles.icon}>{sign}</View>
        )}
      </View>
      {age ? (
        children(age)
      ) : (
        <AgesWaiting hasNoneOfChild={ofChild !== undefined} missing={missing} onRetry={() => setAttempt(attempt + 1)} />
      )}
    </View>
  );
}

function Bookmark() {
  return <Picture source={ImageIconFiles.ALL_BOOKMARK} resizeMode="contain" style={styles.bookmark} />;
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.white },
  header: { flexDirection: 'row', alignItems: 'center', gap: 4, paddingHorizontal: 12, paddingVertical: 8 },
  picker: { flex: 1 },
  icon: { width: 40, height: 40, alignItems: 'center', justifyContent: 'center' },
  bookmark: { width: 25, height: 25 },
});
