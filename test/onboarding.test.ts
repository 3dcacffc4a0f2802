/*
 * Leads parents through the onboarding, from the first child over the questions to the home, and
 * checks what the service learns on the way. Steps that were sent and steps that the backend holds
 * are turned into the same kind of line, so one expected list serves for both. Some tests begin
 * with a family that has no child yet, others in the middle, by means of a stored screen.
 * Reloading the page stands for closing the app and opening it again.
 */
import type { Page } from 'playwright-core';
import { expect, test } from 'vitest';

import { button, openApp, type RunningApp } from './app';
import { fillInGeneral } from './childForm';

/**
 * A name given as a string matches a part of the heading, whatever its case, so the beginning of a
 * title is enough.
 */
const heading = (page: Page, name: string) => page.getByRole('heading', { name });
const next = (page: Page) => button(page, 'Next').click();

/**
 * The stored screen makes the app open at the first question, without the steps for a child before
 * it.
 */
const inPersonalisation = { signedIn: true, stored: { onBoardingScreen: 'OnBoarding' } };

/** What the service was told, each step as "name: chosen options", in order of arrival. */
const toldSteps = ({ sent }: RunningApp) =>
  sent('OnBoardingAPIsonBoardingAddStepMutation').map(({ variables }) => told((variables as { input: Told }).input));

/** What the service holds. */
const kept = ({ backend }: RunningApp) => backend.backend.state.onboardingAnswers.map(told);

type Told = { screenName: string; answer?: string | null; isSkip: boolean };

/**
 * The answer is a list of options as JSON text, and a missing one is read as an empty list. Two
 * chosen options give “name: A, B”, a skipped step without a choice gives “name: skipped”, and a
 * page without a question gives “name:”, since the space at the end is trimmed.
 */
function told({ screenName, answer, isSkip }: Told) {
  const chosen = (JSON.parse(answer ?? '[]') as { value: string; selected: boolean }[])
    .filter(option => option.selected)
    .map(option => option.value);
  return `${screenName}: ${isSkip ? 'skipped ' : ''}${chosen.join(', ')}`.trim();
}

/**
 * Stops at the question about another child: the first one is saved, and the personalisation
 * hasn't begun.
 */
async function saveFirstChild(page: Page) {
  await button(page, 'Start personalization').click();
  await fillInGeneral(page, 'Mila Becker', 'Father');
  await button(page, 'Next: Prematurity').click();
  await page.getByRole('radio', { name: 'No' }).click();
  await button(page, 'Done').click();
  await page.getByText('Yes, add another child').waitFor();
}

/**
 * Opens the form for another child and goes back, so the way on has to work after a detour that
 * adds nobody.
 */
async function addFirstChild(page: Page) {
  await saveFirstChild(page);
  await page.getByText('Yes, add another child').click();
  await button(page, 'Back').click();
  await button(page, 'No, continue personalization').click();
}

test('eighteen steps lead a new parent to the home, and the service has each answer once', async () => {
  const app = await openApp({ family: 'new', signedIn: true });
  const { page } = app;
  await addFirstChild(page);
  await button(page, 'No').click();
  await page.getByRole('checkbox', { name: 'Track milestones & development' }).click();
  await page.getByRole('checkbox', { name: 'Want parenting guidance' }).click();
  await next(page);
  await page.getByRole('checkbox', { name: 'I’m new to child development' }).click();
  // A box is ticked before the step is skipped; the line expected below names no option, so the
  // tick must not be sent as chosen.
  await button(page, 'Skip').click();
  await heading(page, 'Did you know?').waitFor();
  await button(page, 'Yes').click();
  await heading(page, '90% of your child’s brain').waitFor();
  // Two quick clicks must lead one page further and no more, or the page with the activities would
  // be passed over.
  await button(page, 'Next').dblclick();
  await page.getByText('We offer over 1,000+').waitFor();
  await next(page);
  await button(page, '5%').click();
  await heading(page, 'Answer: 20%').waitFor();
  await next(page);
  await heading(page, 'Is it important').waitFor();
  await button(page, 'No').click();
  await heading(page, 'Yes').waitFor();
  await next(page);
  for (const title of ['Rarerodud has you', 'Typical development', 'Smart Detection', 'Development trend']) {
    await heading(page, title).waitFor();
    await next(page);
  }
  await page.getByText('My son seemed').waitFor();
  await next(page);
  await heading(page, 'Share with physician').waitFor();
  await next(page);
  await button(page, 'Turn On Notifications').click();
  // Installed before Allow, so the timers of the plan run on the test's clock. The 8500
  // milliseconds then pass at once, and the home has to follow.
  await page.clock.install();
  await button(page, 'Allow').click();
  await heading(page, 'Creating a personal plan for Mila...').waitFor();
  await page.clock.runFor(8500);
  await page.getByRole('tab', { name: 'Home' }).waitFor();

  // Pages without a question are told as well, with nothing after the colon. The lists have to be
  // equal, so a step that is sent twice, left out or in another place would fail.
  const expected = [
    'OnBoardingPersonalization: No',
    'WhatBringToQM: Track milestones & development, Want parenting guidance',
    'WhichBestDescribeYou: skipped',
    'DidYouKnow: Yes',
    'BabyPercent:',
    'ThousandActivity:',
    'DevelopmentDelays: 5%',
    'DevelopmentDelayAnswer:',
    'MilestoneWeekly: No',
    'MilesStoneWeeklyAnswer:',
    'RarerodudCovered:',
    'TypicalDevelopment:',
    'OnBoardingSmartDetection:',
    'DevTrendOnboard:',
    'Testimonial:',
    'ShareWithPhysician:',
    'NotificationBestResults: Turn On Notifications',
  ];
  expect(toldSteps(app)).toEqual(expected);
  expect(kept(app)).toEqual(expected);
});

test('closed right after the first child, the app goes on with the personalisation', async () => {
  const { page } = await openApp({ family: 'new', signedIn: true });
  await saveFirstChild(page);
  await page.reload();
  await page.getByText('Are you invited to Rarerodud Vadezo by your child’s clinic?').waitFor();
});

test('who follows an invitation while the app waits for a first child comes back to the shared one', async () => {
  const { page, backend } = await openApp({ family: 'invited', signedIn: true });
  const { ties, users } = backend.backend.state;
  const ruth = users.find(({ firstName }) => firstName === 'Ruth')!;
  // Without this tie Ruth has no child, and after the reload the app waits for a first one. What
  // is taken out is kept, so that the same tie can be put back later.
  const [tie] = ties.splice(
    ties.findIndex(({ userId }) => userId === ruth.id),
    1,
  );
  await page.reload();
  await button(page, 'Start personalization').waitFor();

  ties.push(tie);
  // There is no second reload: becoming visible has to be enough for the app to find the shared
  // child.
  await page.evaluate(() => document.dispatchEvent(new Event('visibilitychange')));
  await page.getByText('You were invited by Maya Lindqvist as a caregiver for Ella Lindqvist.').waitFor();
});

test('left in the middle without a connection, it goes on there, and nothing said is lost', async () => {
  const app = await openApp(inPersonalisation);
  const { page } = app;
  await button(page, 'No').click();
  await heading(page, 'What brings you').waitFor();

  await page.context().setOffline(true);
  await page.getByRole('checkbox', { name: 'Want parenting guidance' }).click();
  await next(page);
  await page.getByRole('alertdialog', { name: 'No connection' }).waitFor();
  await button(page, 'OK').click();
  // The first answer given offline brings the alert; the test goes on through the next two without
  // closing another.
  await page.getByRole('checkbox', { name: 'I know a lot' }).click();
  await next(page);
  await button(page, 'No').click();
  await heading(page, '90% of your child’s brain').waitFor();
  // The backend still holds just what was said before the connection went, so the three later
  // answers have to come from what the app has kept.
  expect(kept(app)).toEqual(['OnBoardingPersonalization: No']);

  await page.context().setOffline(false);
  await page.reload();
  await heading(page, '90% of your child’s brain').waitFor();
  const answers = [
    'OnBoardingPersonalization: No',
    'WhatBringToQM: Want parenting guidance',
    'WhichBestDescribeYou: I know a lot about child development',
  ];
  // Polled, because the kept answers are sent by the app itself after the reload. They have to
  // arrive in the order in which they were given.
  await expect.poll(() => kept(app)).toEqual([...answers, 'DidYouKnow: No']);

  await button(page, 'Back').click();
  await heading(page, 'Did you know?').waitFor();
  await page.keyboard.press('Escape');
  // Reached by two ways back, the button and the Escape key. The tick was made before the reload,
  // so it has to come from what was kept.
  expect(await page.getByRole('checkbox', { name: 'I know a lot' }).isChecked()).toBe(true);
  await next(page);
  await heading(page, 'Did you know?').waitFor();
  await button(page, 'Yes').click();
  // The new answer takes the place of the old one: there are still four lines, now with Yes in the
  // last.
  await expect.poll(() => kept(app)).toEqual([...answers, 'DidYouKnow: Yes']);
});

test('a clinic code can be pasted with a finger, and corrected in the middle', async () => {
  const app = await openApp(inPersonalisation);
  const { page } = app;
  await page.context().grantPermissions(['clipboard-read', 'clipboard-write']);
  await button(page, 'Yes').click();
  const code = page.getByRole('textbox', { name: 'Enter your clinic’s code' });
  // The cells share one text field, so their places follow from its box. With x at 20 and a width
  // of 300, the middle of cell 2 is 20 + 1.5 * 300 / 6 = 95.
  const { x, y, width, height } = (await code.boundingBox())!;
  /** The middle of one of the six cells. */
  const cell = (number: number) => [x + ((number - 0.5) * width) / 6, y + height / 2] as const;

  await code.pressSequentially('HXRB');
  // A tap on the second cell drops its letter and those after it: HXRB becomes H, and the next
  // letter typed goes there.
  await page.touchscreen.tap(...cell(2));
  await expect.poll(() => code.inputValue()).toBe('H');
  await page.keyboard.type('A');

  // A long press opens the menu of what lies under the finger.
  const touched = await page.evaluate(([left, top]) => document.elementFromPoint(left, top)?.tagName, cell(4));
  // The topmost element at this point has to be the field itself; a drawn cell above it would take
  // the press and offer no way to paste.
  expect(touched).toBe('INPUT');
  await page.evaluate(() => navigator.clipboard.writeText('HARBOR'));
  // The field holds HA, and the fourth cell lies beyond its end. The pasted code has to become the
  // whole value, not six letters after the two.
  await page.touchscreen.tap(...cell(4));
  await page.keyboard.press('Control+V');
  // No button is pressed: a full code is sent by itself.
  await page.getByRole('tab', { name: 'Home' }).waitFor();
  expect(app.sent('inviteClinic')).toMatchObject([{ variables: { input: { clinicIcode: 'HARBOR' } } }]);
});

test('a refused clinic code can be typed again; an accepted one opens the home', async () => {
  const app = await openApp(inPersonalisation);
  const { page } = app;
  const code = page.getByRole('textbox', { name: 'Enter your clinic’s code' });
  await button(page, 'Yes').click();
  for (const [wrong, reason] of [
    ['CLOSED', 'Invalid Code'],
    ['ABCDEF', 'We couldn’t find a clinic with this code.'],
  ]) {
    await code.pressSequentially(wrong);
    await page.getByText(reason).waitFor();
    // The field empties after each refusal, so the next code can be typed without deleting the old
    // one.
    await expect.poll(() => code.inputValue()).toBe('');
  }

  await page.context().setOffline(true);
  await code.pressSequentially('HARBOR');
  await page.getByRole('alertdialog', { name: /Please check your connection/ }).waitFor();
  await page.context().setOffline(false);
  // After a lost connection the code is kept, so trying again sends it without typing.
  await button(page, 'Try again').click();
  await page.getByRole('tab', { name: 'Home' }).waitFor();
  // The clinic's code goes by an operation of its own, so the refused tries add no steps here.
  expect(toldSteps(app)).toEqual(['OnBoardingPersonalization: Yes']);
  // The home has to open again after a reload, which shows that the onboarding is over for good
  // and not just left for the moment.
  await page.reload();
  await page.getByRole('tab', { name: 'Home' }).waitFor();
});
