import type { ActivityVideo } from '@/library/activities/videos/activityVideos';

/** An activity as the older lists of the service's JSON name its members, and as typed records do. */
export type CardActivity = {
  readonly id: string;
  readonly title?: string | null;
  /** What it is about, in one line */
  readonly activity?: string | null;
  readonly proe?: string | null;
  readonly context?: string | null;
  readonly description?: string | null;
  readonly materials?: string | null;
  /** `Enums.ActivitiesCategory` */
  readonly category?: number | null;
  /** `Enums.ActivityFrequencies` */
  readonly frequency?: number | null;
  /** `Enums.ActivityDurations` */
  readonly duration?: number | null;
  readonly is_done?: boolean | null;
  readonly isActivityCompleted?: boolean | null;
  readonly is_fav?: boolean | null;
  readonly isFav?: boolean | null;
  readonly multimedia_urls?: readonly ActivityVideo[] | null;
  readonly multimediaUrls?: readonly ActivityVideo[] | null;
};

export const storedVideos = ({ multimedia_urls, multimediaUrls }: CardActivity): readonly ActivityVideo[] =>
  multimedia_urls ?? multimediaUrls ?? [];

export const wasTried = ({ is_done, isActivityCompleted }: CardActivity): boolean =>
  is_done ?? isActivityCompleted ?? false;

/** The context as one sentence, however the service ends it. */
export const contextOf = ({ context }: CardActivity): string => `${context?.replace(/\.$/, '') ?? ''}.`;
