/*
 * Holds the smart detection prompts and video counts of the selected child, and whether the tab
 * for them is shown. Both loaders take the same path: they ask the service for one child, look
 * once the answer is there whether that child is still selected, then store the answer and also
 * return it. Neither catches an error, so a failed request rejects to its caller and leaves the
 * store untouched.
 */
import { thunk, type Action, type Thunk } from 'easy-peasy';

import getVideoPromptQuery, {
  type HomeAPIsGetVideoPromptQuery,
} from '@/home/operations/__generated__/HomeAPIsGetVideoPromptQuery.graphql';
import superAnnotateVideoCountQuery, {
  type HomeAPIsSuperAnnotateVideoCountQuery,
} from '@/home/operations/__generated__/HomeAPIsSuperAnnotateVideoCountQuery.graphql';
import { fetchQuery } from '@/services/GraphqlClient';
import type { AuthModel } from '@/store/authModel';
import { set } from '@/store/set';

/** The week's prompts as the service gives them. */
export type SmartPrompts = NonNullable<HomeAPIsGetVideoPromptQuery['response']['getVideoPrompt']> | [];

export type SmartVideoCount = {
  total_videos_count: number;
  processing_videos_count: number;
  show_review_button: boolean;
};

type ForChild = { childId: string };
/** Answers nothing when another child has been selected meanwhile. */
type ChildThunk<Answer> = Thunk<SmartDetectionModel, ForChild, unknown, AuthModel, Promise<Answer | undefined>>;

export interface SmartDetectionModel {
  smartPromptData: SmartPrompts;
  smartDetectionVideoCount: SmartVideoCount | null;
  /** The fourth tab is smart detection: the child is young enough for it. */
  showSmartDetection: boolean;
  setShowSmartDetection: Action<SmartDetectionModel, boolean>;
  setSmartPromptData: Action<SmartDetectionModel, SmartPrompts>;
  setSmartVideoCount: Action<SmartDetectionModel, SmartVideoCount | null>;
  getSmartDetectionPromptData: ChildThunk<SmartPrompts>;
  getSmartDetectionProcessingCount: ChildThunk<SmartVideoCount | null>;
}

export const smartDetectionModel: SmartDetectionModel = {
  smartPromptData: [],
  smartDetectionVideoCount: null,
  showSmartDetection: false,
  setShowSmartDetection: set('showSmartDetection'),
  setSmartPromptData: set('smartPromptData'),
  setSmartVideoCount: set('smartDetectionVideoCount'),
  getSmartDetectionPromptData: thunk(async (actions, variables, { getStoreState }) => {
    const { getVideoPrompt } = await fetchQuery<HomeAPIsGetVideoPromptQuery>(getVideoPromptQuery, variables);
    // The selection is read after the wait, as it may have changed: asked for child 1 with child 2
    // now selected, the answer is dropped and the store keeps what it had.
    if (getStoreState().child.id !== variables.childId) return undefined;
    // A missing list becomes an empty one, so that undefined is left to mean a dropped answer.
    const prompts: SmartPrompts = getVideoPrompt ?? [];
    actions.setSmartPromptData(prompts);
    return prompts;
  }),
  getSmartDetectionProcessingCount: thunk(async (actions, variables, { getStoreState }) => {
    const { superAnnotateVideoCount } = await fetchQuery<HomeAPIsSuperAnnotateVideoCountQuery>(
      superAnnotateVideoCountQuery,
      variables,
    );
    if (getStoreState().child.id !== variables.childId) return undefined;
    // Null says that the service gave no counts, and it is stored, replacing earlier ones;
    // undefined is kept for the change of child.
    const count: SmartVideoCount | null = superAnnotateVideoCount ?? null;
    actions.setSmartVideoCount(count);
    return count;
  }),
};
