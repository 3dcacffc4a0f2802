import { isShown } from '@/components/milestone/answerMeanings';
import { readAfterSaves } from '@/components/milestone/saves';
import { fetchFields } from '@/services/GraphqlClient';
import { ServiceError } from '@/services/outcome';
import getSmartMilestones, {
  type SmartDetectionApisGetSmartMilestoneVideosQuery,
} from '@/smartdetection/operations/__generated__/SmartDetectionApisGetSmartMilestoneVideosQuery.graphql';
import type { Detection } from '@/smartdetection/types';

export type Detections = {
  items: readonly Detection[];
  /** How many there were when they were loaded. */
  total: number;
  videos?: { milestones_detected?: number; total_milestones?: number } | null;
};

/** What was seen in the videos of a bracket, of a reel, or in all. */
export async function getSmartMilestoneVideos(
  scope: SmartDetectionApisGetSmartMilestoneVideosQuery['variables'],
  isWanted: (detection: Detection) => boolean = () => true,
): Promise<Detections> {
  const { data, refused } = await readAfterSaves(() =>
    fetchFields<SmartDetectionApisGetSmartMilestoneVideosQuery>(getSmartMilestones, scope),
  );
  // The title does without the count.
  if (!data.getMilestoneVideos && refused.getMilestoneVideos) throw new ServiceError(refused.getMilestoneVideos);
  const items = (data.getMilestoneVideos ?? []).filter(one => one != null).filter(isWanted);
  return { items, total: items.length, videos: data.milestoneVideosCount };
}

export const noDetections: Detections = { items: [], total: 0 };

/** The parent has yet to say whether it is so. */
export const isToConfirm = ({ behaviour }: Detection) => !isShown(behaviour?.status);

export const withoutMilestone =
  (behaviourId: string) =>
  (detections: Detections): Detections => ({
    ...detections,
    items: detections.items.filter(({ behaviour }) => behaviour?.id !== behaviourId),
  });
