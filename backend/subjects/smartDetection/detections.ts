import type { Child } from '../../records/children';
import { isShown } from '../../records/milestones';
import type { VideoReview } from '../../records/smartDetection';
import type { Upload } from '../../records/uploads';
import type { Context } from '../context';
import { standingsOf, type Standing } from '../milestones/standings';

/** A milestone that was seen in a child's videos */
export interface Detection extends Standing {
  id: string;
  /** the newest first */
  uploads: Upload[];
  /** how often it was seen */
  count: number;
  day: string;
}

/** What was seen in the given videos, each with all videos that show it; what was seen last comes first */
export function detectionsOf(reviews: readonly VideoReview[], child: Child, context: Context): Detection[] {
  const shows =
    (milestoneId: string) =>
    ({ childId, milestoneIds }: VideoReview) =>
      childId === child.id && milestoneIds?.includes(milestoneId);
  return standingsOf(child, context)
    .flatMap(standing => {
      const { id } = standing.milestone;
      if (!reviews.some(shows(id))) return [];
      const seen = context.state.videoReviews.filter(shows(id));
      const uploads = seen
        .map(({ uploadId }) => context.state.uploads.find(upload => upload.id === uploadId))
        .filter(upload => upload !== undefined)
        .sort((a, b) => b.createdAt.localeCompare(a.createdAt));
      return {
        ...standing,
        id: `BehaviourDetailTypeForSmartDetection-${child.id}-${id}`,
        uploads,
        count: seen.length,
        day: seen
          .map(({ readyAt }) => readyAt.slice(0, 10))
          .sort()
          .at(-1)!,
      };
    })
    .sort((a, b) => b.day.localeCompare(a.day));
}

export function isToConfirm(standing: Standing): boolean {
  return !isShown(standing);
}
