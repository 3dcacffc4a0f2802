import type { MilestonesAPIsBehaviourDetailQuery$data } from '@/milestones/operations/__generated__/MilestonesAPIsBehaviourDetailQuery.graphql';
import type { MilestoneAgeGroup } from '@/store/ageGroupModel';

/** One milestone as the detail page reads it. */
export type MilestoneRecord = NonNullable<MilestonesAPIsBehaviourDetailQuery$data['behaviourDetail']>;

type Items<List extends { readonly [index: number]: unknown } | null | undefined> = NonNullable<
  NonNullable<List>[number]
>;

export type RelatedArticle = Items<MilestoneRecord['relatedArticles']>;
export type RelatedActivity = NonNullable<Items<NonNullable<MilestoneRecord['allActivities']>['edges']>['node']>;

/** What a list or a card knows of its bracket; the detail's own record has the same members. */
export type MilestoneBracket = Partial<MilestoneAgeGroup>;

/** One milestone of a list. The checklist's JSON names it `ID`, typed records name it `id`. */
export type MilestoneItem = {
  readonly ID?: string;
  readonly id?: string;
  readonly text?: string | null;
  /** `MilestoneStatus`; 0 or missing while nobody has answered */
  readonly status?: number | null;
  /** `Enums.MilestoneUITabs` 1 to 4 */
  readonly area?: number | null;
  /** `Enums.DetectionMethod` */
  readonly detectionMethod?: number | null;
  readonly checkedDate?: string | null;
  /** `Enums.BehaviourOverdueStatus`, under either name */
  readonly overdueKind?: number | null;
  readonly overdue_kind?: number | null;
};

/** An entry of `userUploadedMediaUrlV2`. */
export type MilestoneMedia = {
  id: string;
  file_url: string;
  /** `Enums.BehaviourFileKind` */
  file_kind: number;
  video_thumbnail?: string | null;
};
