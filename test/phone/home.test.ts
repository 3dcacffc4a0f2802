/*
 * Checks on Android and iOS that the home shows current data after a return, a new day or a
 * refused request. Each test opens its own phone and reads the result from the texts on the
 * screen. Where time passes, the order matters: the app is left, the backend's state or the
 * connection is changed, and the app comes back a number of minutes later. The app isn't told of
 * such changes, so it can only show them by asking the service again.
 */
import dayjs from 'dayjs';

import { onBoth, openPhone } from './journey';

const activity = 'Activity of the Day';

onBoth('a day that begins without a connection shows its activity as soon as there is one', async system => {
  const phone = await openPhone(system);
  await phone.logIn();
  await phone.expect(activity);
  await phone.leave();
  phone.settings.connection = 'none';
  // 24 * 60 minutes is a whole day, so yesterday's activity no longer counts and today's can't be
  // fetched yet.
  await phone.comeBack({ minutes: 24 * 60 });
  await phone.expect('Some of this page couldn’t be loaded. Please check your connection.');
  await phone.leave();
  phone.settings.connection = 'good';
  await phone.comeBack({ minutes: 20 });
  await phone.expect(activity);
  await phone.expectNot('check your connection');
});

onBoth('a home that was left open over night shows what others have recorded since', async system => {
  const phone = await openPhone(system);
  await phone.logIn();
  await phone.expect('Language: 1 / 3');
  await phone.leave();
  // Written straight into the backend's state while the app is away, so the count falls from 1 to
  // 0 only if the home loads its answers anew.
  phone.state.milestoneAnswers.forEach(answer => (answer.status = 1));
  await phone.comeBack({ minutes: 10 * 60 });
  await phone.expect('Language: 0 / 3');
});

onBoth('an app that was left open over night shows the child a day older', async system => {
  const phone = await openPhone(system);
  const ella = phone.state.children.find(({ firstName }) => firstName === 'Ella')!;
  // Counted back from the backend's clock and set before the log-in: 3 days now, 4 after the 1440
  // minutes below.
  ella.dob = dayjs(phone.backend.backend.now()).subtract(3, 'day').format('YYYY-MM-DD');
  await phone.logIn();
  await phone.expect('Ella, 3 days');
  await phone.leave();
  await phone.comeBack({ minutes: 24 * 60 });
  await phone.expect('Ella, 4 days');
});

onBoth('what the service refuses the home is said in its words, and can be asked for again', async system => {
  const phone = await openPhone(system);
  phone.plan('clinicians', 'errors', { messages: ['The team is on holiday.'] });
  await phone.logIn();
  await phone.expect('The team is on holiday.');
  await phone.press('Try again');
  await phone.expect('Our clinical team');
  await phone.expectNot('The team is on holiday.');
});

onBoth('all detections are there without the ages, which are asked for again where they are chosen', async system => {
  const phone = await openPhone(system);
  await phone.logIn();
  // Planned before the tab is opened; the detections must appear although the request for the ages
  // fails.
  phone.plan('getMilestoneAgeBrackets', 'errors', { messages: ['No ages today.'] });
  await phone.press(/^Smart Detection/, { role: 'tab' });
  await phone.press('All Detections');
  await phone.expect('Times Detected: 2');
  await phone.press('Age: All');
  await phone.expect('No ages today.');
  await phone.press('Try again');
  await phone.press('12-15 Months');
  await phone.expect('Age: 12-15 Months');
});

onBoth('each return asks for what came meanwhile, also after one without a connection', async system => {
  const phone = await openPhone(system);
  const own = phone.state.notifications.filter(({ userId }) => userId === phone.me.id);
  // With all of them seen, the label is exactly "Notifications", which the anchored pattern below
  // tells apart from "Notifications, some unread".
  own.forEach(notification => (notification.isSeen = true));
  await phone.logIn();
  await phone.expect(/^Notifications$/);
  await phone.leave();
  own[0].isSeen = false;
  phone.state.invitations.find(({ type }) => type === 'PatientInvitationType')!.status = 1;
  phone.settings.connection = 'none';
  await phone.comeBack({ minutes: 5 });
  await phone.wait(10);
  await phone.leave();
  phone.settings.connection = 'good';
  await phone.comeBack({ minutes: 60 });
  await phone.expect('Primary Care Provider Invite');
  await phone.press('Close');
  await phone.expect('Notifications, some unread');
});

onBoth('a splash is for its own day, unless the parent has begun to answer', async system => {
  const phone = await openPhone(system);
  const { FeatureFlags } = phone.load<{ FeatureFlags: Record<string, boolean> }>('src/common/FeatureFlags.ts');
  FeatureFlags.showDailySplashScreens = true;
  const [wednesday, thursday, friday] = [3, 4, 5];
  const comeBackOn = async (weekday: number) => {
    await phone.leave();
    // Days until the next such weekday: Wednesday to Thursday is (4 - 3 + 7) % 7 = 1, Friday to
    // Thursday (4 - 5 + 7) % 7 = 6. The same weekday gives 0, which becomes 7, so time moves on in
    // every case.
    const days = (weekday - phone.backend.backend.now().getDay() + 7) % 7 || 7;
    await phone.comeBack({ minutes: days * 24 * 60 });
  };
  await phone.logIn();
  await comeBackOn(wednesday);
  await phone.expect("Today's Activity");
  await comeBackOn(thursday);
  await phone.expect('Thoughtful Thursday');
  await phone.press('Close');
  await comeBackOn(friday);
  await phone.expect('Activity of the Day');
  await phone.expectNot('Thoughtful Thursday');

  // The same two days again, but with a text begun on Thursday: the splash must now outlast its
  // day, or the words would be lost.
  await comeBackOn(thursday);
  await phone.type('Create a memory...', 'The song of the bus');
  await comeBackOn(friday);
  await phone.expect('The song of the bus');
});
