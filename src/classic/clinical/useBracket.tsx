import { useState } from 'react';

import { useOnFocus } from '@/common/useOnFocus';
import { AgeSelection } from '@/components/ageGroups/AgeSelection';
import { QMActionSheet } from '@/components/sheet/QMActionSheet';
import ageBracketQuery, {
  type APIsDashboardNewAgeBracketQuery,
} from '@/library/operations/__generated__/APIsDashboardNewAgeBracketQuery.graphql';
import { fetchQuery } from '@/services/GraphqlClient';
import { useStoreState } from '@/store/hooks';
import { useChildData } from '@/store/useChildData';

type Bracket = { age_group: string; age_min: number; age_max: number; current?: boolean };
export type Range = { childId: string; ageMin: number; ageMax: number };

const useBrackets = () =>
  useChildData(async id => {
    const { getBehaviourAgeGroups } = await fetchQuery<APIsDashboardNewAgeBracketQuery>(ageBracketQuery, { id });
    return (getBehaviourAgeGroups ?? []) as Bracket[];
  });

/** What a card shows of one age bracket: the child's own, until the parent looks back at another. */
export function useBracket<Data>(load: (range: Range) => Promise<Data>) {
  const childId = useStoreState(state => state.child.id);
  const { data: brackets, ...list } = useBrackets();
  const [picked, setPicked] = useState<{ childId?: string; label: string }>();
  const [isOpen, setOpen] = useState(false);
  const close = () => setOpen(false);
  useOnFocus(() => setPicked(undefined));

  const wanted = picked?.childId === childId ? picked?.label : undefined;
  const bracket = brackets?.find(({ age_group, current }) => (wanted ? age_group === wanted : current));
  const label = bracket?.age_group ?? '';
  const { data: answer, ...ofBracket } = useChildData(
    async id => ({
      label,
      value: bracket && (await load({ childId: id, ageMin: bracket.age_min, ageMax: bracket.age_max })),
    }),
    { keys: [label] },
  );
  // What one bracket's answer says is never shown under the name of another.
  const data = answer?.label === label ? answer.value : undefined;

  return {
    /** Undefined until they are there */
    brackets,
    /** Empty while the child is in none. */
    label,
    data,
    isAwaited: !brackets || (label !== '' && !data),
    ...(list.failure ? list : ofBracket),
    /** Lets the parent pick another one. */
    choose: () => setOpen(true),
    sheet: (
      <QMActionSheet open={isOpen} onClose={close} accessibilityLabel="Select Age Bracket">
        <AgeSelection
          ageList={brackets?.map(({ age_group }) => age_group)}
          selectedAgeGroup={chosen => setPicked({ childId, label: chosen })}
          onClose={close}
        />
      </QMActionSheet>
    ),
  };
}
