/*
 * Finds the item that the splash shows on a weekday. The stored record is read first, and
 * `nextSplash` decides: an item that is already there is returned without a request, a day that is
 * used up gives undefined, and otherwise one of three queries is sent. The record is only read
 * here, never written, and a failed read or request rejects to the caller.
 */
import { config } from '@/common/config';
import { isEmpty } from '@/common/utils/text';
import fridaySplashAPI, {
  type HomeMainAPIsFridaySplashQuery,
} from '@/home/operations/__generated__/HomeMainAPIsFridaySplashQuery.graphql';
import splashActivityAPI, {
  type HomeMainAPIsSplashQuery,
} from '@/home/operations/__generated__/HomeMainAPIsSplashQuery.graphql';
import thursdaySplashAPI, {
  type HomeMainAPIsThursdaySplashQuery,
} from '@/home/operations/__generated__/HomeMainAPIsThursdaySplashQuery.graphql';
import { nextSplash, readRecord, type SplashContent, type SplashItem } from '@/home/splash/splashRecord';
import { storage } from '@/platform/storage';
import { fetchQuery } from '@/services/GraphqlClient';

/**
 * Thursday and Friday have no entry, because `fetchContent` answers them with queries of their own
 * before it looks here.
 */
const contentTypes: Record<string, string | undefined> = {
  Sunday: 'DevelopmentalActivityType',
  Monday: 'ArticleType',
  Tuesday: 'ParentingTipType',
  Wednesday: 'DevelopmentalActivityType',
  Saturday: 'ArticleType',
};

/** The kind of content that the service is asked for on a weekday. */
const getSplashDataType = (day: string) => contentTypes[day];

type Content = SplashContent | null | undefined;

/**
 * `count` is the number of showings that fresh content starts with: 3 on Thursday and Friday, 1 on
 * the other days.
 */
async function fetchContent(day: string, childId: string): Promise<{ data: Content; count: number }> {
  if (day === 'Friday') {
    const { assignFridayTopFive } = await fetchQuery<HomeMainAPIsFridaySplashQuery>(fridaySplashAPI);
    // Without its video there is nothing to show.
    return { data: assignFridayTopFive?.videoUrl || config.defaultVideo ? assignFridayTopFive : null, count: 3 };
  }
  if (day === 'Thursday') {
    const { journalQuestion } = await fetchQuery<HomeMainAPIsThursdaySplashQuery>(thursdaySplashAPI);
    return { data: journalQuestion, count: 3 };
  }
  // The list is searched for the first content of the day's type. A missing list or no match gives
  // undefined, which ends as no splash.
  const answer = await fetchQuery<HomeMainAPIsSplashQuery>(splashActivityAPI, { childId, count: 1 });
  const contents = (answer.getHomescreenArticleAndActivity ?? []) as Content[];
  return { data: contents.find(content => content?.__typename === getSplashDataType(day)), count: 1 };
}

/** What the home shows over itself today; nothing once it has been shown often enough. */
export async function getSplashData(day: string, childId: string): Promise<SplashItem | undefined> {
  const { item, toFetch } = nextSplash(readRecord(await storage.getItem('splashData')), day);
  if (!toFetch) return item;
  const { data, count } = await fetchContent(day, childId);
  // `toFetch` adds the look that the record holds for the day: a first start on a Thursday gives
  // `count: 3` and `screen: true`.
  return isEmpty(data) ? undefined : { data: data as SplashContent, count, ...toFetch };
}
