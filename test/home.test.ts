/*
 * Drives the home screen in a real page through Playwright and compares what it shows with what
 * the service was asked for. A test starts with openApp, directly or through openOnFriday, and
 * takes from it the page, the scripted answers and the record of sent operations. An entry pushed
 * to answers holds back or refuses a coming request, so it has to be queued before the click or
 * reload that sends that request. Where a test checks that something is absent, it first waits for
 * other content, since a count taken too early would be 0 anyway.
 */
import type { Page } from 'playwright-core';
import { expect, test } from 'vitest';

import { button, openApp } from './app';

const alert = (page: Page) => page.getByRole('alertdialog');
/**
 * Needs the same typographic apostrophe as the app: with a straight one nothing would match, and
 * the check for a count of 0 would pass without testing anything.
 */
const lostWord = 'Some of this page couldn’t be loaded';

/** The weekday decides what the plan shows. */
async function openOnFriday() {
  const app = await openApp({ signedIn: true });
  const friday = new Date();
  // Goes forward to the coming Friday, or stays on today if it is one. Sunday (0) gives 5 days,
  // Saturday (6) gives (5 - 6 + 7) % 7 = 6, Friday (5) gives 0.
  friday.setDate(friday.getDate() + ((5 - friday.getDay() + 7) % 7));
  // The app has already started with the real date, so the reload is needed for it to begin anew
  // on the fixed one. The fixed time outlasts later reloads too.
  await app.page.clock.setFixedTime(friday);
  await app.page.reload();
  return app;
}

test('what comes late for one child is not shown under the name of another', async () => {
  const { page, selectChild, control, letLateAnswersCome } = await openApp({ signedIn: true });
  const { answers } = control;
  await page.getByText('Social Emotional: 0 / 3').waitFor();
  // Holds back the answers for Noah, so that they are still on their way when Ella is chosen
  // again. Released after that, they must not put his first steps on her home.
  for (const operation of ['getStarted', 'dailyActivityRefresh', 'clinicalDashboardMilestoneOverview'])
    answers.push({ operation, give: 'late' });
  await selectChild('Noah');
  // Counts at once instead of polling: Ella's numbers have to be gone as soon as the switch is
  // done, even though Noah's are still missing.
  expect(await page.getByText('Social Emotional: 0 / 3').count()).toBe(0);
  await selectChild('Ella');
  await page.getByText('Activity of the Day').waitFor();
  await letLateAnswersCome();
  expect(await page.getByText('Get started').count()).toBe(0);
  await page.getByText('Social Emotional: 0 / 3').waitFor();
});

test('the top bar stays under the thumb, whatever comes late', async () => {
  const { page, selectChild, control, letLateAnswersCome } = await openApp({ signedIn: true });
  const { answers } = control;
  await button(page, 'A free call with a clinician').waitFor();
  // An init script runs before the page's own scripts on every load, so each reload starts with an
  // empty set. The page that is open now is not measured; that begins with the reload below.
  await page.addInitScript(() => {
    const places = ((window as unknown as { places: Set<number> }).places = new Set());
    const look = () => {
      const bar = document.querySelector('[aria-label$="Choose a child"]');
      // A set keeps equal positions once, so a bar that stays put leaves one entry, however many
      // frames are looked at. A single frame at another height makes it two.
      if (bar) places.add(bar.getBoundingClientRect().top);
      requestAnimationFrame(look);
    };
    look();
  });
  const places = () => page.evaluate(() => [...(window as unknown as { places: Set<number> }).places]);

  await page.reload();
  await button(page, 'A free call with a clinician').waitFor();
  // His first steps take the place of the picture at the top.
  answers.push({ operation: 'getStarted', give: 'late', ms: 500 });
  await selectChild('Noah');
  await page.getByText('complete').waitFor();
  expect(await places()).toHaveLength(1);

  answers.push({ operation: 'getUserprofileBanner', give: 'late' });
  // Makes the next start do without what was stored under this key, while the banner is held back
  // as well. The bar has to keep its place even then.
  await page.evaluate(() => localStorage.removeItem('lastHome'));
  await page.reload();
  await page.getByRole('button', { name: 'Noah, ' }).waitFor();
  await letLateAnswersCome();
  expect(await places()).toHaveLength(1);
  await page.getByRole('tab', { name: 'Activities' }).click();
  await page.getByRole('tab', { name: 'Home' }).click();
  await button(page, 'A free call with a clinician').waitFor();
});

test('a lost connection costs one word, and what was there stays', async () => {
  const { page, selectChild } = await openApp({ signedIn: true });
  await page.getByText('Our clinical team').waitFor();
  await page.getByText('Social Emotional: 0 / 3').waitFor();
  // Lets running requests finish first, so that the cut below hits new ones and not the first
  // load.
  await page.waitForLoadState('networkidle');
  await page.route('**/graphql', route => route.abort());
  await button(page, 'Settings').click();
  await button(page, /back/i).click();
  // Nothing can be waited for when nothing should appear, so a failed refresh gets half a second
  // to show itself.
  await page.waitForTimeout(500);
  expect(await page.getByText(lostWord).count(), 'nothing is missing').toBe(0);
  await page.getByText('Activity of the Day').waitFor();

  // Ella's home was loaded before the cut and stays. Linnea's has to be fetched now, which fails,
  // and that is told in the page itself and not in a dialog.
  await selectChild('Linnea');
  await page.getByText(lostWord).waitFor();
  expect(await alert(page).count()).toBe(0);
  await page.unroute('**/graphql');
  await button(page, 'Try again').click();
  await page.getByText('Activity of the Day').waitFor();
  await button(page, 'Age: 48-54 Months').waitFor();
  await expect.poll(() => page.getByText(lostWord).count()).toBe(0);
});

test('first steps go when the parent lets them go, or leaves the app with enough of them done', async () => {
  const app = await openApp({ signedIn: true });
  const { page, sent, selectChild, control } = app;
  const { answers } = control;
  await selectChild('Noah');
  await page.getByText('complete').waitFor();
  answers.push({ operation: 'getStartedDismissed', give: 'errors', messages: ['Not now.'] });
  await button(page, 'Dismiss: Get started').click();
  await alert(page).getByText('Not now.').waitFor();
  await button(page, 'OK').click();
  // The refused dismissal must leave the first steps where they are; otherwise leaving the app
  // would have nothing to dismiss below.
  await page.getByText('Get started').waitFor();

  // Plays the app going into the background: an own property on document covers the built-in
  // hidden, and the event tells the listeners to look at it.
  await page.evaluate(() => {
    Object.defineProperty(document, 'hidden', { value: true, configurable: true });
    document.dispatchEvent(new Event('visibilitychange'));
  });
  await page.getByText('Today’s plan').waitFor();
  await page.getByText('Activity of the Day').waitFor();
  // One request from the button, which was refused, and one from leaving the app.
  expect(sent('getStartedDismissed')).toHaveLength(2);
});

test('a tip is read on its card, and then counts as done', async () => {
  const app = await openOnFriday();
  const { page, sent } = app;
  // A locator is looked up anew with each use, so the same one finds the card again after the
  // reload.
  const tip = page.getByRole('button').filter({ hasText: 'Did You Know •' });
  await tip.click();
  await tip.getByText('<< Show less').waitFor();
  await expect.poll(() => tip.getAttribute('aria-label')).toMatch(/, done$/);
  const [{ variables }] = sent('updateChildTodayPlanDetail');
  expect(variables).toMatchObject({ input: { isTipSeen: true } });
  // After a reload the label can't come from the memory of the page any more, so the tip must have
  // been kept as done.
  await page.reload();
  await expect.poll(() => tip.getAttribute('aria-label')).toMatch(/, done$/);
});

test('however often a screening is pressed, one begins', async () => {
  const app = await openApp({ signedIn: true });
  const { page, sent, control } = app;
  // The half second keeps the first creation open while the second click arrives. With a quick
  // answer the task might be gone before that click, and the test would show nothing.
  control.answers.push({ operation: 'createAssessment', give: 'late', ms: 500 });
  const task = button(page, 'MCHAT Screening');
  await task.click();
  await task.click();
  await task.waitFor({ state: 'hidden' });
  expect(sent('createAssessment')).toHaveLength(1);
});

test('the age that was picked last is the one that shows', async () => {
  const { page, control, letLateAnswersCome } = await openApp({ signedIn: true });
  const { answers } = control;
  const pick = async (from: string, to: string) => {
    // The button is found by the age it shows now, so a pick also checks that the one before it
    // took effect.
    await button(page, `Age: ${from}`).click();
    await page.getByRole('dialog').getByText(to).click();
    await page.getByRole('dialog').waitFor({ state: 'detached' });
  };
  await page.getByText('Social Emotional: 0 / 3').waitFor();
  // One entry holds back one request: the overview for 6-9 months waits, while that for 12-15
  // months is answered at once. The older answer then comes last and must not replace the newer
  // text.
  answers.push({ operation: 'clinicalDashboardMilestoneOverview', give: 'late' });
  await pick('18-24 Months', '6-9 Months');
  await pick('6-9 Months', '12-15 Months');
  const overview = page.getByText(/^Language: /);
  await overview.waitFor();
  const shown = await overview.textContent();
  await letLateAnswersCome();
  expect(await overview.textContent()).toBe(shown);
  await button(page, 'Age: 12-15 Months').waitFor();
});

test('the clinical team goes when it is dismissed, and not before the service has heard of it', async () => {
  const app = await openApp({ signedIn: true });
  const { page, sent, control } = app;
  const dismiss = button(page, 'Dismiss: Our clinical team');
  control.answers.push({ operation: 'dismissClinicalTeamCard', give: 'errors', messages: ['Later.'] });
  await dismiss.click();
  await alert(page).getByText('Later.').waitFor();
  await button(page, 'OK').click();
  // Works only if the card is still there after the refusal. The two requests compared below are
  // the refused one and this one.
  await dismiss.click();
  await dismiss.waitFor({ state: 'detached' });
  expect(sent('dismissClinicalTeamCard').map(({ variables }) => variables)).toEqual([
    { isDismiss: false },
    { isDismiss: false },
  ]);
  await page.reload();
  await page.getByText('Disclaimer:').waitFor();
  await page.getByText('Social Emotional: 0 / 3').waitFor();
  expect(await page.getByText('Our clinical team').count()).toBe(0);
});

test('an offer opens its page once the service knows, and stays for another try when it doesn’t', async () => {
  const { page, backend, control } = await openApp({ signedIn: true });
  const { answers } = control;
  await button(page, 'A free call with a clinician').click();
  answers.push({ operation: 'cmsUserprofileBannerClick', give: 'errors', messages: ['All lines are busy.'] });
  await button(page, 'Book a Time').click();
  await alert(page).getByText('All lines are busy.').waitFor();
  await button(page, 'OK').click();
  // Starts to listen before the click, because a page that opens before anyone waits for it would
  // be missed.
  const opened = page.context().waitForEvent('page');
  await button(page, 'Book a Time').click();
  expect((await opened).url()).toBe(`${backend.address}/pages/calls`);
  expect(await button(page, 'Book a Time').count()).toBe(0);
});

test.each([
  ['drifts', 'no-preference', 2],
  ['stands still for who has asked for less motion', 'reduce', 0],
] as const)('the picture of the day %s', async (_, reducedMotion, moving) => {
  const { page } = await openApp({ signedIn: true, context: { reducedMotion } });
  await page.getByText('Activity of the Day').waitFor();
  await page.waitForLoadState('networkidle');
  // Counts the animations that repeat without end; those that finish by themselves, such as a
  // short transition, are left out.
  const endless = () =>
    page.evaluate(
      () => document.getAnimations().filter(({ effect }) => effect?.getTiming().iterations === Infinity).length,
    );
  await expect.poll(endless).toBe(moving);
});

test('what is read after midnight counts for the day whose plan it stands on', async () => {
  const app = await openOnFriday();
  const { page, sent } = app;
  await page.getByText('Today’s plan').waitFor();
  const [{ variables }] = sent('getChildTodayPlan').slice(-1);
  const { date } = variables as { date: string };
  // What comes after midnight draws the home anew, with the next day's plan.
  await page.waitForLoadState('networkidle');
  // Two minutes after 23:59 is 00:01 of the next day, so a Friday's plan is still on show while
  // the clock says Saturday. The request must carry Friday's date.
  await page.clock.setFixedTime(new Date(`${date}T23:59:00`).getTime() + 120_000);
  await page.getByText(/^Did You Know •/).click();
  await expect.poll(() => sent('updateChildTodayPlanDetail')).toHaveLength(1);
  expect(sent('updateChildTodayPlanDetail')[0].variables).toMatchObject({ input: { date } });
});

test('strips of the operator stand below the top bar on the home as well', async () => {
  const strip = { id: 'BannerType-99', place: 'maintenance', bannerTitle: 'A short break' } as const;
  const { page } = await openApp({
    signedIn: true,
    // The copy takes the remaining fields from the first banner, and the strip's own id, place and
    // title replace those of the original.
    prepare: ({ banners }) => banners.push({ ...banners[0], ...strip }),
  });
  const isBelowBar = async () => {
    const [bar, strip] = await Promise.all(
      ['Settings', 'A short break'].map(name => button(page, name).last().boundingBox()),
    );
    // Vertical positions grow downwards: a bar at 40 that is 50 high asks for a strip at 90 or
    // lower.
    return strip!.y >= bar!.y + bar!.height;
  };
  await button(page, 'A short break').waitFor();
  await expect.poll(isBelowBar).toBe(true);
  await page.getByRole('tab', { name: 'Activities' }).click();
  expect(await isBelowBar()).toBe(true);
});

test('another child begins at its own age, and a banner that was taken back is gone with the next start', async () => {
  const { page, backend, selectChild } = await openApp({ signedIn: true });
  const offer = button(page, 'A free call with a clinician');
  await offer.waitFor();
  await button(page, 'Age: 18-24 Months').click();
  await page.getByRole('dialog').getByText('12-15 Months').click();
  await button(page, 'Age: 12-15 Months').waitFor();
  // Ella's age was just changed by hand to 12-15 months. Linnea must show her own 48-54 and not
  // take over that choice.
  await selectChild('Linnea');
  await button(page, 'Age: 48-54 Months').waitFor();

  // Empties the very array that the running backend holds, so the reload gets no banners. What an
  // earlier start may have kept of the offer must not bring it back.
  backend.backend.state.banners.length = 0;
  await page.reload();
  await page.getByText('Activity of the Day').waitFor();
  expect(await offer.count()).toBe(0);
});
