import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, useState } from 'react';

import { type AgeGroup, type AgeGroupOf, type AgeGroupTag, defaultAgeGroup } from '@/components/ageGroups/ageGroupTag';
import { listenToConnection } from '@/platform/connection';
import { type Failure, failureOf } from '@/services/outcome';
import { allBrackets } from '@/store/ageGroupModel';
import { useStoreActions, useStoreState } from '@/store/hooks';

type Options<Tag extends AgeGroupTag> = {
  tag: Tag;
  isFavTab: boolean;
  /** Another value brings the default back. */
  follows?: unknown;
  onSelect: (group?: AgeGroupOf<Tag>) => void;
  onMissing?: OnMissing;
};

/** That there is no list, and why; without a failure the service has none. */
export type Missing = { failure?: Failure };
/** Told nothing when the list is asked for again. */
export type OnMissing = (missing?: Missing) => void;

const onlyAll = [allBrackets];

/**
 * The brackets of the selected child, asked for whenever the store has none. The default is chosen and reported
 * whenever the screen gains focus or the list is another one, and already when a screen with another choice is left:
 * who comes back doesn't ask for that one again.
 */
export function useAgeGroups<Tag extends AgeGroupTag>({ tag, isFavTab, follows, onSelect, onMissing }: Options<Tag>) {
  type Entry = AgeGroupOf<Tag>;
  const isFocused = useIsFocused();
  const child = useStoreState(state => state.child);
  const ageGroupsOf = useStoreState(state => state.ageGroupsOf);
  const { member, load } = useList(tag);
  const known: readonly AgeGroup[] = useStoreState(state => state[member]);
  const isEmpty = known.length === 0;
  const list = (isEmpty && tag === 'smartDetection' ? onlyAll : known) as readonly Entry[];
  const [chosen, setChosen] = useState<Entry>();
  const [failure, setFailure] = useState<Failure>();
  const [wanted, setWanted] = useState(0);
  const askedFor = useRef('');

  const askIfEmpty = useEffectEvent(async () => {
    if (!child.id || !isEmpty || askedFor.current === ageGroupsOf) return;
    askedFor.current = ageGroupsOf;
    setFailure(undefined);
    onMissing?.();
    let reason: Failure | undefined;
    const answer = await load({ childId: child.id }).catch(error => {
      reason = failureOf(error);
    });
    if (askedFor.current !== ageGroupsOf) return;
    askedFor.current = '';
    setFailure(reason);
    if (!answer?.length) onMissing?.({ failure: reason });
  });
  const chooseDefault = useEffectEvent(() => {
    if (!child.id || list.length === 0) return;
    const group = defaultAgeGroup(tag, list as readonly AgeGroup[], isFavTab) as Entry | undefined;
    if (!isFocused && (!chosen || chosen === group)) return;
    setChosen(group);
    onSelect(group);
  });

  useEffect(() => void askIfEmpty(), [ageGroupsOf, isEmpty, wanted]);
  useEffect(() => {
    if (isFocused) void askIfEmpty();
  }, [isFocused]);
  useEffect(() => chooseDefault(), [isFocused, list, follows]);

  const hasFailed = isEmpty && failure !== undefined;
  const reload = () => setWanted(count => count + 1);
  useEffect(() => (hasFailed ? listenToConnection(reload) : undefined), [hasFailed]);

  return {
    list,
    chosen: chosen && list.includes(chosen) ? chosen : undefined,
    setChosen,
    /** Why there are no brackets to choose from. */
    failure: hasFailed ? failure : undefined,
    reload,
  };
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
