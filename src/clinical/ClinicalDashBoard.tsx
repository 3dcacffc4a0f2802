/*
 * Builds the scrolling Screenings page from the loaded reports, an optional milestone section, a
 * well-child teaser, the early intervention card and a button for adding a clinic. The reports
 * come from one hook, which also supplies the failure and the way to try again; each report is
 * drawn by its own section together with the child from the store. The clinic form lives in a
 * sheet beside the scroll view, and a single flag on this page opens and closes it.
 */
import { use, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { ImageIconFiles } from '@/assets/Images';
import { EisCard } from '@/clinical/EisCard';
import { SectionHeader, Sections } from '@/clinical/SectionHeader';
import { SwycAndAutismReports } from '@/clinical/SwycAndAutismReports';
import { useClinicalReports } from '@/clinical/useClinicalReports';
import { FeatureFlags } from '@/common/FeatureFlags';
import type { DashboardRoutes, ScreenProps } from '@/common/routes';
import { useOnFocus } from '@/common/useOnFocus';
import { ButtonPrimary } from '@/components/button/ButtonPrimary';
import { LoadFailed } from '@/components/loading/LoadFailed';
import { LoadWaiting } from '@/components/loading/LoadWaiting';
import { ClassicScreens } from '@/components/navigation/classicScreens';
import { lazyScreen } from '@/components/navigation/lazyScreen';
import { QMActionSheet } from '@/components/sheet/QMActionSheet';
import { DefaultText } from '@/components/text/DefaultText';
import { Disclaimer } from '@/components/text/Disclaimer';
import { Picture } from '@/platform/Picture';
import { nameScreen } from '@/platform/sessionRecording';
import { analyticsClient } from '@/services/analyticsClient';
import { useStoreState } from '@/store/hooks';
import { Colors } from '@/theme/Colors';
import { FONT_TYPE } from '@/theme/Fonts';
import { FONT_SIZE } from '@/theme/StyleMetrics';

/**
 * The form's code is fetched through a dynamic import, apart from the code of this page.
 */
const InviteClinic = lazyScreen(() => import('@/reports/screens').then(m => m.InviteClinic));

/** The Screenings tab: what was found at each age, what is due, and who can help. */
export function ClinicalDashBoard({ navigation }: ScreenProps<DashboardRoutes, 'ClinicalDashBoard'>) {
  // Read from the store and handed to each report section, so a change of the selected child
  // renders the sections anew.
  const child = useStoreState(state => state.child);
  // Data and failure can be present together. Without reports the waiting view gets the failure
  // and the retry; with reports the list stays on show and the failure appears above it as one
  // about the next screening. An empty list counts as loaded, so it ends the waiting without
  // drawing a section.
  const { data: reports, available, failure, reload } = useClinicalReports();
  // Taken through `use` instead of a direct import, which would tie this page to the classic code.
  // It is rendered just where the feature flag allows.
  const { MilestoneCarousel } = use(ClassicScreens);
  const [isInviting, setInviting] = useState(false);
  // Shared by the sheet and the form inside it, so dismissing the sheet and closing from the form
  // end in the same state.
  const onCloseModal = () => setInviting(false);

  // Tied to focus rather than to mounting, because a tab page can stay mounted while another is on
  // show. The names given here are separate from the visible title, so rewording the title does
  // not change them.
  useOnFocus(() => {
    analyticsClient.track('Clinical Dashboard', { type: 'View' });
    nameScreen('Reports');
  });

  // The fragment keeps the sheet a sibling of the `ScrollView`, so it is not part of the scrolled
  // content.
  return (
    <>
      <ScrollView>
        <DefaultText style={styles.title} accessibilityRole="header">
          Screenings
        </DefaultText>
        <View style={styles.page}>
          {!reports && <LoadWaiting what="the screenings" failure={failure} onRetry={reload} />}
          {reports && failure && <LoadFailed what="the next screening" failure={failure} onRetry={reload} />}
          {reports?.map(report => (
            <SwycAndAutismReports
              key={report.reportType}
              reportData={report}
              available={available}
              navigation={navigation}
              childData={child}
            />
          ))}
          {FeatureFlags.showMilestoneCarousel && (
            <View>
              <SectionHeader secName="Milestone" sectionIdx={Sections.MILESTONES} navigation={navigation} />
              <MilestoneCarousel navigation={navigation} />
            </View>
          )}
          <View>
            <SectionHeader
              secName="Well-Child Visit"
              sectionIdx={Sections.WELL_CHILD}
              inActiveBt
              navigation={navigation}
            />
            <View style={styles.wellChild}>
              <Picture source={ImageIconFiles.DOCTOR} resizeMode="contain" style={styles.doctor} />
              <DefaultText type={FONT_TYPE.REGULAR} color={Colors.textCol} style={styles.words}>
                <DefaultText type={FONT_TYPE.BOLD}>Coming soon!</DefaultText>
                {'\nStay on top of your appointment details and track your child’s growth'}
              </DefaultText>
            </View>
          </View>
          <EisCard card="clinical" />
          <ButtonPrimary text="Add Clinic/Provider" onPress={() => setInviting(true)} />
        </View>
        <Disclaimer />
      </ScrollView>
      <QMActionSheet open={isInviting} onClose={onCloseModal} accessibilityLabel="Add Clinic">
        <InviteClinic onClose={onCloseModal} />
      </QMActionSheet>
    </>
  );
}

/**
 * `words` needs `flex: 1` to take the width left beside the 72 wide picture; without it the long
 * text would not wrap within the row.
 */
const styles = StyleSheet.create({
  title: {
    padding: 14,
    textAlign: 'center',
    textTransform: 'uppercase',
    fontSize: FONT_SIZE.LARGE,
    color: Colors.textCol,
  },
  page: { gap: 20, paddingHorizontal: 18 },
  wellChild: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    padding: 16,
    borderRadius: 8,
    backgroundColor: Colors.themeLightGray,
  },
  doctor: { width: 72, height: 72 },
  words: { flex: 1, lineHeight: 20 },
});
