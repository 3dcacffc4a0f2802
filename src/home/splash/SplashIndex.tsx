/*
 * Chooses a card by the weekday first and by the content's type second, tracks the view and stores
 * what was shown. The cards report back through onFinish and setFav; a favourite is merged into
 * the item that is handed down again. When the card is finished, or a favourite is first reported,
 * the stored record is written anew with that state.
 */
import { useEffect, useEffectEvent, useState } from 'react';

import { createTurns } from '@/common/createTurns';
import { FridaySplash } from '@/home/splash/FridaySplash';
import { SplashActivity } from '@/home/splash/SplashActivity';
import { SplashArticle } from '@/home/splash/SplashArticle';
import type { Activity, Article, FridayTopFive, JournalQuestion, SplashProps, Tip } from '@/home/splash/splashContents';
import { SplashJournal } from '@/home/splash/SplashJournal';
import { afterShowing, readRecord, type SplashContent } from '@/home/splash/splashRecord';
import { SplashTip } from '@/home/splash/SplashTip';
import { storage } from '@/platform/storage';
import { analyticsClient } from '@/services/analyticsClient';

/**
 * remember reads the record, waits, and writes it back, so two overlapping runs could start from
 * the same record and the later write would undo the earlier. They therefore go through here under
 * one key, shared by all mounted cards.
 */
const inTurn = createTurns();

/** Picks the card for the content of the day, and remembers that it was shown. */
export function SplashIndex(props: SplashProps<SplashContent>) {
  const { item, day } = props;
  const [isFinished, setFinished] = useState(false);
  const [isFav, setFav] = useState<boolean>();
  // Until a favourite is reported the item is passed on as it is; after that a copy carries the
  // new isFav and the original stays unchanged.
  const shownItem = isFav === undefined ? item : { ...item, data: { ...item.data, isFav } };
  const kind = kindOf(day, item.data.__typename);

  const remember = useEffectEvent(async () => {
    const record = readRecord(await storage.getItem('splashData'));
    await storage.setItem('splashData', JSON.stringify(afterShowing(record, day, shownItem, isFinished)));
  });
  const hasChangedFav = isFav !== undefined;
  useEffect(() => {
    analyticsClient.track(`Splash Screen - ${kind}: View`, { type: 'View' });
    // A failed read or write is dropped, as the card itself can do without the record.
    void inTurn('splashData', remember).catch(() => undefined);
  }, [kind, isFinished, hasChangedFav]);

  const onFinish = () => setFinished(true);
  const shown = { ...props, item: shownItem };
  // The compiler can't link the kind to the type of the item, hence the casts; they rest on kindOf
  // alone.
  switch (kind) {
    case 'Friday-Five':
      return <FridaySplash {...(shown as SplashProps<FridayTopFive>)} />;
    case 'Thoughtful Thursday':
      return <SplashJournal {...(shown as SplashProps<JournalQuestion>)} onFinish={onFinish} />;
    case 'Activities':
      return <SplashActivity {...(shown as SplashProps<Activity>)} onFinish={onFinish} onUpdateFavourite={setFav} />;
    case 'Articles':
      return <SplashArticle {...(shown as SplashProps<Article>)} />;
    case 'Did You Know?':
      return <SplashTip {...(shown as SplashProps<Tip>)} />;
  }
}

/**
 * The day outranks the type: an article on a Thursday still gives the journal card. On other days
 * a type that is neither of the two named, or is undefined, ends as a tip.
 */
function kindOf(day: string, type: string | undefined) {
  if (day === 'Friday') return 'Friday-Five';
  if (day === 'Thursday') return 'Thoughtful Thursday';
  if (type === 'DevelopmentalActivityType') return 'Activities';
  return type === 'ArticleType' ? 'Articles' : 'Did You Know?';
}
