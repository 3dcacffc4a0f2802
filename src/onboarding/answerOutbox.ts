import { createShared } from '@/common/createShared';
import onBoardingAddStepMutation, {
  type OnBoardingAPIsonBoardingAddStepMutation,
} from '@/onboarding/operations/__generated__/OnBoardingAPIsonBoardingAddStepMutation.graphql';
import { showAlert } from '@/platform/alert';
import { storage } from '@/platform/storage';
import { sendMutation } from '@/services/GraphqlClient';
import { LocalStorage } from '@/services/LocalStorage';
import type { Failure } from '@/services/outcome';

type Answer = OnBoardingAPIsonBoardingAddStepMutation['variables']['input'];

const UNSENT = 'onBoardingUnsent';

const delayed = {
  title: 'No connection',
  message: 'Your answers couldn’t be sent yet. They’re saved on this phone and will be sent later. You can keep going.',
};

/** What the service has yet to hear, in the order in which it was said. A copy lies on the device. */
const unsent = createShared<readonly Answer[]>([]);
const isSending = createShared(false);
let isToldOfDelay = false;

function setUnsent(answers: readonly Answer[]) {
  unsent.set(answers);
  const kept = answers.length ? storage.setItem(UNSENT, JSON.stringify(answers)) : storage.removeItem(UNSENT);
  kept.catch(console.error);
}

/** Resolves with why the answer has to wait. A refused one doesn't: asking again would change nothing. */
async function post(answer: Answer): Promise<Failure | undefined> {
  const { failure } = await sendMutation<OnBoardingAPIsonBoardingAddStepMutation>(onBoardingAddStepMutation, answer);
  if (!failure?.fromService) return failure;
  showAlert('Error', failure.message);
  return undefined;
}

/** One after the other, so that a changed answer never arrives before the one that it changes. */
async function sendUnsent(): Promise<void> {
  if (isSending.get()) return;
  isSending.set(true);
  while (unsent.get().length) {
    // After a log-out, nothing of one parent may go out in the name of the next.
    if (!(await LocalStorage.getAuthToken())) {
      setUnsent([]);
      break;
    }
    const [next] = unsent.get();
    const failure = await post(next);
    if (failure) {
      if (!isToldOfDelay) showAlert(failure.isSlip ? failure.message : delayed.title, delayed.message);
      isToldOfDelay = true;
      break;
    }
    isToldOfDelay = false;
    setUnsent(unsent.get().filter(answer => answer !== next));
  }
  isSending.set(false);
}

export function sendAnswer(answer: Answer): Promise<void> {
  setUnsent([...unsent.get().filter(({ screenName }) => screenName !== answer.screenName), answer]);
  return sendUnsent();
}

/** Sends what an earlier run of the app could not. */
export async function resumeAnswers(): Promise<void> {
  try {
    unsent.set(JSON.parse((await storage.getItem(UNSENT)) ?? '[]'));
  } catch {
    unsent.set([]);
  }
  // The parent heard of it when the answers were given.
  isToldOfDelay = unsent.get().length > 0;
  await sendUnsent();
}
