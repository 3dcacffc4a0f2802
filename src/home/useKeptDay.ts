import { useEffect, useEffectEvent, useState } from 'react';

import type { GetStartedItem } from '@/common/types';
import { useLatest } from '@/common/useLatest';
import type { DailyActivity } from '@/home/dayTypes';
import { LocalStorage } from '@/services/LocalStorage';
import { useStore, useStoreActions, useStoreState } from '@/store/hooks';
import type { TodaysPlanItem } from '@/store/todaysPlanModel';

const KEY = 'lastHome';

type Top = {
  activity: DailyActivity | null;
  /** The banner itself isn't kept: the service may have taken it back. */
  hasBanner: boolean;
};
type KeptDay = Top & { childId: string; day: string; steps: GetStartedItem[]; plan: TodaysPlanItem[] };

/**
 * A start opens on what the home has shown last today, while the answers are on their way. `loaded` is the top of the
 * page once all of it has come.
 */
export function useKeptDay(day: string, loaded: Top | undefined): Top | undefined {
  const store = useStore();
  const childId = useStoreState(state => state.child.id);
  const steps = useStoreState(state => state.getStartedData);
  const plan = useStoreState(state => state.todaysPlanData);
  const { setGetStartedData, setTodaysPlanData } = useStoreActions(actions => actions);
  const [kept, setKept] = useState<KeptDay | null>(null);
  const latest = useLatest(loaded);

  const open = useEffectEvent(async () => {
    const last: KeptDay | null = JSON.parse((await LocalStorage.getData(KEY)) ?? 'null');
    if (!last || latest.current || last.day !== day || last.childId !== store.getState().child.id) return;
    setGetStartedData(last.steps);
    setTodaysPlanData(last.plan);
    setKept(last);
  });
  useEffect(() => void open().catch(() => undefined), []);

  const isLoaded = loaded !== undefined;
  const hasBanner = loaded?.hasBanner;
  const keep = useEffectEvent(() => {
    if (loaded && childId) LocalStorage.setData(KEY, { ...loaded, childId, day, steps, plan } satisfies KeptDay);
  });
  useEffect(() => keep(), [isLoaded, hasBanner, childId, day, steps, plan]);

  return kept?.childId === childId && kept?.day === day ? kept : undefined;
}
