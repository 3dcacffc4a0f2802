/*
 * Offers the questions answered yes earlier as rows of which at most one is chosen; the choice
 * itself is held by the caller.
 */
import { genderBasedText } from '@/common/utils/text';
import { LoadWaiting } from '@/components/loading/LoadWaiting';
import type { Question } from '@/screening/followup/levelAnswers';
import { AnswerRow } from '@/screening/questions/AnswerRow';
import type { Failure } from '@/services/outcome';

/**
 * An undefined said means not loaded, and LoadWaiting shows with or without a failure. An empty
 * array counts as loaded and draws no rows.
 */
export type Choice = { said?: readonly Question[]; failure?: Failure; reload: () => void };

type Props = {
  choice: Choice;
  isFemale: boolean;
  chosenId?: string;
  /**
   * Called with undefined when the chosen row is pressed again, which clears the choice; another
   * row's id replaces it.
   */
  onChoose: (id: string | undefined) => void;
  disabled: boolean;
};

/** The questions that the parent answered yes a moment ago, to choose one of. */
export function QuestionWithYesResponse({ choice, isFemale, chosenId, onChoose, disabled }: Props) {
  const { said, failure, reload } = choice;
  if (!said) return <LoadWaiting what="your earlier answers" failure={failure} onRetry={reload} />;
  return said.map(({ id, text }) => (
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
