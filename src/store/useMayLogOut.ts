/*
 * Lets a log-out go ahead at once when nothing waits to be sent, and otherwise leaves the choice
 * to the parent, in an alert that only its two buttons answer.
 */
import { showAlert } from '@/platform/alert';
import { hasUnsent } from '@/services/unsent';
import { useStore } from '@/store/hooks';

const question = {
  title: 'Not everything is sent yet',
  message:
    'Something that you have recorded is still only on this phone, and a log-out deletes it. ' +
    'Stay logged in to send it when you have a connection.',
};

/** To be asked before every log-out that a parent chooses. Resolves with whether nothing holds it back. */
export function useMayLogOut(): () => Promise<boolean> {
  const store = useStore();

  return async () => {
    // Read when the question is asked and not at render, so a photo added in between counts.
    const hasUnsentPhoto = Object.values(store.getState().unsentChildPhotos).some(Boolean);
    // The stored rest is awaited only when no photo has settled the matter.
    if (!hasUnsentPhoto && !(await hasUnsent())) return true;
    return new Promise(resolve =>
      showAlert(
        question.title,
        question.message,
        [
          { text: 'Stay', style: 'cancel', onPress: () => resolve(false) },
          { text: 'Log Out', style: 'destructive', onPress: () => resolve(true) },
        ],
        { cancelable: false },
      ),
    );
  };
}
