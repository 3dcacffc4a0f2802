import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, useState } from 'react';

import {
  type AgeGroup,
  type AgeGroupOf,
  type AgeGroupTag,
  defaultAgeGroup,
} from '@/components/ageGroups/ageGroupTag';
import { useStoreActions, useStoreState } from '@/store/hooks';

type Options<Tag extends AgeGroupTag> = {
  tag: Tag;
  isFavTab: boolean;
  /** Asks again also when the record of the same child has been replaced. */
  followsRecord: boolean;
  onSelect: (group?: AgeGroupOf<Tag>) => void;
};

const none: readonly never[] = [];

/** The brackets of the selected child. The default is chosen and reported whenever the screen gains focus. */
export function useAgeGroups<Tag extends AgeGroupTag>({
  tag,
  isFavTab,
  followsRecord,
  onSelect,
}: Options<Tag>) {
  type Entry = AgeGroupOf<Tag>;
  const isFocused = useIsFocused();
  const child = useStoreState(state => state.child);
  const childId = child?.id;
  const load = useLoad(tag);
  const [held, setHeld] = useState<{ childId: string; list: readonly Entry[] }>();
  const [chosen, setChosen] = useState<Entry>();
  const latest = useRef(0);
  const isAsking = useRef(false);

  const list = held && held.childId === childId ? held.list : none;

  const ask = useEffectEvent(async () => {
    const request = ++latest.current;
    if (!childId) return;
    isAsking.current = true;
    // Without a list the box stays empty; the next focus asks again.
    const answer = await load({ childId }).catch(() => undefined);
    if (request !== latest.current) return;
    isAsking.current = false;
    if (answer?.length) setHeld({ childId, list: answer as readonly AgeGroup[] as readonly Entry[] });
  });
  const askIfEmpty = useEffectEvent(() => {
    if (list.length === 0 && !isAsking.current) void ask();
  });
  const chooseDefault = useEffectEvent(() => {
    if (list.length === 0) return;
    const group = defaultAgeGroup(tag, list as readonly AgeGroup[], isFavTab) as Entry | undefined;
    setChosen(group);
    onSelect(group);
  });

  useEffect(() => void ask(), [followsRecord ? child : childId]);
  useEffect(() => {
    if (isFocused) askIfEmpty();
  }, [isFocused]);
  useEffect(() => {
    if (isFocused) chooseDefault();
  }, [isFocused, held]);

  return { list, chosen: list.length > 0 ? chosen : undefined, setChosen };
}

function useLoad(tag: AgeGroupTag) {
  const actions = useStoreActions(all => all);
  switch (tag) {
    case 'tips':
      return actions.getTipsAgeGroup;
    case 'article':
      return actions.getArticlesAgeGroup;
    case 'milestone':
      return actions.getMilestoneAgeGroup;
    case 'smartDetection':
      return actions.getSmartDetectionAgeGroup;
    default:
      return actions.getActivitiesAgeGroup;
  }
}
