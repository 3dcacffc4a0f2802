import { lazyScreen } from '@/components/navigation/lazyScreen';
import { useStoreActions, useStoreState } from '@/store/hooks';

const PreRatingScreen = lazyScreen(() => import('@/prompts/PreRatingScreen').then(m => m.PreRatingScreen));
const TellAFriendModal = lazyScreen(() => import('@/prompts/TellAFriendModal').then(m => m.TellAFriendModal));

type Props = {
  /** The biometric prompt goes before the tell-a-friend prompt. */
  isLocked: boolean;
  /** Shown in the signed-in app: only the tell-a-friend prompt calls `onEnd`. */
  authPinValidation?: boolean;
  /** The last prompt that was due has closed. */
  onEnd: () => void;
};

/** The rating prompt goes first, the tell-a-friend prompt follows. */
export function DuePrompt({ isLocked, authPinValidation, onEnd }: Props) {
  const isReview = useStoreState(state => state.isReview);
  const isTellAFriend = useStoreState(state => state.isTellAFriend);
  const { setIsReview, setIsTellAFriend } = useStoreActions(actions => actions);

  if (isReview) {
    return (
      <PreRatingScreen
        close={() => setIsReview(false)}
        onSuccessLogin={onEnd}
        isTellAFriend={isTellAFriend}
        authPinValidation={authPinValidation}
      />
    );
  }
  if (!isTellAFriend || isLocked) return null;
  return (
    <TellAFriendModal
      close={() => {
        setIsTellAFriend(false);
        onEnd();
      }}
    />
  );
}
