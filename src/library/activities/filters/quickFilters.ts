/*
 * Puts the pills for frequency, domain and location into one flat list, and turns the chosen pill
 * into request variables. A pill's `value` has a meaning only together with its `filterType`,
 * which decides the variable that it fills.
 */
import { Enums } from '@/common/Enums';

const { ActivitiesCategory, LOCATION } = Enums;

export const EASY_FILTER_TYPES = { FREQUENCY: 'frequency', DOMAIN: 'domain', LOCATION: 'location' } as const;

/** One of the pills above the library, of which one holds at a time. */
export type QuickFilter = {
  readonly label: string | null;
  /**
   * With null, `quickVariables` leaves all its variables null, so nothing is narrowed.
   */
  readonly value: number | null;
  readonly filterType: (typeof EASY_FILTER_TYPES)[keyof typeof EASY_FILTER_TYPES];
};

/** The service's codes for how often, other than `Enums.ActivityFrequencies`. */
const SORTED_DURATION_LIST = [
  { label: 'All', value: null },
  { label: 'Daily', value: 2 },
  { label: 'Weekly', value: 3 },
  { label: 'Recent', value: 4 },
] as const;

const SORTED_ACTIVITIES_CHOICES_LIST = [
  { label: 'Social and Emotional', value: ActivitiesCategory.SOCIAL_EMOTIONAL },
  { label: 'Language', value: ActivitiesCategory.LANGUAGE },
  { label: 'Cognitive', value: ActivitiesCategory.COGNITIVE },
  { label: 'Movement', value: ActivitiesCategory.MOVEMENT },
] as const;

/**
 * The pills are drawn in this order. The frequencies have to stay in front, because `everything`
 * is taken from the first place.
 */
export const easyFilterData: readonly QuickFilter[] = [
  ...SORTED_DURATION_LIST.map(pill => ({ ...pill, filterType: EASY_FILTER_TYPES.FREQUENCY })),
  ...SORTED_ACTIVITIES_CHOICES_LIST.map(pill => ({ ...pill, filterType: EASY_FILTER_TYPES.DOMAIN })),
  ...LOCATION.CHOICE_LIST.map(pill => ({ ...pill, filterType: EASY_FILTER_TYPES.LOCATION })),
];

/**
 * The "All" pill of the frequencies, also the fallback of `domainPill` for a category that has no
 * pill.
 */
export const everything: QuickFilter = easyFilterData[0]!;

/** The pill of an `Enums.ActivitiesCategory`. */
export const domainPill = (category: number | null): QuickFilter =>
  easyFilterData.find(({ filterType, value }) => filterType === EASY_FILTER_TYPES.DOMAIN && value === category) ??
  everything;

/**
 * At most one variable is set: "Weekly" gives a `frequencyType` of 3 and null for the rest.
 */
export const quickVariables = ({ filterType, value }: QuickFilter) => ({
  category: filterType === EASY_FILTER_TYPES.DOMAIN ? value : null,
  location: filterType === EASY_FILTER_TYPES.LOCATION ? value : null,
  frequencyType: filterType === EASY_FILTER_TYPES.FREQUENCY ? value : null,
  proeChoice: null,
});
