import { ActivityIndicator } from 'react-native';

import { genderBasedText } from '@/common/utils/text';
import { LoadFailed } from '@/components/LoadFailed';
import type { Question } from '@/screening/followup/levelAnswers';
import { AnswerRow } from '@/screening/questions/AnswerRow';
import type { Failure } from '@/services/outcome';
import { Colors } from '@/theme/Colors';

export type Choice = { said?: readonly Question[]; failure?: Failure; reload: () => void };

type Props = {
  choice: Choice;
  isFemale: boolean;
  chosenId?: string;
  onChoose: (id: string | undefined) => void;
  disabled: boolean;
};

/** The questions that the parent answered yes a moment ago, to choose one of. */
export function QuestionWithYesResponse({ choice, isFemale, chosenId, onChoose, disabled }: Props) {
  const { said, failure, reload } = choice;
  if (!said) {
    if (failure) return <LoadFailed what="your earlier answers" failure={failure} onRetry={reload} />;
    return <ActivityIndicator size="large" color={Colors.themeGreen} accessibilityLabel="Loading" />;
  }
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
