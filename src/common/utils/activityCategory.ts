import { Enums } from '@/common/Enums';

type Options = { category?: number | null; isShortTxt?: boolean };

/** An activity's area as its pills and lines name it. */
export function getActivityCatLabel({ category, isShortTxt = false }: Options): string | undefined {
  const { SOCIAL_EMOTIONAL, CHOICES } = Enums.ActivitiesCategory;
  if (category === SOCIAL_EMOTIONAL) return isShortTxt ? 'Soc/Emo' : 'Social / Emotional';
  return CHOICES[category ?? ''] ?? undefined;
}
