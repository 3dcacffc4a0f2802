import type { GraphQLTaggedNode } from 'relay-runtime';

import { createShared } from '@/common/createShared';
import type { PickedMedia, UploadTarget } from '@/common/types';
import { isEmpty } from '@/common/utils/text';
import { createOutbox, type Delivery, type OutgoingFile } from '@/components/upload/createOutbox';
import { constructUploadMedia } from '@/components/upload/MediaUploadData';
import { storedId } from '@/components/upload/storedId';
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
import { analyticsClient } from '@/services/analyticsClient';
import { nextMoment, whenAsked } from '@/services/answerTimes';
import { createChanges } from '@/services/createChanges';
import { sendMutation } from '@/services/GraphqlClient';
import type { Outcome } from '@/services/outcome';
import { sendDeletion } from '@/services/sendDeletion';

export type ActivityVideosPlace = { childId: string; activity: { readonly id: string } };

/** One video of the strip: of the service, or picked on this phone. */
export type ActivityVideo = Partial<PickedMedia> & { readonly file_url?: string };

type Place = { childId: string; activityId: string };
type PickedVideo = OutgoingFile<Place>;

/** As it still lies on phones that had the app before 2 January 2027. */
type FormerlyPicked = Place & { video: PickedMedia };

const asFound = (found: PickedVideo | FormerlyPicked): PickedVideo => {
  if (!('video' in found)) return found;
  const { childId, activityId, video } = found;
  return { place: { childId, activityId }, file: video, isSending: false };
};

/** A film of the child may exist nowhere else, and waits until the activity is tried. */
const outbox = createOutbox<Place>('activities', { areSentAtOnce: true, keepsPicked: true, isShown: true, asFound });

/** Those that the service has since `storedAt`: records that were asked for later have them themselves. */
const arrivals = createShared<readonly { place: Place; video: ActivityVideo; storedAt: number }[]>([]);

const deletions = createChanges<true>();

const placeOf = ({ childId, activity }: ActivityVideosPlace): Place => ({ childId, activityId: activity.id });
const isIn =
  ({ childId, activity }: ActivityVideosPlace) =>
  (place: Place) =>
    place.childId === childId && place.activityId === activity.id;

export const inProgAlert = () => showAlert('Please Wait', 'The Media Upload Is Still In Progress');

export const pickVideos = (place: ActivityVideosPlace, videos: readonly PickedMedia[]): void =>
  outbox.add(placeOf(place), videos);

type Targets = { readonly fileUploadData?: unknown; readonly memoryUploadData?: unknown } | null | undefined;
type Media = { fileUploadData?: object[]; uploadId?: object[] };

/**
 * Sends what is picked for an activity along with a saving that gives the targets for the files. It ends with the
 * saving; the upload goes on. What doesn't arrive stays picked, for the next saving.
 */
export async function sendPickedVideos(
  place: ActivityVideosPlace,
  save: (media: Media) => Promise<Outcome<Targets>>,
): Promise<Outcome<Targets>> {
  const waiting = outbox.get().filter(item => isIn(place)(item.place) && !item.isSending);
  const missing = waiting.filter(({ uploadId }) => !uploadId).map(({ file }) => file);
  const films = missing.filter(({ isMemo }) => !isMemo);
  const memories = missing.filter(({ isMemo }) => isMemo);
  const arrived = waiting.filter(({ uploadId }) => uploadId).map(({ file }) => file);

  const saving = save({
    ...(films.length > 0 && { fileUploadData: constructUploadMedia(films) }),
    ...(memories.length > 0 && { uploadId: constructUploadMedia(memories) }),
  });
  // The targets come in this order.
  if (waiting.length > 0) void saveUploadMedia(placeOf(place), [...films, ...memories, ...arrived], saving);
  return saving;
}

/** As they are once they are stored: a later deletion must name the upload of its own video. */
const getResetMedia = (arrived: Delivery['arrived']): ActivityVideo[] =>
  [...arrived].map(([file, uploadId]) => ({ ...file, isLocalmedia: false, id: storedId(uploadId) }));

async function saveUploadMedia(place: Place, files: readonly PickedMedia[], saving: Promise<Outcome<Targets>>) {
  const { arrived, unsent, failure } = await outbox.deliver({
    files,
    askForTargets: async () => {
      const { data, failure: refusal } = await saving;
      if (refusal) return undefined;
      return [data?.fileUploadData, data?.memoryUploadData].flatMap(list => (list ?? []) as UploadTarget[]);
    },
  });
  // Not saved, or signed out meanwhile.
  if (arrived.size === 0 && unsent.length === 0 && !failure) return;
  const storedAt = nextMoment();
  arrivals.set([...arrivals.get(), ...getResetMedia(arrived).map(video => ({ place, video, storedAt }))]);
  analyticsClient.track('Activity media upload', { type: 'Click', success: !failure });
  if (failure) showAlert('Error', failure.message);
}

/** For an activity that counts as tried already. */
export async function savePickedVideos(
  place: ActivityVideosPlace,
  mutation: GraphQLTaggedNode = addActivitiesMultimedia,
): Promise<void> {
  const { failure } = await sendPickedVideos(place, async media => {
    // All have arrived already: the service has yet to be told, and nothing else.
    if (isEmpty(media)) return { data: null };
    const answer = await sendMutation<
      ActivityAPIsAddActivitiesMultimediaMutation | APIsDashboardAddActivitiesMultimediaMutation
    >(mutation, { activityId: place.activity.id, childId: place.childId, ...media });
    return answer.failure ? answer : { data: answer.data.addActivitiesMultimedia };
  });
  if (failure) showAlert('Error', failure.message);
}

/** A video of the service leaves the strip at once, and is back when the service refuses. */
export function removeVideo(
  { childId, activity }: ActivityVideosPlace,
  video: ActivityVideo,
  mutation: GraphQLTaggedNode = deleteActivitiesMultimedia,
): void {
  const { id, isLocalmedia } = video;
  if (isLocalmedia || !id) return outbox.remove([video as PickedMedia]);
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
  const waiting = outbox.useFiles(isIn(place));
  const arrived = arrivals
    .useValue(all => all)
    .filter(({ place: its, video, storedAt }) => {
      const isInRecord = storedAt <= whenAsked(activity) || stored.some(({ id }) => id === video.id);
      return isIn(place)(its) && !isInRecord;
    });
  const removed = deletions.useAll();
  const isThere = ({ id }: ActivityVideo) => !id || !deletions.valueOf({ childId, id }, activity, removed);

  return {
    videos: [
      ...[...stored, ...arrived.map(({ video }) => video)]
        .filter(isThere)
        .map(video => ({ video, state: 'stored' as const })),
      ...waiting.map(({ file, isSending }) => ({
        video: file as ActivityVideo,
        state: isSending ? ('sending' as const) : ('picked' as const),
      })),
    ],
    isSending: waiting.some(({ isSending }) => isSending),
  };
}
