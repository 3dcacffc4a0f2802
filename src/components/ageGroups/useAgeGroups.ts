import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, useState } from 'react';

import { type AgeGroup, type AgeGroupOf, type AgeGroupTag, defaultAgeGroup } from '@/components/ageGroups/ageGroupTag';
import { useStoreActions, useStoreState } from '@/store/hooks';

type Options<Tag extends AgeGroupTag> = {
  tag: Tag;
  isFavTab: boolean;
  /** Another value brings the default back. */
  follows?: unknown;
  onSelect: (group?: AgeGroupOf<Tag>) => void;
  /** Told true when the list didn't come, and false when it is asked for again. */
  onMissing?: (isMissing: boolean) => void;
};

/**
 * The brackets of the selected child, asked for whenever the store has none. The default is chosen and reported
 * whenever the screen gains focus or the list is another one.
 */
export function useAgeGroups<Tag extends AgeGroupTag>({ tag, isFavTab, follows, onSelect, onMissing }: Options<Tag>) {
  type Entry = AgeGroupOf<Tag>;
  const isFocused = useIsFocused();
  const child = useStoreState(state => state.child);
  const ageGroupsOf = useStoreState(state => state.ageGroupsOf);
  const { member, load } = useList(tag);
  const list = useStoreState(state => state[member]) as readonly AgeGroup[] as readonly Entry[];
  const [chosen, setChosen] = useState<Entry>();
  const askedFor = useRef('');

  const isEmpty = list.length === 0;
  const askIfEmpty = useEffectEvent(async () => {
    if (!child.id || !isEmpty || askedFor.current === ageGroupsOf) return;
    askedFor.current = ageGroupsOf;
    onMissing?.(false);
    const answer = await load({ childId: child.id }).catch(() => undefined);
    if (askedFor.current !== ageGroupsOf) return;
    askedFor.current = '';
    if (!answer?.length) onMissing?.(true);
  });
  const chooseDefault = useEffectEvent(() => {
    if (isEmpty) return;
    const group = defaultAgeGroup(tag, list as readonly AgeGroup[], isFavTab) as Entry | undefined;
    setChosen(group);
    onSelect(group);
  });

  useEffect(() => void askIfEmpty(), [ageGroupsOf, isEmpty]);
  useEffect(() => {
    if (isFocused) void askIfEmpty();
  }, [isFocused]);
  useEffect(() => {
    if (isFocused) chooseDefault();
  }, [isFocused, list, follows]);

  return { list, chosen: chosen && list.includes(chosen) ? chosen : undefined, setChosen };
}

function useList(tag: AgeGroupTag) {
  const actions = useStoreActions(all => all);
  switch (tag) {
    case 'tips':
      return { member: 'tipsAgeGroup', load: actions.getTipsAgeGroup } as const;
    case 'article':
      return { member: 'articlesAgeGroup', load: actions.getArticlesAgeGroup } as const;
    case 'milestone':
      return { member: 'milestoneAgeGroup', load: actions.getMilestoneAgeGroup } as const;
    case 'smartDetection':
      return { member: 'smartDetectionAgeGroup', load: actions.getSmartDetectionAgeGroup } as const;
    default:
      return { member: 'activitiesAgeGroup', load: actions.getActivitiesAgeGroup } as const;
  }
}
