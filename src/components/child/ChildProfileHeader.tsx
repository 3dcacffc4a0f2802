/*
 * Shows the avatar, name and age of the child in the store as one button, which opens the sheet of
 * children. The child is read from the store on each render, so a choice made elsewhere shows up
 * here without a prop. The only state of its own is whether the sheet is open.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { prematureNote } from '@/common/utils/childAge';
import { fullName, initialsOf } from '@/common/utils/childNames';
import { childPicture } from '@/common/utils/childPicture';
import { childAgeShort, childAgeString } from '@/common/utils/dates';
import { Touchable } from '@/components/button/Touchable';
import { ChildAvatar } from '@/components/child/ChildAvatar';
import { ChildrenSheet } from '@/components/child/ChildrenSheet';
import { NameWithArrow } from '@/components/child/NameWithArrow';
import { DefaultText } from '@/components/text/DefaultText';
import { useStoreState } from '@/store/hooks';
import { useFreshChildren } from '@/store/useFreshChildren';
import { Colors } from '@/theme/Colors';
import { FONT_TYPE } from '@/theme/Fonts';
import { FONT_SIZE } from '@/theme/StyleMetrics';

/** Whose record a screen writes to, and the way to another child. */
export function ChildProfileHeader({ isDark = false }: { isDark?: boolean }) {
  const [isListOpen, setListOpen] = useState(false);
  const child = useStoreState(state => state.child);
  useFreshChildren();

  // Without a chosen child there is nothing to show, and the sheet can't be opened from here
  // either. The return has to stay below the hooks, which must run in the same order on every
  // render.
  if (!child.id) return null;

  const name = fullName(child);
  const note = prematureNote(child);
  // A note takes the short form of the age to go with it. With an empty note the text ends in a
  // space, which the spoken label trims away.
  const age = `${note ? childAgeShort(child.dob) : childAgeString(child.dob)} ${note}`;
  const nameColor = isDark ? Colors.white : Colors.themeGreen;

  return (
    <>
      <Touchable
        onPress={() => setListOpen(true)}
        accessibilityLabel={`${name}, ${age.trim()}. Choose a child`}
        style={styles.header}
      >
        <ChildAvatar picture={childPicture(child)} initials={initialsOf(child)} size={44} />
        <View style={styles.texts}>
          <NameWithArrow size={FONT_SIZE.LARGE} color={nameColor} arrowColor={nameColor}>
            {name}
          </NameWithArrow>
          <DefaultText
            lines={1}
            type={FONT_TYPE.REGULAR}
            size={FONT_SIZE.SMALL}
            color={isDark ? Colors.white : Colors.textPrimary}
          >
            {age}
          </DefaultText>
        </View>
      </Touchable>
      <ChildrenSheet open={isListOpen} onClose={() => setListOpen(false)} />
    </>
  );
}

const styles = StyleSheet.create({
  header: { minHeight: 48, flexDirection: 'row', alignItems: 'center', gap: 10 },
  texts: { flexShrink: 1 },
});
