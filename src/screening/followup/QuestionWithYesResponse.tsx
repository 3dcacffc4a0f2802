import { genderBasedText } from '@/common/utils/text';
import type { Question } from '@/screening/followup/levelAnswers';
import { AnswerRow } from '@/screening/questions/AnswerRow';

type Props = {
  yesList: readonly Question[];
  isFemale: boolean;
  chosenId?: string;
  onChoose: (id: string | undefined) => void;
  disabled: boolean;
};

/** The questions that the parent answered yes a moment ago, to choose one of. */
export function QuestionWithYesResponse({ yesList, isFemale, chosenId, onChoose, disabled }: Props) {
  return yesList.map(({ id, text }) => (
    <AnswerRow
      key={id}
      kind="checkbox"
      label={genderBasedText(text, isFemale)}
      isChosen={id === chosenId}
      disabled={disabled}
      onPress={() => onChoose(id === chosenId ? undefined : id)}
    />
  ));
}
