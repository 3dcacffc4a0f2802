/*
 * Joins the entries of `useAgeGroups` to the newer look of the box and sheet, with an optional
 * icon button beside them. Choices reach the screen by two ways: those of the hook come through
 * `onSelect` without a cause, while a tap is reported with "click". This lets a screen tell a
 * default from a decision of the user.
 */
import { useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import type { Drawing } from '@/assets/drawing';
import { ImageIconFiles } from '@/assets/Images';
import { Enums } from '@/common/Enums';
import { AgeBracketSelectionUi } from '@/components/ageGroups/AgeBracketSelectionUi';
import { type AgeGroup, type AgeGroupOf, type AgeGroupTag, labelOf } from '@/components/ageGroups/ageGroupTag';
import { type OnMissing, useAgeGroups } from '@/components/ageGroups/useAgeGroups';
import { Touchable } from '@/components/button/Touchable';
import { Colors } from '@/theme/Colors';

type Props<Tag extends AgeGroupTag> = {
  /**
   * Sets the list to load and, through its type, the kind of entry that `onSelectAgeGroup`
   * receives.
   */
  tag?: Tag;
  /** Gets "click" with an entry that the user tapped, and nothing where the list has no default entry. */
  onSelectAgeGroup: (group?: AgeGroupOf<Tag>, cause?: 'click') => void;
  onMissing?: OnMissing;
  /** Another value brings the default back. */
  follows?: unknown;
  /** Starts with all ages. */
  isFavTab?: boolean;
  /** False: blocked milestone brackets can't be chosen. */
  enableAllAgeBrackets?: boolean;
  /** A square button beside the box. */
  showIcon?: boolean;
  Icon?: Drawing;
  iconFillColor?: string;
  /**
   * Applied after the button's own style, so it can replace size and background.
   */
  iconStyles?: StyleProp<ViewStyle>;
  onIconPress?: () => void;
  /**
   * The button holds nothing but a drawing, so this is all that a screen reader can say; another
   * `Icon` needs another label.
   */
  iconLabel?: string;
};

/** The age-bracket picker of the milestones and of the activities library. */
export function SelectAgeGroupBar<Tag extends AgeGroupTag = 'activity'>({
  tag = 'activity' as Tag,
  onSelectAgeGroup,
  onMissing,
  follows,
  isFavTab = false,
  enableAllAgeBrackets = true,
  showIcon = false,
  Icon = ImageIconFiles.FILTERS,
  iconFillColor = Colors.themeGreen1,
  iconStyles,
  onIconPress,
  iconLabel = 'Filters',
}: Props<Tag>) {
  const [isOpen, setOpen] = useState(false);
  const { list, chosen, setChosen, failure, reload } = useAgeGroups({
    tag,
    isFavTab,
    follows,
    // Passes on the entry alone, so that `cause` stays undefined for a choice that wasn't tapped.
    onSelect: group => onSelectAgeGroup(group),
    onMissing,
  });

  // An entry is disabled when three things meet: `enableAllAgeBrackets` is false, the tag is
  // 'milestone' and the bracket is blocked. With tag 'activity' every entry can be chosen,
  // whatever the flag says.
  const options = () =>
    list.map(group => ({
      title: labelOf(group),
      disable: !enableAllAgeBrackets && tag === 'milestone' && isBlocked(group),
      onPress: () => {
        setChosen(group);
        onSelectAgeGroup(group, 'click');
      },
    }));

  return (
    <View style={styles.row}>
      <AgeBracketSelectionUi
        look="newer"
        label={tag === 'article' ? 'Filter by  ' : 'Age'}
        ageGroup={labelOf(chosen)}
        showAgeGroups={isOpen}
        setShowAgeGroups={setOpen}
        getOptions={options}
        failure={failure}
        reload={reload}
      />
      {showIcon && (
        <Touchable onPress={onIconPress} accessibilityLabel={iconLabel} style={[styles.button, iconStyles]}>
          <Icon width={30} height={30} fill={iconFillColor} />
        </Touchable>
      )}
    </View>
  );
}

function isBlocked(group: AgeGroup) {
  // Not every kind of group has `validAgeBrackets`; the `in` check narrows the type, and a group
  // without the member counts as not blocked.
  return 'validAgeBrackets' in group && group.validAgeBrackets === Enums.AgeBracketCategory.BLOCKED;
}

/**
 * The button is as high as the least height of the box, 48. The box gives way to it: in a row 360
 * wide, 48 for the button and 12 for the gap leave 300.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  button: {
    width: 48,
    height: 48,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 10,
    backgroundColor: Colors.white,
  },
});
