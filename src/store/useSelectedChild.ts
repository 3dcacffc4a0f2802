import type { Child } from '@/common/types';
import { useStoreState } from '@/store/hooks';

/**
 * Gives the child in the store, or null while that has no id.
 */
export function useSelectedChild(): Child | null {
  const child = useStoreState(state => state.child);
  return child.id ? (child as Child) : null;
}
