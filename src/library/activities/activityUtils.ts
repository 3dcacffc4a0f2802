import { config } from '@/common/config';
import { SHAREBODY } from '@/common/Constants';
import { Enums } from '@/common/Enums';
import { isEmpty } from '@/common/utils/text';
import { type ActivityVideosPlace, sendPickedVideos } from '@/library/activities/videos/activityVideos';
import activityDoneMutation, {
  type APIsDashboardActivityDoneMutation,
} from '@/library/operations/__generated__/APIsDashboardActivityDoneMutation.graphql';
import updateFavouritesMutation, {
  type APIsDashboardUpdateFavouritesMutation,
} from '@/library/operations/__generated__/APIsDashboardUpdateFavouritesMutation.graphql';
import { showAlert } from '@/platform/alert';
import { isAndroid } from '@/platform/system';
import { analyticsClient } from '@/services/analyticsClient';
import { createChanges } from '@/services/createChanges';
import { sendMutation } from '@/services/GraphqlClient';
import type { Failure } from '@/services/outcome';
import { bookmarks, triedActivities } from '@/store/marks';

/** Explains Play, Relationships, Observe and Experience. */
export const PROE_INFO_LINK = `${config.websites.own}/post/proe`;

const { ActivityDurations } = Enums;

/** "15min" */
export const getDurationLabel = (duration?: number | null) =>
  ActivityDurations.CHOICES[duration ?? '']?.replace(/\s/g, '');

/** Typed records have `isFav`, the lists of the service's JSON `is_fav`. */
type Bookmarkable = { readonly id: string; readonly isFav?: boolean | null; readonly is_fav?: boolean | null };

/** Whether the child's family keeps an activity or a tip, as the parent has last said. */
export function useIsFavorite(childId: string, item: Bookmarkable): boolean {
  return bookmarks.useValue({ childId, id: item.id }, item) ?? (item.isFav || item.is_fav || false);
}

type Favorite = {
  childId: string;
  item: { readonly id: string };
  /** An activity; otherwise a tip */
  isAct: boolean;
  /** Before the press */
  isFav: boolean;
  /** Once the service has taken it, whether it was added or removed. */
  removeFromFav?: (id: string) => void;
};

/** Keeps an activity or a tip, or lets it go. Everything that asks `useIsFavorite` shows it at once. */
export function updateFavorite({ childId, item: { id }, isAct, isFav, removeFromFav }: Favorite): Promise<void> {
  return bookmarks.save(
    { childId, id },
    {
      value: !isFav,
      send: () =>
        sendMutation<APIsDashboardUpdateFavouritesMutation>(updateFavouritesMutation, {
          childId,
          isAddingFav: !isFav,
          activityId: isAct ? id : null,
          tipId: isAct ? null : id,
        }),
      onSaved: () => removeFromFav?.(id),
      onFailed: ({ message }) => showAlert('Error', message),
    },
  );
}

/** What the share sheet gets; it names no particular activity or tip. */
export function shareContent(isActivity: boolean) {
  const link = SHAREBODY.STORE_LINK;
  return {
    title: `Hey Checkout this ${isActivity ? 'Activity' : 'Tip'}`,
    message:
      'I just discovered the Activities for kids on Rarerodud Vadezo and wanted to share it with you. It’s full of ' +
      'creative activities that not only keep our little one entertained but also support their development.' +
      // An iPhone adds the address by itself.
      `\n\nCheck it out: \n ${isAndroid ? link : ''}`,
    url: link,
  };
}

/** How hard the child found an activity, as the parent has just said: `Enums.DIFFICULTY` */
export const ratings = createChanges<number>();

type Tried = {
  childId: string;
  item: ActivityVideosPlace['activity'] & { readonly title?: string | null };
  eventName?: string;
  /** `Enums.DIFFICULTY`; without it the activity is marked as tried, and the videos picked for it are sent. */
  actFeedBack?: number | null;
};

/** "We did it". The activity counts as tried at once, everywhere, and no longer when the service refuses. */
export function onTriedActivity({
  childId,
  item,
  eventName = 'Activities: Tried It Checked',
  actFeedBack = null,
}: Tried): Promise<void> {
  const place = { childId, id: item.id };
  const send = (more: object) =>
    sendMutation<APIsDashboardActivityDoneMutation>(activityDoneMutation, { activityId: item.id, childId, ...more });
  const outcome = {
    onSaved: () => analyticsClient.track(eventName, { type: 'Click', name: item.title }),
    onFailed: ({ message }: Failure) => showAlert(message),
  };

  if (!isEmpty(actFeedBack)) {
    return ratings.save(place, {
      value: actFeedBack,
      send: () => send({ feedback: actFeedBack }),
      ...outcome,
      onSaved: () => {
        outcome.onSaved();
        // To the service, what is rated was tried. Where "We did it" had failed, its videos go out now.
        if (!triedActivities.valueOf(place, item)) void onTriedActivity({ childId, item });
      },
    });
  }
  return triedActivities.save(place, {
    value: true,
    send: () =>
      sendPickedVideos({ childId, activity: item }, async media => {
        const { data, failure } = await send(media);
        return failure ? { failure } : { data: data.developmentalActivityDone };
      }),
    ...outcome,
  });
}
