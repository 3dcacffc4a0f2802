/*
 * Writes the four area names in a row under the trend graph, and each of them opens the milestones
 * when pressed.
 */
import { StyleSheet, View } from 'react-native';

import { Enums } from '@/common/Enums';
import { navigateToMilestones } from '@/common/NavigationShortcuts';
import type { Navigation } from '@/common/routes';
import { isBetaInstance } from '@/common/utils/appStatus';
import { Touchable } from '@/components/button/Touchable';
import { shortAreaName } from '@/components/milestone/areas';
import { DefaultText } from '@/components/text/DefaultText';
import type { TrendEntry } from '@/home/sections/progress/progressTypes';
import { Colors } from '@/theme/Colors';
import { FONT_TYPE } from '@/theme/Fonts';
import { FONT_SIZE } from '@/theme/StyleMetrics';

/**
 * The order matters: names are matched to trendPillData by position alone, so the second entry has
 * to be the one for language.
 */
const { SOCIAL, LANGUAGE, COGNITIVE, MOVEMENT } = Enums.MilestoneUITabs;

type Props = { trendPillData: readonly TrendEntry[]; navigation: Navigation };

/** What the columns of the trend graph stand for. */
export function AreaNames({ trendPillData, navigation }: Props) {
  // On a beta instance the entry's comp_dq follows the name in brackets. An area without an entry
  // shows just its name, and an entry without a value shows empty brackets.
  return (
    <View style={styles.row}>
      {[SOCIAL, LANGUAGE, COGNITIVE, MOVEMENT].map((area, index) => (
        <Touchable key={area} onPress={() => navigateToMilestones(navigation)} style={styles.name}>
          <DefaultText lines={1} fits type={FONT_TYPE.MEDIUM} size={FONT_SIZE.SMALL}>
            {shortAreaName(area)}
          </DefaultText>
          {isBetaInstance && trendPillData[index] && (
            <DefaultText type={FONT_TYPE.REGULAR} size={FONT_SIZE.SMALL} color={Colors.textCol}>
              {`(${trendPillData[index].comp_dq ?? ''})`}
            </DefaultText>
          )}
        </Touchable>
      ))}
    </View>
  );
}

/**
 * Equal flex gives the four names equal columns, a quarter of the row each.
 */
const styles = StyleSheet.create({
  row: { width: '85%', flexDirection: 'row' },
  name: { flex: 1, minHeight: 44, alignItems: 'center', justifyContent: 'center' },
});
