/*
 * Holds the lists of next steps for the possible outcomes: passed, concerns in general, and
 * concerns in a SWYC. The passed list navigates by itself and then closes. The other two only
 * report the chosen referral through open and leave it to the caller to show something for it.
 * Their common rows are small components at the end, so that wording and referral stay the same in
 * both lists.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';

import { ImageIconFiles } from '@/assets/Images';
import { QMSTATICTEXTS, URLS } from '@/common/Constants';
import { Enums } from '@/common/Enums';
import { navigateToJournalEntry, navigateToMilestones } from '@/common/NavigationShortcuts';
import type { Navigation } from '@/common/routes';
import { nodesOf } from '@/common/utils/lists';
import { Touchable } from '@/components/button/Touchable';
import { DefaultText } from '@/components/text/DefaultText';
import { showAlert } from '@/platform/alert';
import { Picture } from '@/platform/Picture';
import { NextStepsOption } from '@/reports/nextSteps/NextStepsOption';
import type { Assessment } from '@/reports/pieces/useAssessment';
import { FONT_SIZE } from '@/theme/StyleMetrics';

const { FAMILY, EMOTIONAL } = Enums.SWYCSection;
/** From this age in months on, it is the schools that help. */
const LAST_EIS_FORM = 36;

/**
 * These names are the contract between the rows here and the sheets of the caller: a row passes
 * one to open, and the caller shows the sheet that belongs to it.
 */
export type Referral = 'primaryCare' | 'earlyIntervention' | 'schoolDistrict' | 'daycare';
type Refers = { open: (referral: Referral) => void };

function Heading() {
  return (
    <DefaultText size={FONT_SIZE.X_LARGE} style={styles.heading} accessibilityRole="header">
      Next Steps
    </DefaultText>
  );
}

/** After a screening that has found nothing. */
export function NextStepsPass({ onClose }: { onClose: () => void }) {
  const navigation = useNavigation<Navigation>();
  // Turns a navigation shortcut into a press handler that first goes to the new screen and then
  // calls onClose.
  const lead = (navigate: (way: Navigation) => void) => () => {
    navigate(navigation);
    onClose();
  };

  return (
    <View>
      <Heading />
      <NextStepsOption text="Continue Surveillance: Log journal entries" onPress={lead(navigateToJournalEntry)} />
      <NextStepsOption text="Track Milestones" onPress={lead(navigateToMilestones)} />
    </View>
  );
}

/** After an M-CHAT-R or an ASQ-3 with concerns. */
export function NextStepsFailGeneric({ open }: Refers) {
  // Takes no result, because these four rows don't depend on scores or age.
  return (
    <View>
      <Heading />
      <PrimaryCare open={open} />
      <EarlyInterventionServices open={open} />
      <Daycare open={open} />
      <AboutDaycare open={open} />
    </View>
  );
}

/** After a SWYC with concerns: which steps there are depends on the sections and on the age. */
export function NextStepsFailSWYC({
  open,
  result,
}: Refers & { result?: Pick<Assessment, 'assessmentForm' | 'swycScores'> }) {
  // Collects the sections of those scores that need review. A score without a section adds
  // nothing, and without a result the list is empty, which leaves only the primary care row. The
  // same section may occur twice, which does no harm, as the list is only searched.
  const flagged = nodesOf(result?.swycScores).flatMap(({ needsReview, swycSection }) =>
    needsReview ? (swycSection ?? []) : [],
  );
  // Relies on the order of the enum: a section numbered above 0 and below FAMILY is a
  // developmental one. Renumbering the sections, or putting a new one before FAMILY, changes who
  // is referred to early intervention, schools and daycare.
  const isDevelopmental = flagged.some(section => section > 0 && section < FAMILY);

  // The age picks one of two services, never both: form 36 still leads to early intervention, form
  // 48 would lead to the school district. A missing form counts as 0 and so leads to early
  // intervention. The family and emotional rows don't depend on this and can appear without any
  // developmental concern.
  return (
    <View>
      <Heading />
      <PrimaryCare open={open} />
      {isDevelopmental &&
        ((result?.assessmentForm ?? 0) <= LAST_EIS_FORM ? (
          <EarlyInterventionServices open={open} />
        ) : (
          <NextStepsOption
            text="Refer to Child Services Within Your Local School District"
            onPress={() => open('schoolDistrict')}
          />
        ))}
      {isDevelopmental && <Daycare open={open} />}
      <NextStepsOption
        visible={flagged.includes(FAMILY)}
        text="Here are some resources to help you with the concerns identified:"
        additionalResources={[{ text: 'Additional Resources', url: URLS.familyQuestionReferrals }]}
      />
      <NextStepsOption
        visible={flagged.includes(EMOTIONAL)}
        text="We recommend you speak to someone about how you are feeling, you can find a care provider here:"
        additionalResources={[
          { text: 'SAMHSA’s National Helpline', url: URLS.samhsaNationalHelpLine },
          { text: 'Psychology Today', url: URLS.psychologyToday },
        ]}
      />
      {isDevelopmental && <AboutDaycare open={open} />}
    </View>
  );
}

/**
 * In both lists with concerns this row stands first and has no condition.
 */
const PrimaryCare = ({ open }: Refers) => (
  <NextStepsOption text="Contact Your Child’s Primary Care Provider" onPress={() => open('primaryCare')} />
);

const EarlyInterventionServices = ({ open }: Refers) => (
  <NextStepsOption text="Self-Refer to EIS (Early Intervention Services)" onPress={() => open('earlyIntervention')} />
);

const Daycare = ({ open }: Refers) => (
  <NextStepsOption text="Request Daycare/Nanny Screening" onPress={() => open('daycare')} />
);

/**
 * Explains the daycare screening in an alert before the parent decides. Its invite button opens
 * the same referral as the daycare row, so both ways end in one sheet; the close button has no
 * handler and changes nothing here.
 */
function AboutDaycare({ open }: Refers) {
  const { heading, body, buttonText } = QMSTATICTEXTS.requestDaycare.introduction;
  const explain = () =>
    showAlert(heading, body, [
      { text: buttonText.close, style: 'destructive' },
      { text: buttonText.invite, onPress: () => open('daycare') },
    ]);

  return (
    <Touchable onPress={explain} style={styles.info}>
      <Picture source={ImageIconFiles.INFO} style={styles.icon} />
      <DefaultText>What is a daycare/nanny screening?</DefaultText>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  heading: { textAlign: 'center', marginBottom: 8 },
  info: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 8, minHeight: 56 },
  icon: { width: 18, height: 18 },
});
