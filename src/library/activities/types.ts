import type { ActivityAPIsGetActivityDetailsQuery$data } from '@/library/operations/__generated__/ActivityAPIsGetActivityDetailsQuery.graphql';
import type { ActivityAPIsGetAllCatActivitiesQuery$data } from '@/library/operations/__generated__/ActivityAPIsGetAllCatActivitiesQuery.graphql';

type Items<List extends { readonly [index: number]: unknown } | null | undefined> = NonNullable<
  NonNullable<List>[number]
>;

/** An activity of the library's lists. */
export type ListedActivity = Items<ActivityAPIsGetAllCatActivitiesQuery$data['categoryActivity']>;

type Detail = NonNullable<ActivityAPIsGetActivityDetailsQuery$data['activityDetail']>;

/** An activity with all that its page shows. */
export type DetailedActivity = Items<Detail['activity']>;
export type RelatedMilestone = Items<Detail['relatedMilestones']>;

/** What the cards need, whichever query has brought it. */
export type ActivityOnCard = Pick<ListedActivity, 'id' | 'title' | 'context' | 'category' | 'duration' | 'image'> &
  Partial<Pick<ListedActivity, 'isFav' | 'isNew'>>;
