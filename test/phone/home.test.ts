import { onBoth, openPhone } from './journey';

const activity = 'Activity of the Day';

onBoth('a day that begins without a connection shows its activity as soon as there is one', async system => {
  const phone = await openPhone(system);
  await phone.logIn();
  await phone.expect(activity);
  await phone.leave();
  phone.settings.connection = 'none';
  await phone.comeBack({ minutes: 24 * 60 });
  await phone.expect('Some of this page could not be loaded. Please check your connection.');
  await phone.leave();
  phone.settings.connection = 'good';
  await phone.comeBack({ minutes: 20 });
  await phone.expect(activity);
  await phone.expectNot('check your connection');
});

onBoth('what the service refuses the home is said in its words, and can be asked for again', async system => {
  const phone = await openPhone(system);
  const { answers } = phone.backend.backend.control;
  answers.push({ operation: 'clinicians', give: 'errors', messages: ['The team is on holiday.'] });
  await phone.logIn();
  await phone.expect('The team is on holiday.');
  await phone.press('Try again');
  await phone.expect('Our clinical team');
  await phone.expectNot('The team is on holiday.');
});

onBoth('all detections are there without the ages, which are asked for again where they are chosen', async system => {
  const phone = await openPhone(system);
  await phone.logIn();
  const { answers } = phone.backend.backend.control;
  answers.push({ operation: 'getMilestoneAgeBrackets', give: 'errors', messages: ['No ages today.'] });
  await phone.press(/^Smart Detection/, { role: 'tab' });
  await phone.press('All Detections');
  await phone.expect('Times Detected: 2');
  await phone.press('Age: All');
  await phone.expect('No ages today.');
  await phone.press('Try again');
  await phone.press('12-15 Months');
  await phone.expect('Age: 12-15 Months');
});
