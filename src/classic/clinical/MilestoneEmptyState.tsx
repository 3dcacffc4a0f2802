/*
 * Chooses the words for an empty milestone card from the child's age and from which card it
 * replaces. The age comes from the child selected in the store, the bracket from the caller. The
 * feature flag changes the look and the text for a child who is too young, but not the age limits.
 */
import { StyleSheet, View } from 'react-native';

import { ClinicalEmptyStateImages } from '@/assets/Images';
import { CardHeading } from '@/classic/clinical/CardHeading';
import { cards } from '@/classic/clinical/cards';
import { noMoreMilestones } from '@/classic/clinical/ClinicalCardData';
import { Faded } from '@/classic/clinical/Faded';
import { FeatureFlags } from '@/common/FeatureFlags';
import { ageInDays, ageLimits } from '@/common/utils/childAge';
import { DefaultText } from '@/components/text/DefaultText';
import { TextConstant } from '@/components/text/TextConstant';
import { useStoreState } from '@/store/hooks';
import { FONT_TYPE } from '@/theme/Fonts';
import { FONT_SIZE } from '@/theme/StyleMetrics';

const { LowerAgeText, HigherAgeText } = TextConstant.ChildDashboard;
const { shouldShowNewUI } = FeatureFlags;

type Props = {
  /** In place of the overview; otherwise of the progress */
  isOverviewSec: boolean;
  /** The bracket of the card that it replaces */
  yearAge: string;
  /** There are no brackets to look back at. */
  isEmptyAge: boolean;
  /**
   * Opens the choice of a bracket; used only by the heading for a child who can look back.
   */
  choose: () => void;
};

/** In place of a milestone card that has nothing to show: the child is too young, or past the milestones. */
export function MilestoneEmptyState({ isOverviewSec, yearAge, isEmptyAge, choose }: Props) {
  const child = useStoreState(state => state.child);
  const age = ageInDays(child);
  // Three conditions must hold: the age has reached the last limit, there are brackets to choose
  // from, and the card is the overview. A child past the limit therefore gets the heading and
  // HigherAgeText on the overview, but noMoreMilestones on the progress card, which has no choice
  // of age.
  const canLookBack = age >= ageLimits.lastMilestone && !isEmptyAge && isOverviewSec;
  // The limit itself is not too young: a child whose age equals firstMilestone gives false here,
  // just as one at exactly lastMilestone passes the check above.
  const isTooYoung = age < ageLimits.firstMilestone;
  const { MILESTONE_OVERVIEW_WITH_DATA, MILESTONE_PROGRESS_WITH_DATA } = ClinicalEmptyStateImages;

  // With the heading on show the words start below it; without it they are centred in the card. An
  // empty yearAge appears as '5+ years' in the heading. The picture behind the words belongs to
  // the old look alone, the note on premature birth to the new one.
  return (
    <View style={[cards.card, cards.milestones, shouldShowNewUI && cards.current]}>
      {!shouldShowNewUI && (
        <Faded picture={isOverviewSec ? MILESTONE_OVERVIEW_WITH_DATA : MILESTONE_PROGRESS_WITH_DATA} />
      )}
      {canLookBack && <CardHeading title="Milestone Overview" age={yearAge || '5+ years'} onPress={choose} hasArrow />}
      <View style={[styles.words, !canLookBack && styles.centred]}>
        {isTooYoung && shouldShowNewUI ? (
          <DefaultText type={FONT_TYPE.REGULAR} style={styles.text}>
            <DefaultText type={FONT_TYPE.BOLD}>Milestones begin at 1 month*</DefaultText>
            {
              '\nSoon you’ll be able to track your baby’s progress! Keep journaling in the meantime to capture those precious memories'
            }
          </DefaultText>
        ) : (
          <DefaultText style={styles.text}>
            {isTooYoung ? LowerAgeText : canLookBack ? HigherAgeText : noMoreMilestones}
          </DefaultText>
        )}
      </View>
      {shouldShowNewUI && child.isBirthPremature && (
        <DefaultText size={FONT_SIZE.SMALL}>{TextConstant.Disclaimer.premature}</DefaultText>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  words: { flex: 1 },
  centred: { justifyContent: 'center' },
  text: { textAlign: 'center', lineHeight: 22 },
});
