import { useEffect, useEffectEvent, useRef, useState } from 'react';

import type { SetJournals } from '@/journal/post/SetJournals';
import { emptyListing, type Listing, readNext, withNext } from '@/journal/timeline/pages';
import { type DayRange, readPage } from '@/journal/timeline/readPage';
import { showAlert } from '@/platform/alert';
import { analyticsClient } from '@/services/analyticsClient';
import { failureOf } from '@/services/outcome';
import { useChildData } from '@/store/useChildData';
import { useLoader } from '@/store/useLoader';
import { useOnReturn } from '@/store/useOnReturn';
import { usePress } from '@/store/usePress';

type Options = {
  range: DayRange;
  /** What makes the list out of date when it changes. */
  news: unknown;
};

/** The entries of the selected child, page by page. */
export function usePosts({ range, news }: Options) {
  const showLoader = useLoader('progress', 'reading');
  const [refresh, setRefresh] = useState(false);

  const { data, loading, failure, reload, setData } = useChildData(
    async childId => {
      analyticsClient.track('JournalTimeline', { type: 'View' });
      const read = (page: number) => readPage(childId, page, range);
      const listing = withNext(emptyListing, emptyListing, await readNext(emptyListing, read));
      // Pages that follow belong to this very list: with another child, other days or a reload there is a new one.
      return { read, listing };
    },
    { keys: [range], loader: 'progress' },
  );

  // Who has read on stays there.
  useOnReturn(() => data?.listing.lastPage === 1 && reload());

  // Not one of the keys: what is listed stays when it can't be loaded again.
  const latestNews = JSON.stringify([news, refresh]);
  const heard = useRef(latestNews);
  const hear = useEffectEvent(reload);
  useEffect(() => {
    if (heard.current !== latestNews) hear();
    heard.current = latestNews;
  }, [latestNews]);

  const shown = data?.read;
  const change = (next: (now: Listing) => Listing, read = shown) =>
    setData(now => (now.read === read ? { read: now.read, listing: next(now.listing) } : now));

  const { press: seeMore } = usePress(async () => {
    if (!data) return;
    const { read, listing } = data;
    showLoader(true);
    try {
      const next = await readNext(listing, read);
      change(now => withNext(now, listing, next), read);
    } catch (error) {
      showAlert(failureOf(error).message);
    }
    showLoader(false);
  });

  const setJournals: SetJournals = changePosts =>
    change(now => {
      const posts = typeof changePosts === 'function' ? changePosts(now.posts) : changePosts;
      return { ...now, posts, deleted: now.deleted + now.posts.length - posts.length };
    });

  return { listing: data?.listing, loading, failure, reload, seeMore, setJournals, refresh, setRefresh };
}
