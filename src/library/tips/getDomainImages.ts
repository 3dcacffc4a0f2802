import { config } from '@/common/config';
import { Enums } from '@/common/Enums';
import type { Child } from '@/common/types';
import { ageInDays } from '@/common/utils/childAge';

const FROM_TWO_YEARS = 732;

const { ParentTipsCategory } = Enums;

/** As the public bucket names them. */
const fileNames: Readonly<Record<number, string | undefined>> = {
  [ParentTipsCategory.BEHAVIOUR_AND_SOCIAL]: 'Behavior+%26+Social.jpg',
  [ParentTipsCategory.FAMILY]: 'Family.jpg',
  [ParentTipsCategory.LANGUAGE_AND_COMMUNICATION]: 'Language+%26+Communication.jpg',
  [ParentTipsCategory.NUTRITION]: 'Nutrition.jpg',
  [ParentTipsCategory.PHYSICAL]: 'Physical.jpg',
  [ParentTipsCategory.SAFETY]: 'Safety.jpg',
  [ParentTipsCategory.SLEEP]: 'Sleep.jpg',
};

/** The picture of a category's tile: with a baby, or with an older child. The favorites have only one. */
export function getDomainImages(value: number, child: Pick<Child, 'dob' | 'isBirthPremature' | 'birthPrematureWeek'>) {
  const fileName = fileNames[value];
  const age = fileName && ageInDays(child) >= FROM_TWO_YEARS ? '2-5yrs' : '0-2yrs';
  return `${config.fileBucket}/tips/${age}/${fileName ?? 'Favorites.jpg'}`;
}
