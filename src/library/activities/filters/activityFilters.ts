import { Enums } from '@/common/Enums';
import type { AgeRange } from '@/common/routes';
import { isEmpty } from '@/common/utils/text';

const { ActivitiesCategory, ActivityFrequencies, DIFFICULTY, LOCATION, PROE } = Enums;

/** In minutes; 60 stands for no upper limit. */
type DurationRange = { DurationMin: number; DurationMax: number };
export const wholeRange: DurationRange = { DurationMin: 0, DurationMax: 60 };

/** A value of the category's enumeration; null or an empty text for all. */
type Choice = number | '' | null;

/** By the headings under which they are chosen. */
export type AdvancedFilters = {
  Domain: Choice;
  'P.R.O.E.': Choice;
  Duration: DurationRange | null;
  Difficulty: Choice;
  Frequency: Choice;
  Location: Choice;
};
export type FilterCategory = keyof AdvancedFilters;

/** What a screen is filtered by; without any member, its quick filters hold. */
export type AppliedFilters = Partial<AdvancedFilters>;

export const defaultActivityFilters: AdvancedFilters = {
  Domain: null,
  'P.R.O.E.': null,
  Duration: null,
  Difficulty: null,
  Frequency: null,
  Location: null,
};

export type PillData = { readonly label: string | null; readonly value: Choice };

const all: PillData = { label: 'All', value: null };

export const DomainBtnPillData: readonly PillData[] = [
  all,
  { label: 'Social / Emotional', value: ActivitiesCategory.SOCIAL_EMOTIONAL },
  { label: 'Language', value: ActivitiesCategory.LANGUAGE },
  { label: 'Cognitive', value: ActivitiesCategory.COGNITIVE },
  { label: 'Movement', value: ActivitiesCategory.MOVEMENT },
];
export const ProeBtnPillData: readonly PillData[] = PROE.CHOICE_LIST;
const difficultyBtnPillData: readonly PillData[] = [{ label: 'All', value: '' }, ...DIFFICULTY.CHOICE_LIST];
const frequencyBtnPillData: readonly PillData[] = [
  all,
  ...ActivityFrequencies.CHOICE_LIST.filter(({ value }) => value !== ActivityFrequencies.NONE),
];
const locationBtnPillData: readonly PillData[] = [all, ...LOCATION.CHOICE_LIST];

/** The sections of the "Filters" sheet. The duration has a slider in place of pills. */
export const filterCategoriesData: readonly { title: FilterCategory; pillsData?: readonly PillData[] }[] = [
  { title: 'Domain', pillsData: DomainBtnPillData },
  { title: 'P.R.O.E.', pillsData: ProeBtnPillData },
  { title: 'Duration' },
  { title: 'Difficulty', pillsData: difficultyBtnPillData },
  { title: 'Frequency', pillsData: frequencyBtnPillData },
  { title: 'Location', pillsData: locationBtnPillData },
];

const labels: Record<Exclude<FilterCategory, 'Duration'>, Readonly<Record<string, string | null | undefined>>> = {
  Domain: { ...ActivitiesCategory.CHOICES, [ActivitiesCategory.SOCIAL_EMOTIONAL]: 'Social / Emotional' },
  'P.R.O.E.': PROE.CHOICES,
  Difficulty: DIFFICULTY.CHOICES,
  Frequency: ActivityFrequencies.CHOICES,
  Location: LOCATION.CHOICES,
};

/** The words on the removable pill of a category; none while everything of it is shown. */
export function getValidActAdvFilters({
  advFilterCat,
  selectedAdvanceFilters,
}: {
  advFilterCat: FilterCategory;
  selectedAdvanceFilters: AppliedFilters;
}): string | null | undefined {
  if (advFilterCat !== 'Duration') return labels[advFilterCat][selectedAdvanceFilters[advFilterCat] ?? ''];
  const range = selectedAdvanceFilters.Duration;
  return range ? `${range.DurationMin}-${range.DurationMax} min` : null;
}

const variableNames = {
  Domain: 'category',
  'P.R.O.E.': 'proeChoice',
  Frequency: 'frequency',
  Difficulty: 'difficulty',
  Location: 'location',
} as const;

/** What the service is asked with: `variables` and, of the chosen filters, those that leave something out. */
export function getAdvFiltersInputData<Variables extends object>(filters: AppliedFilters, variables: Variables) {
  const chosen = Object.entries(variableNames).flatMap(([category, name]) => {
    const value = filters[category as keyof typeof variableNames];
    return isEmpty(value) ? [] : [[name, value] as const];
  });
  return { ...variables, ...(Object.fromEntries(chosen) as { [Name in (typeof chosen)[number][0]]?: number }) };
}

/** What every list and count of activities is asked with, beside the child. */
export function ageAndDuration({ age_min, age_max }: AgeRange, { Duration }: AppliedFilters = {}) {
  return {
    ageMin: age_min ?? 0,
    ageMax: age_max ?? 0,
    durationMax: Duration?.DurationMax || wholeRange.DurationMax,
    durationMin: Duration?.DurationMin ?? wholeRange.DurationMin,
  };
}

/** The removable pill of a category was pressed. With the last one, the quick filters are back. */
export function withoutFilter(filters: AppliedFilters, category: FilterCategory): AppliedFilters {
  const chosen = Object.values(filters).filter(value => !isEmpty(value));
  return chosen.length > 1 ? { ...filters, [category]: defaultActivityFilters[category] } : {};
}
