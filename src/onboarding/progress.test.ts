/*
 * Tests how progress through the steps is stored, resumed and reported. A map stands in for the
 * device storage and a mock for the outbox, so each case can set what the device holds, call one
 * function, and look at the map or at the calls. The navigation is a stub that counts as focused
 * unless a test says otherwise.
 */
import { beforeEach, expect, it, vi } from 'vitest';

import { onBoardData } from '@/onboarding/onBoardData';
import {
  addOnBoardingSteps,
  fetchOnBoardingScreenData,
  onBoardingScreenNavigation,
  onBoardSetScreenData,
  screenNavigation,
} from '@/onboarding/progress';

/**
 * `vi.mock` is lifted above the imports, so whatever its factories use has to be lifted with it by
 * `vi.hoisted`.
 */
const device = vi.hoisted(() => new Map<string, string>());
const multiSet = vi.hoisted(() => vi.fn());
const sendAnswer = vi.hoisted(() => vi.fn());

vi.mock('@/platform/storage', () => ({
  storage: {
    // A key that was never set reads as null, while a stored empty string stays an empty string;
    // the tests use both.
    getItem: async (key: string) => device.get(key) ?? null,
    setItem: async (key: string, text: string) => void device.set(key, text),
    multiSet,
  },
}));
vi.mock('@/onboarding/answerOutbox', () => ({ sendAnswer, resumeAnswers: vi.fn() }));

const navigation = { navigate: vi.fn(), isFocused: () => true };

beforeEach(() => {
  vi.clearAllMocks();
  device.clear();
  // Clearing mocks forgets their calls but not their implementations, so the rejection set by one
  // test would otherwise last into the next.
  multiSet.mockImplementation(async (pairs: [string, string][]) => pairs.forEach(pair => device.set(...pair)));
});

// Only steps before the last are taken up again. `PersonalPlan` is the last and `AddAnotherChild`
// is no step, so both fall back to `OnBoarding`; an empty entry navigates nowhere.
it.each([
  ['RarerodudCovered', ['OnBoardingNavigation', { screen: 'RarerodudCovered' }]],
  ['PersonalPlan', ['OnBoardingNavigation', { screen: 'OnBoarding' }]],
  ['AddAnotherChild', ['OnBoardingNavigation', { screen: 'OnBoarding' }]],
  ['WelcomeRarerodud', ['WelcomeRarerodud']],
  ['', undefined],
])('resumes from "%s"', async (stored, call) => {
  device.set('onBoardingScreen', stored);
  await onBoardingScreenNavigation(navigation);
  expect(navigation.navigate.mock.calls).toEqual(call ? [call] : []);
});

it('moves on once answers and step are kept, and also when the device keeps nothing', async () => {
  // Differs from `onBoardData`, so that reading it back can't be mistaken for the fallback to
  // unanswered steps.
  const answers = { ...onBoardData, screen4: { ...onBoardData.screen4, options: [] } };
  await screenNavigation(navigation, 'BabyPercent', answers, 'right');
  expect(navigation.navigate).toHaveBeenCalledWith('BabyPercent', { result: 'right' });
  expect(device.get('onBoardingScreen')).toBe('BabyPercent');
  const read = vi.fn();
  await fetchOnBoardingScreenData(read);
  expect(read).toHaveBeenCalledWith(answers);

  vi.spyOn(console, 'error').mockImplementation(() => undefined);
  // Storing fails now, yet the move must still happen. Leaving out the result also checks that it
  // defaults to an empty string.
  multiSet.mockRejectedValue(new Error('The device is full.'));
  await screenNavigation(navigation, 'ThousandActivity', answers);
  expect(navigation.navigate).toHaveBeenLastCalledWith('ThousandActivity', { result: '' });
});

// Focus is checked only after the answers are stored and the pause is over, so a step that has
// lost focus by then must not navigate.
it('stays where the parent went back to meanwhile', async () => {
  await screenNavigation({ ...navigation, isFocused: () => false }, 'BabyPercent', onBoardData);
  expect(navigation.navigate).not.toHaveBeenCalled();
});

// The first two make the parser throw; the last two parse but have no `screen1`. All must end in
// the same fallback.
it.each([[''], ['{"screen1"'], ['null'], ['{}']])('unreadable answers (%s) become unanswered steps', async stored => {
  device.set('onBoardingAnswer', stored);
  const read = vi.fn();
  await fetchOnBoardingScreenData(read);
  expect(read.mock.calls).toEqual([[onBoardData]]);
});

it('seeds the answers once, and never over those of the parent', async () => {
  await onBoardSetScreenData();
  expect(JSON.parse(device.get('onBoardingAnswer') ?? '')).toEqual(onBoardData);
  // Any text that isn't empty counts as answers here: seeding doesn't look inside it.
  device.set('onBoardingAnswer', '{"screen1":1}');
  await onBoardSetScreenData();
  expect(device.get('onBoardingAnswer')).toBe('{"screen1":1}');
});

// The options travel as JSON text within the message, not as a nested array, hence the long
// string.
it('sends one step as the service reads it, and nothing for no step', async () => {
  await addOnBoardingSteps();
  expect(sendAnswer).not.toHaveBeenCalled();
  await addOnBoardingSteps(onBoardData.screen17, true);
  expect(sendAnswer).toHaveBeenCalledWith({
    screenName: 'NotificationBestResults',
    question: 'Best results with notifications',
    answer:
      '[{"id":171,"value":"Turn On Notifications","selected":false},{"id":172,"value":"Not right now","selected":false}]',
    isSkip: true,
    sequence: 17,
  });
});
