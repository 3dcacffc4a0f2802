/*
 * Checks that words, photos and films survive what interrupts them: leaving, a restart, a failed
 * request, a closed record or a new day. Faults are queued through phone.control.uploads,
 * phone.plan or the connection before the press that starts the sending. The outcome is then
 * judged on both sides: the service's records must hold the expected confirmed files or texts,
 * while phone.unsent() and phone.kept() show what is left on the phone. phone.wait counts in
 * seconds, whereas planned delays are in milliseconds.
 */
import dayjs from 'dayjs';
import { expect } from 'vitest';

import { onBoth, openMilestone, openNewEntry, openPhone } from './journey';
import type { Phone } from './phone';

/* Photos and films that the service doesn't have yet when something comes in between. */

const alarm = 'Please check your latest photos and videos';

/**
 * Logs in and stops at an entry with words and one photo that hasn't been submitted. Waiting for
 * the remove button makes sure the photo is attached before a caller leaves or submits.
 */
async function writeWithPhoto(phone: Phone) {
  await phone.logIn();
  await openNewEntry(phone);
  await phone.type('Jot a note...', 'First steps');
  await phone.press('Add media');
  await phone.press('Camera Roll');
  await phone.expect('Remove photo 1');
}

/** The files of the newest entry that count. */
function arrived({ state }: Phone) {
  // The last item of the journal is taken as the newest entry, so call this after the entry has
  // been saved; before that an older one would be measured.
  const entry = state.journal.at(-1)!;
  // Uploads that were begun but not confirmed don't count, and a photo that was confirmed twice
  // would give 2.
  const files = state.uploads.filter(({ ownerId, isConfirmed }) => ownerId === entry.id && isConfirmed);
  return [entry.description, files.length];
}

onBoth('the photo of an unfinished entry outlives the app, wherever the system has moved its files', async system => {
  const phone = await openPhone(system);
  await writeWithPhoto(phone);
  await phone.leave();
  await phone.wait(1);
  // An iPhone's update moves them.
  expect(JSON.stringify(phone.kept().stored)).not.toContain('file:///');
  await phone.restart();
  await phone.wait(5);
  await phone.expectNot(alarm);
  await openNewEntry(phone);
  // The restored photo must still be removable. Another takes its place, so the entry arrives with
  // one file and not with two.
  await phone.press('Remove photo 1');
  await phone.expectNot('Remove photo 1');
  await phone.press('Add media');
  await phone.press('Camera Roll');
  await phone.press('Log Entry');
  await phone.wait(10);
  expect(arrived(phone)).toEqual(['First steps', 1]);
  // Once the entry is sent, one file still lies on the phone; the next start clears it away, as
  // the end of this test checks.
  expect(phone.kept().files).toHaveLength(1);
  await phone.restart();
  await phone.wait(5);
  expect(phone.kept().files).toEqual([]);
});

onBoth('a photo that the end of the app has cut off goes out at the next start, and is there once', async system => {
  const phone = await openPhone(system);
  await writeWithPhoto(phone);
  // The answer takes three seconds but the app is restarted after two, so the first try is cut
  // off.
  phone.control.uploads.push({ give: 'late', ms: 3000 });
  await phone.press('Log Entry');
  await phone.leave();
  await phone.wait(2);
  // The second time it is the confirmation whose answer never comes.
  phone.plan('multipleFileUploadSuccess', 'late', { ms: 3000 });
  await phone.restart();
  await phone.wait(5);
  await phone.restart();
  await phone.wait(15);
  await phone.expectNot(alarm);
  // The photo was tried again at both starts, and still one confirmed file may result.
  expect(arrived(phone)).toEqual(['First steps', 1]);
  expect(phone.kept().files).toEqual([]);
  expect(phone.unsent()).toEqual([]);
});

/** Each ends with an upload on its way, is found again as the parent would look for it, and is sent from there. */
const others: Record<string, { begin: (phone: Phone) => Promise<void>; finish: (phone: Phone) => Promise<void> }> = {
  'a film of a milestone': {
    begin: async phone => {
      await openMilestone(phone);
      await phone.press('Upload Video');
      await phone.press('Camera Roll');
    },
    finish: async phone => {
      await openMilestone(phone);
      await phone.press('Try again: Upload Video');
    },
  },
  'a film of an activity': {
    begin: async phone => {
      await phone.press('Activities', { role: 'tab' });
      await phone.press(/^Foam hats/);
      await phone.press('Upload Videos');
      await phone.press('Camera Roll');
      // Until here the film is only picked; this press sends it on its way.
      await phone.press('We did it');
    },
    finish: async phone => {
      await phone.press('Activities', { role: 'tab' });
      await phone.press(/^Foam hats/);
      await phone.press('Try again: video 1');
    },
  },
  'the photo of a child': {
    begin: async phone => {
      await phone.press('Profile of Ella');
      await phone.press('Change the photo');
      await phone.press('Remove photo');
      await phone.press(/Add .*photo/i);
      await phone.press('Take a Photo');
      await phone.press('Save Changes');
      await phone.wait(1);
      // Begin returns right after this save, while the photo is still on its way, which is the
      // state the caller needs.
      await phone.press('Save Changes');
    },
    finish: async phone => {
      await phone.press('Profile of Ella');
      // The photo has no button of its own for another try; saving the profile sends it again.
      await phone.press('Save Changes');
    },
  },
};

onBoth('what else the end of the app has cut off is told of once, and waits to be sent again', async system => {
  for (const [what, { begin, finish }] of Object.entries(others)) {
    // Each case gets a fresh phone, so uploads and alarms of the one before can't be counted here.
    const phone = await openPhone(system);
    await phone.logIn();
    // Five seconds of delay against a restart after two: the upload is surely unfinished when the
    // app ends.
    phone.control.uploads.push({ give: 'late', ms: 5000 });
    await begin(phone);
    await phone.leave();
    await phone.wait(2);
    await phone.restart();
    // Unlike the photo of an entry, which goes out by itself, these wait for the parent, and so
    // the parent is told.
    await phone.expect(alarm);
    await phone.press('OK');
    await phone.restart();
    await phone.wait(5);
    await phone.expectNot(alarm);
    await finish(phone);
    await phone.wait(10);
    // The latest upload comes from the second try, and its owner is the record whose confirmed
    // files are counted.
    const { ownerId } = phone.state.uploads.at(-1)!;
    const arrivedFiles = phone.state.uploads.filter(upload => upload.ownerId === ownerId && upload.isConfirmed);
    // The name of the case stands on both sides so that a failure tells which one it was.
    expect([what, arrivedFiles.length]).toEqual([what, 1]);
    expect(phone.unsent()).toEqual([]);
  }
});

onBoth('words that were left for three days are about today, unless the parent chose a day', async system => {
  const phone = await openPhone(system, { date: '2026-06-15T12:00' });
  // Leaves the editor, lets 259200 seconds pass and opens it again; finding the words proves that
  // they were kept.
  const threeDaysLater = async () => {
    await phone.press('Back');
    await phone.wait(3 * 24 * 3600);
    await phone.press('New entry');
    await phone.expect('First steps');
  };
  await phone.logIn();
  await openNewEntry(phone);
  await phone.type('Jot a note...', 'First steps');
  await threeDaysLater();
  // Read after the first three days, so it is the 18th for words written on the 15th: the date has
  // moved along.
  const today = dayjs(phone.backend.backend.now()).format('MMM DD, YYYY');
  await phone.press(`Date: ${today}`);
  // Confirming picks the phone's date setting, still the 15th. That makes it the parent's choice,
  // and it has to hold three days later, when the clock is at the 21st.
  await phone.confirmDate();
  await threeDaysLater();
  await phone.expect('Date: Jun 15, 2026');
});

onBoth('an editor that was open all night takes the first words for the new day', async system => {
  const phone = await openPhone(system);
  // A function and not a value, because the clock moves on by a day twice in this test.
  const today = () => `Date: ${dayjs(phone.backend.backend.now()).format('MMM DD, YYYY')}`;
  await phone.logIn();
  await openNewEntry(phone);
  await phone.leave();
  await phone.comeBack({ minutes: 24 * 60 });
  await phone.expect(today());
  await phone.type('Jot a note...', 'First steps');
  // Fixed before the second night: from here on the entry belongs to this day, while today() goes
  // on to the next.
  const dayOfWords = today();
  await phone.leave();
  await phone.comeBack({ minutes: 24 * 60 });
  await phone.expect(dayOfWords);
});

onBoth('words about a child whose record is closed meanwhile land in no other child’s journal', async system => {
  const phone = await openPhone(system);
  const { state, me } = phone;
  const [ella, noah] = ['Ella', 'Noah'].map(name => state.children.find(({ firstName }) => firstName === name)!);
  // Reads the journal anew at each call, so it shows the state after whatever step came before.
  const texts = (child: typeof ella) =>
    state.journal.filter(({ childId }) => childId === child.id).map(({ description }) => description);
  await phone.logIn();
  await openNewEntry(phone);
  await phone.type('Jot a note...', 'Ella sang');
  const ties = state.ties;
  // filter builds a new array and leaves the old one whole, which is what lets the record be
  // opened again further down.
  state.ties = ties.filter(({ userId, childId }) => userId !== me.id || childId !== ella.id);
  await phone.press('Log Entry');
  await phone.press('OK');
  await phone.expect('You no longer have access to Ella’s record.');
  await phone.press('OK');
  await phone.press('Log Entry');
  // The second try is given up here. The words must neither be sent for the other child nor turn
  // up in the next new entry.
  await phone.press('Cancel');
  await phone.press('Back');
  await phone.wait(5);
  expect(texts(noah)).not.toContain('Ella sang');
  await phone.press('New entry');
  await phone.expectNot('Ella sang');

  // Open again, it has what was written about her.
  state.ties = ties;
  await phone.restart();
  await openNewEntry(phone);
  await phone.press(/Choose a child/);
  await phone.press(/^Ella/);
  // The words are kept with the child they are about. Choosing her, leaving and opening the editor
  // again brings them back.
  await phone.press('Back');
  await phone.press('New entry');
  await phone.expect('Ella sang');
  await phone.press('Log Entry');
  await phone.wait(5);
  expect(texts(ella)).toContain('Ella sang');
});

onBoth(
  'a film that is sent from the smart detection counts once, also when its section is closed by then',
  async system => {
    const phone = await openPhone(system);
    const { uploads } = phone.control;
    const section = 'You might also Notice...';
    const addVideo = async () => {
      await phone.press('Add video');
      await phone.press('Camera Roll');
    };
    await phone.logIn();
    await phone.press(/^Smart Detection/, { role: 'tab' });
    await phone.press(section);
    await phone.press('Frequently', { place: 1 });
    // The queue is filled before the film is added, because picking it is what starts the upload.
    // The first try is refused, the second is answered a second late.
    uploads.push({ give: 'refuse' });
    await addVideo();
    await phone.press('OK');

    uploads.push({ give: 'late', ms: 1000 });
    await addVideo();
    // Closes the section while the film is on its way, so the answer arrives when its part of the
    // screen is gone.
    await phone.press(section);
    await phone.wait(10);
    await phone.press(section);
    await phone.expect('Notices when someone is hurt or sad');
    // With the film counted, the offer to add one is gone.
    await phone.expectNot('Add video');
    expect(phone.unsent()).toEqual([]);
  },
);

onBoth('a film that was only picked for the smart detection holds up no log-out', async system => {
  const phone = await openPhone(system);
  await phone.logIn();
  await phone.press(/^Smart Detection/, { role: 'tab' });
  await phone.press('Add more videos for Smart Detection');
  await phone.press('Add video');
  await phone.press('Camera Roll');
  await phone.expect('Remove video 1');
  // The film was picked but not sent. Closing drops it, so the log-out that follows leads straight
  // to the log-in page.
  await phone.press('Close');
  await phone.press('Settings');
  await phone.press(/^Log ?out/i);
  await phone.expect('Log In');
});

onBoth('a film that is taken for an activity while others are on their way is kept', async system => {
  const phone = await openPhone(system);
  await phone.logIn();
  await phone.press('Activities', { role: 'tab' });
  await phone.press(/^Kitchen band/, { place: -1 });
  const film = async () => {
    await phone.press('Upload Videos');
    await phone.press('Take a video');
  };
  // The slow connection keeps the first film on its way while the second is taken.
  phone.settings.connection = 'slow';
  await film();
  await film();
  await phone.press('OK');
  phone.settings.connection = 'good';
  await phone.wait(30);
  const { ownerId } = phone.state.uploads.at(-1)!;
  const count = () => phone.state.uploads.filter(upload => upload.ownerId === ownerId && upload.isConfirmed).length;
  // Taken before the second try, so the check needs no fixed total: the kept film must add exactly
  // one.
  const before = count();
  await phone.press(/^Try again: video/);
  await phone.wait(10);
  expect(count()).toBe(before + 1);
  expect(phone.unsent()).toEqual([]);
});

onBoth('the films of a “We did it” that failed go out with the rating', async system => {
  const phone = await openPhone(system);
  await phone.logIn();
  await phone.press('Activities', { role: 'tab' });
  await phone.press(/^Foam hats/);
  await phone.press('Upload Videos');
  await phone.press('Camera Roll');
  phone.plan('developmentalActivityDone', 'errors');
  await phone.press('We did it');
  await phone.press('OK');
  // Rating the activity sends what the failed press had left behind, the films included.
  await phone.press('Perfect');
  await phone.wait(10);
  await phone.expect('Done');
  await phone.expectNot('Not sent yet');
  expect(phone.unsent()).toEqual([]);
});
