import { useEffect } from 'react';
import type { GraphQLTaggedNode } from 'relay-runtime';

import type { PickedMedia, UploadTarget } from '@/common/types';
import { constructUploadMedia, getResetMedia, saveUploadMedia } from '@/components/upload/ActivityMediaUpload';
import { uploadAddress } from '@/components/upload/uploadAddress';
import { readActivity } from '@/library/activities/readActivity';
import addActivitiesMultimedia, {
  type ActivityAPIsAddActivitiesMultimediaMutation,
} from '@/library/operations/__generated__/ActivityAPIsAddActivitiesMultimediaMutation.graphql';
import deleteActivitiesMultimedia, {
  type ActivityAPIsDeleteActivitiesMultimediaMutation,
} from '@/library/operations/__generated__/ActivityAPIsDeleteActivitiesMultimediaMutation.graphql';
import type { APIsDashboardAddActivitiesMultimediaMutation } from '@/library/operations/__generated__/APIsDashboardAddActivitiesMultimediaMutation.graphql';
import type { APIsDashboardDeleteActivitiesMultimediaMutation } from '@/library/operations/__generated__/APIsDashboardDeleteActivitiesMultimediaMutation.graphql';
import { showAlert } from '@/platform/alert';
import { nextMoment, whenAsked } from '@/services/answerTimes';
import { createChanges } from '@/services/createChanges';
import { sendMutation } from '@/services/GraphqlClient';
import type { Outcome } from '@/services/outcome';
import { sendDeletion } from '@/services/sendDeletion';
import { createUnsentFiles } from '@/services/unsentFiles';

export type ActivityVideosPlace = { childId: string; activity: { readonly id: string } };

/** One video of the strip: of the service, or picked on this phone. */
export type ActivityVideo = Partial<PickedMedia> & { readonly file_url?: string };

type Picked = {
  childId: string;
  activityId: string;
  video: PickedMedia;
  state: 'picked' | 'sending' | 'stored';
  /** Answers that were asked for later have it themselves. */
  storedAt?: number;
};

/**
 * The videos that parents have picked. They outlive the page and the app: a film of the child may exist nowhere else,
 * and an upload goes on when the page is left.
 */
const picked = createUnsentFiles<Picked>('activities', {
  addressOf: ({ video }) => uploadAddress(video),
  asLeft: one => (one.state === 'stored' ? undefined : { ...one, state: 'picked' }),
});

const deletions = createChanges<true>();

const isOf =
  ({ childId, activity }: ActivityVideosPlace) =>
  (one: Picked) =>
    one.childId === childId && one.activityId === activity.id;

function change(videos: readonly PickedMedia[], news: (video: PickedMedia) => Partial<Picked>) {
  picked.change(now => now.map(one => (videos.includes(one.video) ? { ...one, ...news(one.video) } : one)));
}

export function pickVideos(place: ActivityVideosPlace, videos: readonly PickedMedia[]): void {
  const { childId, activity } = place;
  const added = videos.map(video => ({ childId, activityId: activity.id, video, state: 'picked' as const }));
  picked.change(now => [...now, ...added]);
}

type Targets = { readonly fileUploadData?: unknown; readonly memoryUploadData?: unknown } | null | undefined;
type Media = { fileUploadData?: object[]; uploadId?: object[] };

/**
 * Sends what is picked for an activity along with a saving that gives the places for the files. It ends with the
 * saving; the upload goes on. What doesn't arrive stays picked, for the next saving.
 */
export async function sendPickedVideos(
  place: ActivityVideosPlace,
  save: (media: Media) => Promise<Outcome<Targets>>,
): Promise<Outcome<Targets>> {
  const waiting = picked
    .get()
    .filter(isOf(place))
    .filter(({ state }) => state === 'picked')
    .map(({ video }) => video);
  const files = waiting.filter(({ isMemo }) => !isMemo);
  const memories = waiting.filter(({ isMemo }) => isMemo);

  change(waiting, () => ({ state: 'sending' }));
  const outcome = await save({
    ...(files.length > 0 && { fileUploadData: constructUploadMedia(files) }),
    ...(memories.length > 0 && { uploadId: constructUploadMedia(memories) }),
  });
  if (outcome.failure) change(waiting, () => ({ state: 'picked' }));
  else if (waiting.length > 0) void upload([...files, ...memories], outcome.data);
  return outcome;
}

/** For an activity that counts as tried already. */
export async function savePickedVideos(
  place: ActivityVideosPlace,
  mutation: GraphQLTaggedNode = addActivitiesMultimedia,
): Promise<void> {
  const { failure } = await sendPickedVideos(place, async media => {
    const answer = await sendMutation<
      ActivityAPIsAddActivitiesMultimediaMutation | APIsDashboardAddActivitiesMultimediaMutation
    >(mutation, { activityId: place.activity.id, childId: place.childId, ...media });
    return answer.failure ? answer : { data: answer.data.addActivitiesMultimedia };
  });
  if (failure) showAlert('Error', failure.message);
}

async function upload(videos: readonly PickedMedia[], answer: Targets) {
  const targets = [answer?.fileUploadData, answer?.memoryUploadData].flatMap(list => (list ?? []) as UploadTarget[]);
  const stored = getResetMedia(videos, targets);
  const unsent = await saveUploadMedia(targets, videos);
  const storedAt = nextMoment();
  change(videos, video =>
    unsent.includes(video) ? { state: 'picked' } : { state: 'stored', storedAt, video: stored[videos.indexOf(video)] },
  );
}

/** A video of the service leaves the strip at once, and is back when the service refuses. */
export function removeVideo(
  { childId, activity }: ActivityVideosPlace,
  video: ActivityVideo,
  mutation: GraphQLTaggedNode = deleteActivitiesMultimedia,
): void {
  const { id, isLocalmedia } = video;
  if (isLocalmedia || !id) return picked.change(now => now.filter(one => one.video !== video));
  const send = () =>
    sendMutation<ActivityAPIsDeleteActivitiesMultimediaMutation | APIsDashboardDeleteActivitiesMultimediaMutation>(
      mutation,
      { mediaIds: [id] },
    );
  const isStillThere = async () => {
    const { activity: now } = await readActivity(childId, activity.id);
    return (now.multimediaUrls as readonly ActivityVideo[] | null)?.some(stored => stored.id === id) ?? false;
  };
  void deletions.save(
    { childId, id },
    {
      value: true,
      send: () => sendDeletion(send, isStillThere),
      onFailed: ({ message }) => showAlert('Error', message),
    },
  );
}

/** The child's videos of an activity as they stand now; `stored` are those that came with its record. */
export function useActivityVideos(place: ActivityVideosPlace, stored: readonly ActivityVideo[]) {
  const { childId, activity } = place;
  useEffect(() => void picked.find(), []);
  const own = picked.useValue(all => all).filter(isOf(place));
  const removed = deletions.useAll();

  const isMissing = ({ video, storedAt }: Picked) =>
    !storedAt || (storedAt > whenAsked(activity) && !stored.some(({ id }) => id === video.id));
  const isThere = ({ video: { id, isLocalmedia } }: { video: ActivityVideo }) =>
    isLocalmedia || !id || !deletions.valueOf({ childId, id }, activity, removed);

  return {
    videos: [...stored.map(video => ({ video, state: 'stored' as const })), ...own.filter(isMissing)].filter(isThere),
    isSending: own.some(({ state }) => state === 'sending'),
  };
}
