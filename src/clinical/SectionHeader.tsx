/*
 * Draws the title row of a block of clinical results: the name, an optional icon that explains the
 * screening in an alert, and an optional "View All" link. The section number from the caller
 * decides both what the alert says and where the link leads, so it has to fit `secName`, which is
 * only shown and read out.
 */
import { StyleSheet, View } from 'react-native';

import { ImageIconFiles } from '@/assets/Images';
import { navigateToMilestones } from '@/common/NavigationShortcuts';
import type { Navigation } from '@/common/routes';
import { Touchable } from '@/components/button/Touchable';
import { ImageIcon } from '@/components/icon/ImageIcon';
import { ClinicalStyles } from '@/components/screening/ClinicalStyles';
import { DefaultText } from '@/components/text/DefaultText';
import { TextConstant } from '@/components/text/TextConstant';
import { showAlert } from '@/platform/alert';
import { Picture } from '@/platform/Picture';
import { Colors } from '@/theme/Colors';
import { FONT_SIZE } from '@/theme/StyleMetrics';

/**
 * These numbers leave the component: a press on "View All" passes them on as the `screen` param of
 * the Screenings route, except for MILESTONES. Renumbering them changes what that route receives.
 */
export const Sections = { DEVELOPMENT: 1, AUTISM: 2, MILESTONES: 3, WELL_CHILD: 4 } as const;

type Props = {
  secName: string;
  sectionIdx: (typeof Sections)[keyof typeof Sections];
  navigation: Navigation;
  /** "View All" leads nowhere yet. */
  inActiveBt?: boolean;
  hasInfo?: boolean;
  /**
   * Removes the link altogether, while `inActiveBt` leaves it in sight but disabled.
   */
  hideViewAll?: boolean;
};

export function SectionHeader({ secName, sectionIdx, navigation, inActiveBt, hasInfo, hideViewAll }: Props) {
  // Text and arrow share this colour. The flag that picks it also disables the press, so look and
  // behaviour change together.
  const color = inActiveBt ? Colors.inActiveBtn : Colors.themeGreen;

  const onShowSecInfo = () => {
    // Only DEVELOPMENT gets the SWYC text and any other section the M-CHAT one, so `hasInfo` suits
    // the development and autism sections.
    const about = sectionIdx === Sections.DEVELOPMENT ? TextConstant.SwycAlertInfo : TextConstant.MchatAlertInfo;
    showAlert(`About ${about.title} Screening`, about.infoText);
  };

  const onPressNavigateToReports = () => {
    // Milestones have a route of their own. The others share one and differ by number: AUTISM
    // arrives there as `{ screen: 2 }`.
    if (sectionIdx === Sections.MILESTONES) navigateToMilestones(navigation);
    else navigation.navigate('ScreeningsNavigation', { screen: 'Screenings', params: { screen: sectionIdx } });
  };

  return (
    <View style={[ClinicalStyles.flexRow, styles.header]}>
      <View style={styles.name}>
        <DefaultText size={FONT_SIZE.LARGE} accessibilityRole="header">
          {secName}
        </DefaultText>
        {hasInfo && (
          <ImageIcon source={ImageIconFiles.INFO} accessibilityLabel={`About: ${secName}`} onPress={onShowSecInfo} />
        )}
      </View>
      {!hideViewAll && (
        <Touchable
          disabled={inActiveBt}
          onPress={onPressNavigateToReports}
          accessibilityLabel={`View All: ${secName}`}
          reach={12}
          style={styles.name}
        >
          <DefaultText color={color}>View All</DefaultText>
          <Picture source={ImageIconFiles.BACK_BUTTON_ROUND} tintColor={color} style={styles.arrow} />
        </Touchable>
      )}
    </View>
  );
}

/**
 * The arrow is the picture of the back button, turned by half a circle to point onward.
 */
const styles = StyleSheet.create({
  header: { flexWrap: 'wrap', paddingVertical: 12 },
  name: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  arrow: { width: 20, height: 20, transform: [{ rotate: '180deg' }] },
});
