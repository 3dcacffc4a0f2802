/*
 * Draws one child with its avatar and name, and offers a menu for the profile and the archive. A
 * tap selects the child, while a long press and the button with the dots open the same menu. The
 * row changes nothing itself: it calls back to its owner and dims while the archive call is under
 * way.
 */
import { StyleSheet, View } from 'react-native';

import type { Child } from '@/common/types';
import { fullName, initialsOf } from '@/common/utils/childNames';
import { childPicture } from '@/common/utils/childPicture';
import { Touchable } from '@/components/button/Touchable';
import { ChildAvatar } from '@/components/child/ChildAvatar';
import { IconComponent } from '@/components/icon/IconComponent';
import { DefaultText } from '@/components/text/DefaultText';
import { showOptionSheet } from '@/platform/optionSheet';
import { usePress } from '@/store/usePress';
import { Colors } from '@/theme/Colors';
import { FONT_SIZE, IconType } from '@/theme/StyleMetrics';

type Props = {
  child: Child;
  isSelected: boolean;
  onSelect: () => void;
  onEdit: () => void;
  /**
   * The promise lets `usePress` follow the call, so it should settle only when the work is over.
   */
  onToggleArchived: () => Promise<void>;
};

/** One child of the switcher. An archived one has to be brought back before it can be selected. */
export function ChildRow({ child, isSelected, onSelect, onEdit, onToggleArchived }: Props) {
  const { isArchived } = child;
  const name = fullName(child);
  // Parts that don't apply are false and get filtered out: a selected child that isn't archived is
  // read as its name followed by "selected".
  const spoken = [name, isArchived && 'archived', isSelected && 'selected'].filter(Boolean).join(', ');
  // `busy` dims the row just as the archived state does, though a tap still selects a child that
  // isn't archived.
  const { press: toggleArchived, busy } = usePress(onToggleArchived);

  // The callbacks stand in the order of the options, so a new option needs its callback at the
  // same place. "Cancel" has index 2, where the array holds nothing, and the optional call does
  // nothing.
  const openMenu = () =>
    showOptionSheet(
      {
        title: name,
        options: ['View/Edit Profile', isArchived ? 'Unarchive' : 'Archive', 'Cancel'],
        cancelIndex: 2,
      },
      index => [onEdit, toggleArchived][index]?.(),
    );

  return (
    <View style={styles.row}>
      <Touchable
        onPress={isArchived ? undefined : onSelect}
        onLongPress={openMenu}
        accessibilityLabel={spoken}
        style={[styles.child, (isArchived || busy) && styles.dimmed]}
      >
        <ChildAvatar picture={childPicture(child)} initials={initialsOf(child)} size={44} isSelected={isSelected} />
        <DefaultText
          isSensitive
          lines={2}
          size={FONT_SIZE.LARGE}
          color={isSelected ? Colors.themeGreen : Colors.textPrimary}
          style={styles.name}
        >
          {name}
        </DefaultText>
      </Touchable>
      <Touchable onPress={openMenu} accessibilityLabel={`More for ${name}`} style={styles.menu}>
        <IconComponent type={IconType.Entypo} name="dots-three-vertical" size={18} color={Colors.textCol} />
      </Touchable>
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    borderTopWidth: StyleSheet.hairlineWidth,
    borderColor: Colors.borderColor,
  },
  child: { flex: 1, minHeight: 64, flexDirection: 'row', alignItems: 'center', gap: 16 },
  dimmed: { opacity: 0.5 },
  name: { flexShrink: 1 },
  menu: { width: 44, height: 48, alignItems: 'center', justifyContent: 'center' },
});
