import { PreRatingScreen } from '@/prompts/PreRatingScreen';
import { TellAFriendModal } from '@/prompts/TellAFriendModal';
import { useStoreActions, useStoreState } from '@/store/hooks';

type Props = {
  /** Shown in the signed-in app: only the tell-a-friend prompt calls `onEnd`. */
  authPinValidation?: boolean;
  /** The last prompt that was due has closed. */
  onEnd: () => void;
};

/** The rating prompt goes first, the tell-a-friend prompt follows. */
export function Prompt({ authPinValidation, onEnd }: Props) {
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
  return (
    <TellAFriendModal
      close={() => {
        setIsTellAFriend(false);
        onEnd();
      }}
      putOff={() => {
        setIsTellAFriend(false);
        // In the signed-in app it would load the user's record, which asks at once again.
        if (!authPinValidation) onEnd();
      }}
    />
  );
}
