import { useAvailability } from '@/components/screening/useAvailability';
import screeningAvlQuery from '@/screening/operations/__generated__/APIsScreeningAvlQuery.graphql';
import { useChildData } from '@/store/useChildData';

/** What a page shows of the screenings, and which may start now. Neither waits for the other. */
export function useWithAvailability<Data>(
  load: (childId: string) => Promise<Data>,
  options?: Parameters<typeof useChildData<Data>>[1],
) {
  const past = useChildData(load, options);
  const next = useChildData(useAvailability(screeningAvlQuery));

  return {
    data: past.data,
    /** Undefined until it is known: then nothing is said of the next screening. */
    available: next.data,
    /** Why one of the two is missing */
    failure: [past, next].find(({ data }) => !data)?.failure,
    reload: () => {
      past.reload();
      next.reload();
    },
  };
}
