import type { SmartDetectionApisGetHighLightVideoReelsQuery$data } from '@/smartdetection/operations/__generated__/SmartDetectionApisGetHighLightVideoReelsQuery.graphql';
import type { SmartDetectionApisGetMilestoneSuggestionQuery$data } from '@/smartdetection/operations/__generated__/SmartDetectionApisGetMilestoneSuggestionQuery.graphql';
import type { SmartDetectionApisGetSmartMilestoneVideosQuery$data } from '@/smartdetection/operations/__generated__/SmartDetectionApisGetSmartMilestoneVideosQuery.graphql';

type Item<List> = List extends readonly (infer One)[] ? NonNullable<One> : never;

/** The film that the service has made of a month. */
export type HighlightReel = Omit<
  NonNullable<SmartDetectionApisGetHighLightVideoReelsQuery$data['getHighlightReel']>,
  'fileUrl'
> & { readonly fileUrl?: { readonly file_url?: string; readonly thumbnail_url?: string } | null };

/** A milestone that was seen in the child's videos. */
export type Detection = Item<NonNullable<SmartDetectionApisGetSmartMilestoneVideosQuery$data['getMilestoneVideos']>>;

/** A milestone that the child may show now or next. */
export type Suggestion = Item<
  NonNullable<SmartDetectionApisGetMilestoneSuggestionQuery$data['getSuggestedBehaviours']>
>;
