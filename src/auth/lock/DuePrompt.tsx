import type { ComponentProps } from 'react';

import { lazyScreen } from '@/components/navigation/lazyScreen';
import { useStoreState } from '@/store/hooks';

const Prompt = lazyScreen(() => import('@/prompts/screens').then(m => m.Prompt));

type Props = ComponentProps<typeof Prompt> & {
  /** The biometric prompt goes before the tell-a-friend prompt. */
  isLocked: boolean;
};

/** The rating or the tell-a-friend prompt, once it is due. */
export function DuePrompt({ isLocked, ...prompt }: Props) {
  const isReview = useStoreState(state => state.isReview);
  const isTellAFriend = useStoreState(state => state.isTellAFriend);
  return isReview || (isTellAFriend && !isLocked) ? <Prompt {...prompt} /> : null;
}
