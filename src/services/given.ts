import { lost } from '@/services/outcome';
import { requestTexts } from '@/services/requestTexts';

/** What a query has refused comes as null: it isn't an empty list. */
export function given<Answer>(answer: Answer): NonNullable<Answer> {
  if (answer == null) throw lost(requestTexts.unusable);
  return answer;
}
