/*
 * Ties the hooks of easy-peasy to `StoreModel`, so selectors and actions are typed.
 */
import { createTypedHooks } from 'easy-peasy';

import type { StoreModel } from '@/store/StoreModel';

export const { useStoreState, useStoreActions, useStore } = createTypedHooks<StoreModel>();
