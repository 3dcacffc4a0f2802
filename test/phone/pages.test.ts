/*
 * Walks through the app as a signed-in parent on a simulated phone, by pressing what the screen
 * offers. The tables list the ways to its pages, and the first journey goes along each of them and
 * back to where it began. The other journeys look at a late document, the loading of further
 * articles and what a screen reader can do. They compare the screen with the state of the phone's
 * own backend or with the requests it has received.
 */
import { expect } from 'vitest';

import { onBoth, openPhone } from './journey';
import { buttons } from './screen';

type Page = [presses: (string | RegExp)[], shows: string | RegExp];

/** What is pressed one after the other, from the home or on a tab, and what stands there in the end. */
const fromShortcuts: Page[] = [
  [['Did You Know?', 'Nutrition'], /^A new food may need/],
  [['Did You Know?', 'Favorites'], 'Tips | Favorites'],
  [['Articles', /^Playing is learning/], 'Amara'],
  [['Articles', 'Favorites'], 'Living with a picky eater'],
  [['Journal'], /^“More milk.”/],
  [['Caregivers', /^Parent/], 'Erik Lindqvist'],
  [['Caregivers', /^Clinic/], 'Riverside Pediatrics'],
  [['Resources', 'Early Intervention Centers'], 'Minneapolis'],
];
const fromHome: Page[] = [
  [['Settings', 'Profile'], 'Change Password'],
  [['Settings', 'Report a Problem'], 'SUBMIT MESSAGE'],
  [[/^Ella, /, 'More for Noah Lindqvist'], 'View/Edit Profile'],
  [['Profile of Ella'], 'Date of Birth'],
  [['Let’s do it!'], 'Instruction:'],
  [['Play video'], 'Pause'],
];
/**
 * The tab comes first and the rest is a Page, so that the loop below can split them. The first row
 * opens the Activities tab, presses three things in turn and ends at 'We did it'.
 */
const fromTabs: [tab: RegExp, ...Page][] = [
  [/^Activities/, ['Filters', /^Show \d+ results$/, 'Who is in the mirror?'], 'We did it'],
  [/^Milestones/, ['Journey'], 'Overdue Milestones'],
  [/^Smart Detection/, ['All Detections'], 'Times Detected: 2'],
  [/^Smart Detection/, ['Past Reels', 'Play video'], /^Ella .* Highlight Reel$/],
  [/^Screenings/, ['12 Months: Discuss with pediatrician', 'Next steps'], 'Contact Your Child’s Primary Care Provider'],
];

onBoth('all pages of a family open, and lead back', async system => {
  const phone = await openPhone(system);
  await phone.logIn();
  // Only the first press takes a place, because it happens on the starting page, where a name may
  // occur more than once.
  const open = async (home: string, [[first, ...presses], shows]: Page, place = 0) => {
    await phone.press(first, { place });
    for (const wanted of presses) await phone.press(wanted);
    await phone.expect(shows);
    // Pages lie at different depths, so it goes back until the home text shows, at most five
    // times. That text must not stand on an opened page, or the way back would end too early; the
    // check after the loop catches a way that never arrives.
    for (let step = 0; step < 5 && !(await phone.sees(home)); step++) await phone.back();
    await phone.expect(home);
  };
  // The day's plan, further up, may have a card of the same name.
  for (const page of fromShortcuts) await open('Activity of the Day', page, -1);
  for (const page of fromHome) await open('Activity of the Day', page);
  for (const [tab, ...page] of fromTabs) {
    await phone.press(tab, { role: 'tab' });
    await open('Invite to the care circle', page);
  }
});

onBoth('a document opened before it has come shows as soon as it is there', async system => {
  const phone = await openPhone(system);
  await phone.logIn();
  await phone.press(/^Notifications/);
  // Planned before the press, so that it is in place when the document is asked for. The answer
  // takes 3 seconds, and the wait of 4 below outlasts it.
  phone.plan('getDrcHtmlForDaycare', 'late', { ms: 3000, times: 2 });
  await phone.press(/^Little Oaks/);
  await phone.press('Data Release Consent');
  // While the answer is still on its way, no message of failure may show.
  await phone.expectNot(/could/);
  await phone.wait(4);
  expect((await phone.look()).items.map(({ kind }) => kind)).toContain('web page');
});

onBoth('the next articles come when a parent lets go of the list at its end', async system => {
  const phone = await openPhone(system);
  await phone.logIn();
  await phone.press('Articles');
  await phone.expect(/^Playing is learning/);
  const pages = () =>
    phone.sent('APIsArticlesGetArtByCatQuery').map(({ variables }) => (variables as { pageNum: number }).pageNum);
  // Letting go a fifth of the way down must load nothing, so the requests stay at [1]. Letting go
  // at the end adds page 2 and nothing more.
  await phone.scroll(0.2);
  expect(pages()).toEqual([1]);
  await phone.scroll();
  expect(pages()).toEqual([1, 2]);
});

onBoth('a screen reader deletes a notification, which others slide aside', async system => {
  const phone = await openPhone(system);
  await phone.logIn();
  // Kept as a number, since the backend's state changes during the journey. The notification has
  // to vanish there as well as from the screen.
  const count = phone.state.notifications.length;
  await phone.press(/^Notifications/);
  await phone.expect('Ingrid has joined');
  await phone.perform('delete', /^Ingrid has joined/);
  await phone.expectNot('Ingrid has joined');
  expect(phone.state.notifications).toHaveLength(count - 1);
});

onBoth('a screen reader hears which filter is chosen', async system => {
  const phone = await openPhone(system);
  await phone.logIn();
  await phone.press(/^Activities/, { role: 'tab' });
  const isChosen = async () => buttons(await phone.look(), 'Movement')[0].isChosen;
  await phone.expect('Movement');
  // An unchosen filter may report false or nothing at all; a chosen one has to report true.
  expect(await isChosen()).toBeFalsy();
  await phone.press('Movement');
  await phone.wait(2);
  expect(await isChosen()).toBe(true);
});
