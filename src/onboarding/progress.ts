import type { Navigation } from '@/common/routes';
import { isEmpty } from '@/common/utils/text';
import { resumeAnswers, sendAnswer } from '@/onboarding/answerOutbox';
import { onBoardData, type OnBoardAnswers, type OnBoardStep } from '@/onboarding/onBoardData';
import { resumableStep, type RouteBack, type StepNavigation, type StepRoute } from '@/onboarding/stepRoutes';
import { storage } from '@/platform/storage';

const SCREEN = 'onBoardingScreen';
const ANSWERS = 'onBoardingAnswer';

/** Long enough for the parent to see the choice marked. */
const CHOICE_SHOWN_MS = 300;

const report = (error: unknown) => console.error(error);

/** Takes the parent to the step that was reached before the app was closed. */
export async function onBoardingScreenNavigation(navigation: Pick<Navigation, 'navigate'>): Promise<void> {
  const screen = await storage.getItem(SCREEN).catch(() => null);
  if (isEmpty(screen)) return;
  if (screen === 'WelcomeRarerodud') navigation.navigate(screen);
  else navigation.navigate('OnBoardingNavigation', { screen: resumableStep(screen) ?? 'OnBoarding' });
}

/** Keeps the answers and the next step on the device, then goes there. */
export async function screenNavigation(
  navigation: Pick<StepNavigation, 'navigate' | 'isFocused'>,
  route: StepRoute,
  answers: OnBoardAnswers,
  result = '',
): Promise<void> {
  const shown = new Promise(resolve => setTimeout(resolve, CHOICE_SHOWN_MS));
  // A device that can't store must not hold the parent on this step.
  await storage
    .multiSet([
      [ANSWERS, JSON.stringify(answers)],
      [SCREEN, route],
    ])
    .catch(report);
  await shown;
  // The parent may have pressed the back arrow meanwhile.
  if (navigation.isFocused()) navigation.navigate(route, { result });
}

/** Keeps choices that the parent has yet to confirm. */
export function keepAnswers(answers: OnBoardAnswers): void {
  storage.setItem(ANSWERS, JSON.stringify(answers)).catch(report);
}

/** The step at which the personalisation is taken up when the app is opened again. */
export function keepResumePoint(route: RouteBack): void {
  storage.setItem(SCREEN, route).catch(report);
}

export function finishOnBoarding(): Promise<void> {
  return storage.multiRemove([SCREEN, ANSWERS]).catch(report);
}

function readAnswers(stored: string | null): OnBoardAnswers | undefined {
  try {
    const answers = JSON.parse(stored ?? 'null');
    return answers?.screen1 ? answers : undefined;
  } catch {
    return undefined;
  }
}

/** Hands the stored answers over, or unanswered steps where there are none to read. */
export async function fetchOnBoardingScreenData(setAnswers: (answers: OnBoardAnswers) => void): Promise<void> {
  const stored = await storage.getItem(ANSWERS).catch(() => null);
  setAnswers(readAnswers(stored) ?? onBoardData);
}

/** At the start of the signed-in side. */
export async function onBoardSetScreenData(): Promise<void> {
  void resumeAnswers();
  try {
    if (isEmpty(await storage.getItem(ANSWERS))) await storage.setItem(ANSWERS, JSON.stringify(onBoardData));
  } catch (error) {
    report(error);
  }
}

/** Tells the service the answer of one step. The parent has moved on by then, and isn't held up. */
export async function addOnBoardingSteps(step?: OnBoardStep, isSkip = false): Promise<void> {
  if (isEmpty(step)) return;
  await sendAnswer({
    screenName: step.screenName,
    question: step.ques,
    answer: JSON.stringify(step.options),
    isSkip,
    sequence: step.sequence,
  });
}
