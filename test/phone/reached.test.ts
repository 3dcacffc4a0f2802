/*
 * Checks where the app lands when it is entered from outside, by a link, a notification or a
 * return after time away, and what stands in between, such as the log-in or the phone's question
 * for its owner. Each test opens its own phone and usually logs in, then combines leaving with a
 * push, a link or a return, because the same notification meets different code in a running app, a
 * left one and a starting one. Conditions are set directly on the phone's state, settings or
 * native modules, before the step that should meet them.
 */
import { expect, test } from 'vitest';

import { Enums } from '@/common/Enums';

import { onBoth, openPhone } from './journey';
import type { Phone } from './phone';
import { buttons } from './screen';

const service = 'http://localhost:4000';
const news = { title: 'Little Oaks', message: 'There is news', data: { url: 'https://example.com/news' } };

onBoth('a link opens its page, in the running app and in one that it starts', async system => {
  const phone = await openPhone(system);
  await phone.logIn();
  await phone.leave();
  await phone.openLink(`${service}/link/://noti`);
  await phone.expect('Mark All Read');
  await phone.back();
  await phone.expect('Activity of the Day');

  // A phone that knows no child yet
  phone.module('RNCAsyncStorage').multiRemove(['child', 'allChild', 'lastHome'], () => undefined);
  // The stored child keys are removed before this start, so the linked page cannot lean on what
  // the earlier run kept.
  await phone.restart({ link: `${service}/link/://child/clinical` });
  await phone.expect('Upcoming screening');
});

onBoth('a notification that is tapped opens its page, also when it starts the app', async system => {
  const phone = await openPhone(system);
  await phone.logIn();
  await phone.push(news);
  // Nothing was tapped, so no page may open. The wait gives a wrong opening time to show before
  // the check.
  await phone.wait(5);
  await phone.expectNot('https://example.com/news');
  await phone.leave();
  await phone.push(news);
  await phone.expectNot('https://example.com/news');
  await phone.press('There is news');
  await phone.expect('example.com');

  // Here the notification itself starts the app, so there is no running screen that could receive
  // the tap.
  await phone.restart({ push: news });
  await phone.expect('example.com');
});

// The data carries one address in both url and metadata, so following each field separately would
// open the browser twice.
onBoth('a notification that names its page twice opens it once', async system => {
  const phone = await openPhone(system);
  await phone.logIn();
  const opened: unknown[] = [];
  const browser = phone.module('ExpoWebBrowser');
  // Taken before the replacement below, which passes each call on to it. Looked up inside the
  // wrapper instead, it would be the wrapper, calling itself without end.
  const { openBrowserAsync } = browser;
  browser.openBrowserAsync = address => {
    opened.push(address);
    return openBrowserAsync(address);
  };
  const { url } = news.data;
  await phone.leave();
  await phone.push({ ...news, data: { url, kind: String(Enums.NotificationKind.FUTURE_UPDATE), metadata: url } });
  await phone.press('There is news');
  // A second opening could come late. Since the whole list is compared, it would show up as [url,
  // url] and fail.
  await phone.wait(5);
  expect(opened).toEqual([url]);
});

/** As a service sends what also stands in the list */
function pushOf({ state }: Phone, wanted: string) {
  // The title must exist in the phone's state, or the destructuring throws. A kind of 7 without
  // metadata would become { kind: '7', metadata: '' }, as the data of a push is text here.
  const { kind, title, text, metadata } = state.notifications.find(one => one.title === wanted)!;
  return { title, message: text, data: { kind: String(kind), metadata: metadata ?? '' } };
}

onBoth('what a tapped notification is about opens after the log-in and after the unlock', async system => {
  const phone = await openPhone(system, { prepare: ({ me }) => (me.authenticationMethod = 2) });
  const invitation = pushOf(phone, 'Little Oaks Daycare');
  // The tap comes before anybody is logged in. Its target has to be kept through the log-in and
  // then open without a second tap.
  await phone.restart({ push: invitation });
  await phone.expectNot('Accept Invite');
  await phone.logIn();
  await phone.expect('Accept Invite');

  // With null the question for the owner stays open until 'Recognised' is pressed, which leaves
  // room to check that the invitation is not shown in the meantime.
  phone.settings.recognises = null;
  await phone.leave();
  await phone.push(invitation);
  await phone.comeBack({ minutes: 20 });
  await phone.press(/would like to join/);
  await phone.expectNot('Accept Invite');
  await phone.press('Recognised');
  await phone.expect('Accept Invite');
});

onBoth('what a parent allows one daycare is not allowed to the next that asks', async system => {
  const phone = await openPhone(system);
  await phone.logIn();
  const { invitations } = phone.state;
  const asking = invitations.find(({ type }) => type === 'ParentInviteType')!;
  // A copy with its own id makes a second request that differs from the first in nothing else, so
  // consent can only be told apart by invitation.
  invitations.push({ ...asking, id: 'ParentInviteType-next' });
  const invitation = pushOf(phone, 'Little Oaks Daycare');
  const next = { ...invitation, data: { ...invitation.data, metadata: '/invitation/ParentInviteType-next/' } };

  await phone.leave();
  await phone.push(invitation);
  await phone.press(/would like to join/);
  // Consent is given for the first invitation but not sent, and the page is still open when the
  // second one arrives.
  await phone.press('I accept the data release consent');
  await phone.leave();
  // The other wording lets the pattern below pick this notification and not the first one.
  await phone.push({ ...next, message: 'Sunny Garden asks, too.' });
  await phone.press(/Sunny Garden/);
  await phone.expect(/Sunny Garden/);
  // The button must be there and disabled. If the consent had carried over to the second
  // invitation, it could be pressed at once.
  const [accept] = buttons(await phone.look(), 'Accept Invite');
  expect(accept).toMatchObject({ isDisabled: true });
});

onBoth('an invitation that is tapped while a sheet is open doesn’t wait for a sheet that nobody sees', async system => {
  const phone = await openPhone(system);
  await phone.logIn();
  await phone.press(/Choose a child/);
  await phone.leave();
  await phone.push(pushOf(phone, 'Little Oaks Daycare'));
  await phone.press(/would like to join/);
  await phone.expect('Accept Invite');
  // Two steps back from the invitation the sheet is expected again, and a third closes it. Opening
  // it once more shows that the interruption has not left it stuck.
  await phone.back();
  await phone.back();
  await phone.expect('Add a new child');
  await phone.back();
  await phone.press(/Choose a child/);
  await phone.expect('Add a new child');
});

onBoth('a page that a notification leads to after a log-in waits for the child', async system => {
  const phone = await openPhone(system, { lateAnswer: 'APIsDashboardChildrenQuery' });
  const { tappedTarget } = phone.load<typeof import('@/app/usePush')>('src/app/usePush.ts');
  // Sets the target directly, as a function that is handed the navigation, so the test needs no
  // notification that leads to this page.
  tappedTarget.set({ page: navigation => navigation.navigate('Timeline') });
  await phone.logIn();
  // The children have not been answered yet, so the page must hold back; after the wait it has to
  // open without another tap.
  await phone.expectNot('Journal Timeline');
  await phone.wait(20);
  await phone.expect('Journal Timeline');
});

onBoth('a report that a notification opens above another one leads back to it', async system => {
  const phone = await openPhone(system);
  await phone.logIn();
  const { tappedTarget } = phone.load<typeof import('@/app/usePush')>('src/app/usePush.ts');
  // The second report is opened on top of the first, 12 months above 9. Going back must therefore
  // pass 9 months before it reaches the start page; a replaced report would skip that step.
  for (const months of [9, 12]) {
    const { id: assessmentId } = phone.state.assessments.find(one => one.months === months)!;
    const report = { screen: 'SWYCFullReport', params: { assessmentId, fromClinical: true } } as const;
    tappedTarget.set({ page: navigation => navigation.navigate('ScreeningsNavigation', report) });
    await phone.expect(`SWYC: ${months} Months`);
  }
  await phone.back();
  await phone.expect('SWYC: 9 Months');
  await phone.back();
  await phone.expect('Activity of the Day');
});

onBoth('after twenty minutes away only the phone’s owner can read on', async system => {
  const phone = await openPhone(system);
  phone.me.authenticationMethod = 2;
  await phone.logIn();
  await phone.expect('Activity of the Day');
  // Recognition fails from here on, so the return after 20 minutes must end at a question and not
  // at the page that was open before.
  phone.settings.recognises = false;
  await phone.leave();
  await phone.comeBack({ minutes: 20 });
  await phone.expect('Continue Without Activation?');
  await phone.expectNot('Activity of the Day');

  phone.settings.recognises = true;
  await phone.press('Cancel');
  await phone.expect('Activity of the Day');
  // The failed attempt must neither delete the log-in nor leave anything else in the keychain,
  // hence the comparison with the full list.
  expect(phone.kept().keychain).toEqual(['authToken']);
});

onBoth('who leaves before or while the phone asks for its owner is asked on return', async system => {
  const phone = await openPhone(system);
  phone.me.authenticationMethod = 2;
  await phone.logIn();
  await phone.restart({ recognises: null, connection: 'slow' });
  // The first round leaves while the connection is still slow, the second when it is good and the
  // question is already on the screen. Zero minutes shows that even the shortest absence must
  // bring the question back.
  for (const minutes of [1, 0]) {
    await phone.leave();
    await phone.comeBack({ minutes });
    phone.settings.connection = 'good';
    await phone.expect('The phone asks for its owner');
  }
  await phone.expectNot('Activity of the Day');
  await phone.press('Recognised');
  await phone.expect('Activity of the Day');
});

test('android: a question that came too late to be shown doesn’t keep the owner out', async () => {
  const phone = await openPhone('android', { recognises: null });
  const { authenticate } = phone.load<typeof import('@/platform/localAuth')>('src/platform/localAuth.ts');
  const system = phone.module('ExpoLocalAuthentication');
  const { authenticateAsync } = system;
  // Asked when Android has left the app already, which hears of it a little later.
  system.authenticateAsync = () =>
    new Promise(resolve => {
      // Runs as soon as the first question is asked: that one stays pending until it is cancelled,
      // while the next call already reaches the kept original. Without the second assignment the
      // repeated question would hang as well.
      system.cancelAuthenticate = async () => resolve({ success: false, error: 'user_cancel' });
      system.authenticateAsync = authenticateAsync;
    });
  // Not awaited, because the answer can only come after the leaving, the return and the press
  // below.
  const passing = authenticate({ title: 'Authentication Required' });
  await phone.leave();
  await phone.comeBack({ minutes: 1 });
  await phone.press('Recognised');
  await phone.answerOf(passing);
});

onBoth('who leaves while the app logs in on a slow connection is in on the way back', async system => {
  const phone = await openPhone(system, { connection: 'slow' });
  await phone.logIn();
  await phone.leave();
  await phone.comeBack({ minutes: 1 });
  // The connection improves only after the return, so the log-in is still under way during the
  // absence.
  phone.settings.connection = 'good';
  await phone.expect('Activity of the Day');
});

onBoth('what arrives in front of the parent is shown once', async system => {
  const phone = await openPhone(system);
  await phone.logIn();
  await phone.push({ title: 'Little Oaks', message: 'There is news' });
  // Comparing the full list also catches a duplicate, for instance one from the system and one
  // from the app.
  expect((await phone.look()).notifications).toEqual(['Little Oaks: There is news']);
});

// Blocked notifications don't keep an Android phone from registering its token.
test.each([
  // An iPhone's token is Apple's, to which nothing that the service sends would arrive.
  ['android', 'granted', ['token-of-this-phone']],
  ['android', 'blocked', ['token-of-this-phone']],
  ['ios', 'granted', []],
] as const)('%s: with notifications %s, the service is told %j', async (system, notifications, expected) => {
  const phone = await openPhone(system, { notifications });
  await phone.logIn();
  const tokens = phone.sent('addUserDevice').map(({ variables }) => (variables as { input: object }).input);
  // An empty expectation means that addUserDevice is not sent at all, and one token means exactly
  // one registration.
  expect(tokens).toEqual(expected.map(deviceRegistrationId => ({ deviceRegistrationId })));
});

onBoth('a phone without a push service, badges and notifications troubles nobody', async system => {
  const refuse = () => Promise.reject(new Error('There is no such service.'));
  const prepare = (phone: Phone) => {
    phone.module('ExpoPushTokenManager').getDevicePushTokenAsync = refuse;
    Object.assign(phone.module('ExpoBadgeModule'), { getBadgeCountAsync: refuse, setBadgeCountAsync: refuse });
    phone.module('ExpoNotificationScheduler').scheduleNotificationAsync = refuse;
  };
  // The refusals are handed over as preparation, so that they also meet the calls the app makes
  // while starting.
  const phone = await openPhone(system, { prepare });
  await phone.logIn();
  await phone.push({ title: 'Little Oaks', message: 'There is news' });
  await phone.expect('Activity of the Day');
});
