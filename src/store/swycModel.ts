import { action, thunk, type Action, type Thunk } from 'easy-peasy';

export interface SwycModel {
  /** Section numbers in the order of the assessment's form. */
  swycSequence: number[];
  setSywcSequence: Action<SwycModel, number[]>;
  updateSywcSequence: Thunk<SwycModel, number[]>;
}

export const swycModel: SwycModel = {
  swycSequence: [],
  setSywcSequence: action((state, sequence) => {
    state.swycSequence = sequence;
  }),
  updateSywcSequence: thunk((actions, sequence) => {
    actions.setSywcSequence(sequence);
  }),
};
