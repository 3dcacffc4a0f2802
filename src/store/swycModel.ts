/*
 * Keeps the section numbers in the store; the thunk passes its payload straight to the action, so
 * an update replaces the whole list.
 */
import { thunk, type Action, type Thunk } from 'easy-peasy';

import { set } from '@/store/set';

export interface SwycModel {
  /** Section numbers in the order of the assessment's form. */
  swycSequence: number[];
  setSywcSequence: Action<SwycModel, number[]>;
  updateSywcSequence: Thunk<SwycModel, number[]>;
}

export const swycModel: SwycModel = {
  swycSequence: [],
  setSywcSequence: set('swycSequence'),
  updateSywcSequence: thunk((actions, sequence) => {
    actions.setSywcSequence(sequence);
  }),
};
