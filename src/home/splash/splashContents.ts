/*
 * Holds the types that the splash cards share, and the one function that labels a content's
 * subject. The content types are derived from the generated query responses, so a field dropped
 * from a query shows up as a type error in the card that reads it. Only `subjectOf` exists at
 * runtime.
 */
import type { Enums } from '@/common/Enums';
import type { Navigation } from '@/common/routes';
import type { HomeMainAPIsFridaySplashQuery } from '@/home/operations/__generated__/HomeMainAPIsFridaySplashQuery.graphql';
import type { HomeMainAPIsSplashQuery } from '@/home/operations/__generated__/HomeMainAPIsSplashQuery.graphql';
import type { HomeMainAPIsThursdaySplashQuery } from '@/home/operations/__generated__/HomeMainAPIsThursdaySplashQuery.graphql';
import type { SplashItem } from '@/home/splash/splashRecord';

/**
 * Both the list and its entries can be null: the inner `NonNullable` removes the missing list, the
 * outer one the missing entry.
 */
type Content = NonNullable<NonNullable<HomeMainAPIsSplashQuery['response']['getHomescreenArticleAndActivity']>[number]>;

/**
 * `Extract` picks the member of the union by its `__typename`, so the query has to keep asking for
 * that field.
 */
export type Activity = Extract<Content, { readonly __typename: 'DevelopmentalActivityType' }>;
export type Article = Extract<Content, { readonly __typename: 'ArticleType' }>;
export type Tip = Extract<Content, { readonly __typename: 'ParentingTipType' }>;
export type JournalQuestion = NonNullable<HomeMainAPIsThursdaySplashQuery['response']['journalQuestion']>;
export type FridayTopFive = NonNullable<HomeMainAPIsFridaySplashQuery['response']['assignFridayTopFive']>;

/** What every card gets. */
export type SplashProps<Content> = {
  item: SplashItem<Content>;
  /** The weekday's English name */
  day: string;
  showModal: boolean;
  /** Closes the splash. */
  setShowModal: () => void;
  navigation: Navigation;
};

/**
 * Names just the fields that `subjectOf` reads, so different kinds of content fit.
 */
type OfAge = { readonly category?: number | null; readonly ageBracket?: { readonly ageGroup?: string | null } | null };

/** What a content is about and for whom, as far as it is known. */
export const subjectOf = (labels: typeof Enums.ActivitiesCategory | typeof Enums.ParentTipsCategory, content: OfAge) =>
  [labels.CHOICES[content.category ?? ''], content.ageBracket?.ageGroup].filter(Boolean);
