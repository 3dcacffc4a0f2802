import { Enums } from '@/common/Enums';
import { answerTexts } from '@/components/milestone/answerTexts';
import type { AreaColors } from '@/components/milestone/areas';
import { MilestoneOption } from '@/components/milestone/MilestoneOption';
import type { MilestoneBracket, MilestoneItem } from '@/components/milestone/types';
import { QMTitledActionSheet } from '@/components/sheet/QMTitledActionSheet';
import { UncheckReasonModal } from '@/milestones/answer/UncheckReasonModal';
import { useStatusChange } from '@/milestones/answer/useStatusChange';

export type MilestoneAnswerProps = {
  data: MilestoneItem;
  /** The colours of the milestone's area, or those of overdue milestones. */
  color: AreaColors;
  ageGroup: MilestoneBracket;
  /** The beginning of the analytics event of a status change. */
  mixpanelText?: string;
  onSaved?: () => void;
  /** Larger, for a page of its own. */
  onlyShowButtons?: boolean;
};

/** How often the child shows a milestone; each answer is saved at once. Old brackets are only looked at. */
export function MilestoneAnswer({
  mixpanelText = 'Milestone Checked',
  onlyShowButtons,
  ...card
}: MilestoneAnswerProps) {
  const { data, color, ageGroup } = card;
  const { unchecking, ...change } = useStatusChange({ ...card, mixpanelText });
  if (ageGroup.validAgeBrackets === Enums.AgeBracketCategory.BLOCKED) return null;

  return (
    <>
      <MilestoneOption
        name={data.text ?? ''}
        onPress={change.choose}
        selectedOption={change.status}
        color={color}
        hideNotYet={data.detectionMethod === Enums.DetectionMethod.SUPER_ANNOTATE}
        onlyShowButtons={onlyShowButtons}
      />
      <QMTitledActionSheet open={unchecking.isOpen} onClose={change.closeSheet} headerTitle={answerTexts.uncheck.title}>
        <UncheckReasonModal
          childId={unchecking.childId}
          behaviourId={unchecking.behaviourId}
          uncheckOption={unchecking.chosen}
          onClose={change.onUnchecked}
        />
      </QMTitledActionSheet>
    </>
  );
}
