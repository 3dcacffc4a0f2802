/*
 * Follows media through the app: picking, shrinking, stills, saving, sharing, opening and
 * uploading. The native modules of the phone are simulated, and a test changes the settings or
 * replaces a single method to bring about a refusal or a failure. Some tests press their way
 * through the screens, others load a platform module and await its promise through the phone. Many
 * end with a look at the phone's files, since copies made on the way must not stay behind.
 */
import { expect, test } from 'vitest';

import { onBoth, openMilestone, openNewEntry, openPhone } from './journey';
import type { Phone } from './phone';

/* Photos, videos and reports on their way into the app and out of it. */

async function addMedia(phone: Phone) {
  await phone.logIn();
  await openNewEntry(phone);
  await phone.press('Add media');
}

onBoth('a camera that may not be used stays closed, and the parent is led to the settings', async system => {
  // The permission is denied, and asking again is refused as well, so only the system's settings
  // can help.
  const phone = await openPhone(system, { camera: 'denied', allows: false });
  await addMedia(phone);
  await phone.press('Take a Photo');
  await phone.expectNot('Remove photo 1');
  await phone.press('Open Settings');
  await phone.expect('the system’s settings');
});

onBoth('a large photo is made smaller, and what isn’t told of a video is found out', async system => {
  // At most 1000 wide means a quarter of 4000, so the height becomes 3000 / 4 = 750. The picture
  // is written as a JPEG, and its name changes from IMG_1.heic to IMG_1.jpg.
  const photo = { name: 'IMG_1.heic', fileSize: 9e6, width: 4000, height: 3000 };
  // The picker gives neither name, type nor size here, so these have to be found from the file
  // itself; only the duration is passed on.
  const film = { name: 'film.mp4', fileName: null, mimeType: null, fileSize: null, duration: 4200 };
  const phone = await openPhone(system, { picks: [photo, film] });
  const path = 'src/platform/mediaPicker.ts';
  const { pickFromLibrary } = phone.load<typeof import('@/platform/mediaPicker')>(path);
  const [smaller, video] = await phone.answerOf(pickFromLibrary({ kind: 'any', multiple: true, maxWidth: 1000 }));
  expect(smaller).toMatchObject({ mime: 'image/jpeg', filename: 'IMG_1.jpg', width: 1000, height: 750 });
  expect(phone.textIn(smaller.path)).toContain('1000x750');
  expect(video).toMatchObject({ mime: 'video/mp4', duration: 4200, size: phone.textIn(video.path).length });
  // An upload tells the name that a file has on the phone.
  for (const { path: address, filename } of [smaller, video]) expect(address.split('/').at(-1)).toBe(filename);
  // Exactly the two results are left, so whatever was copied or written in between has been
  // removed.
  expect(phone.kept().files).toEqual([smaller.path, video.path]);
});

onBoth('a film that can’t be fetched from the cloud is told of, a closed library isn’t', async system => {
  const phone = await openPhone(system, { picks: [] });
  await addMedia(phone);
  await phone.press('Camera Roll');
  // An empty choice means that the parent closed the library, which is no failure and needs no
  // message.
  expect((await phone.look()).dialog).toBeUndefined();
  const refuse = () => Promise.reject(new Error('Failed to read picked video'));
  // From here on the picker rejects instead of returning an empty choice, and this time the parent
  // has to be told.
  phone.module('ExponentImagePicker').launchImageLibraryAsync = refuse;
  await phone.press('Add media');
  await phone.press('Camera Roll');
  await phone.expect('Nothing was added');
});

onBoth('the still of a video is taken at the wanted time', async system => {
  const phone = await openPhone(system);
  const path = 'src/platform/videoThumbnail.ts';
  const { thumbnailOf } = phone.load<typeof import('@/platform/videoThumbnail')>(path);
  const still = await phone.answerOf(thumbnailOf('http://localhost:4000/clips/crayon-scribbles.mp4', 100));
  expect(still).toContain('at 100 ms');
  expect(phone.kept().files).toContain(still);
});

test('android: a video is kept in the gallery, and the app has no copy left, whatever comes of it', async () => {
  // The first attempt fails for want of permission, the second because the gallery rejects the
  // video, and the third succeeds.
  const phone = await openPhone('android', { photoLibrary: 'denied', allows: false });
  await phone.logIn();
  const save = async (outcome: string) => {
    await phone.press('Save video');
    await phone.expect(outcome);
    // Looked at only once the outcome is on the screen, when the attempt is over; the copy has to
    // be gone after a failure too.
    expect(phone.kept().files).toEqual([]);
  };
  await save('Something went wrong');
  await phone.press('OK');
  phone.settings.photoLibrary = 'granted';
  const { Asset } = phone.module('ExpoMediaLibraryNext') as unknown as { Asset: { create: () => Promise<unknown> } };
  // Kept so that the real method can be put back for the last attempt.
  const { create } = Asset;
  Asset.create = () => Promise.reject(new Error('There is no room.'));
  await save('Something went wrong');
  await phone.press('OK');
  Asset.create = create;
  await save('Saved to your gallery');
});

test('ios: photos to keep are offered one after the other, also after one that failed', async () => {
  const phone = await openPhone('ios');
  const { saveToDevice } = phone.load<typeof import('@/platform/files')>('src/platform/files.ts');
  const sheets = phone.module('ExpoSharing');
  const { shareAsync } = sheets;
  // Puts the real method back on its first call, so just one sheet fails and the two after it
  // open.
  sheets.shareAsync = () => {
    sheets.shareAsync = shareAsync;
    return Promise.reject(new Error('There is no room.'));
  };
  const photo = {
    url: 'http://localhost:4000/bucket/clinical_team/priya-raman.png',
    name: 'Ella.png',
    mime: 'image/png',
  };
  // All three are asked for at once, and allSettled waits for each of them even though one is
  // rejected.
  const saved = Promise.allSettled([photo, photo, photo].map(saveToDevice));
  // Two presses are enough for three photos, since the failed one never shows a sheet. If its
  // failure held up the queue, these presses would find nothing.
  await phone.press('Send');
  await phone.press('Send');
  // Whichever has come first is offered first.
  const ends = (await phone.answerOf(saved)).map(({ status }) => status).sort();
  // Sorted, because it isn't fixed which of the photos comes first and so meets the failure.
  expect(ends).toEqual(['fulfilled', 'fulfilled', 'rejected']);
});

test('android: a report opens in another app, which may read it', async () => {
  const phone = await openPhone('android');
  await phone.logIn();
  await phone.press('Screenings', { role: 'tab' });
  await phone.press('12 Months: Discuss with pediatrician');
  await phone.press('Download Report');
  // Android doesn't let an app hand a file address to another one, so the report has to go out as
  // a content address.
  await phone.expect(/application\/pdf content:.*Report\.pdf/);
});

test('android: a report that comes slowly doesn’t open over what the parent has gone on to', async () => {
  const phone = await openPhone('android');
  await phone.logIn();
  await phone.press('Screenings', { role: 'tab' });
  await phone.press('12 Months: Discuss with pediatrician');
  await phone.expect('Download Report');
  // Slowed down only when the button is in sight, so that the delay falls on the report and not on
  // the page.
  phone.settings.connection = 'slow';
  await phone.press('Download Report');
  await phone.back();
  phone.settings.connection = 'good';
  // The connection is good again and there is time for the report to arrive; having gone back must
  // be what keeps it closed.
  await phone.wait(20);
  await phone.expectNot('application/pdf');
});

test('android: a film that comes slowly keeps nobody waiting, and is offered only to who still wants to share it', async () => {
  const phone = await openPhone('android');
  await phone.logIn();
  const share = async () => {
    await phone.press('Share video');
    await phone.wait(6);
  };
  phone.settings.connection = 'slow';
  await share();
  // Leaving the tab while the film is still on its way withdraws the wish to share it.
  await phone.press('Milestones', { role: 'tab' });
  await phone.wait(30);
  // Checked after a long wait, since a sheet that opens late would be missed by an earlier look.
  expect((await phone.look()).dialog).toBeUndefined();
  phone.settings.connection = 'good';
  await phone.press('Home', { role: 'tab' });
  await share();
  // Shows that the abandoned attempt doesn't stand in the way of a new one: this time the sheet is
  // there.
  await phone.press('Send');
});

test('ios: the library opens after one question, and who shares some photos is offered the stored videos', async () => {
  const phone = await openPhone('ios', { photoLibrary: 'denied' });
  const asked: string[] = [];
  const picker = phone.module('ExponentImagePicker');
  const { launchImageLibraryAsync } = picker;
  // Notes each opening and then passes it on, so the library itself works as usual.
  picker.launchImageLibraryAsync = (...given) => {
    asked.push('library');
    return launchImageLibraryAsync(...given);
  };
  picker.requestMediaLibraryPermissionsAsync = () => {
    // Noted only while access is denied. From then on it is limited, so further requests aren't
    // counted as a question to the parent.
    if (phone.settings.photoLibrary === 'denied') asked.push('question');
    phone.settings.photoLibrary = 'limited';
    return picker.getMediaLibraryPermissionsAsync();
  };
  await phone.logIn();
  await openMilestone(phone);
  await phone.press('Upload Video');
  await phone.press('Camera Roll');
  await phone.expect('Delete video 1');
  await phone.press('Upload Video');
  await phone.press('Choose from selected videos');
  await phone.expect('Delete video 2');
  // One question comes before the first opening; the second video is picked without another one.
  expect(asked).toEqual(['question', 'library', 'library']);
  await phone.press('Upload Video');
  await phone.press('Choose from memories videos');
  await phone.expect('Select Videos from Memories');
});

test('ios: who shares only some photos with the app can choose among the stored videos', async () => {
  const phone = await openPhone('ios', { photoLibrary: 'limited' });
  await phone.logIn();
  await openMilestone(phone);
  await phone.press('Upload Video');
  await phone.press('Choose from memories videos');
  await phone.expect('Select Videos from Memories');
  await phone.press('Select video');
  // Remembered before the choice, to show at the end that neither choosing nor deleting has
  // changed the stored videos.
  const before = phone.state.uploads.map(({ id }) => id);
  await phone.press('Confirm');
  await phone.expect('Delete video 1');
  const saving = phone.sent('addBehaviourResponse').at(-1);
  // A stored video is sent as the id of its upload. File data in the input would mean that it is
  // uploaded a second time.
  expect(saving?.variables).toMatchObject({ input: { uploadId: expect.stringMatching(/^UploadType-/) } });
  expect(saving?.variables).not.toHaveProperty('input.fileUploadData');
  await phone.press('Delete video 1');
  await phone.press('Yes');
  await phone.expectNot('Delete video 1');
  // It is still among the memories.
  expect(phone.state.uploads.map(({ id }) => id)).toEqual(before);
});

onBoth('a file that isn’t taken is no success, and leaves no copy', async system => {
  const phone = await openPhone(system);
  const { postForm } = phone.load<typeof import('@/platform/uploadForm')>('src/platform/uploadForm.ts');
  // Nobody has signed this form.
  const film = { uri: 'http://localhost:4000/clips/crayon-scribbles.mp4', name: 'film.mp4', type: 'video/mp4' };
  // A function, since the same upload is tried twice: first the service refuses it with 403, then
  // there is no connection.
  const send = () => phone.answerOf(postForm('http://localhost:4000/store', { key: 'k' }, film));
  await expect(send()).rejects.toThrow('403');
  phone.settings.connection = 'none';
  await expect(send()).rejects.toThrow('offline');
  // Looked at after both failures, so a copy left by either of them would show.
  expect(phone.kept().files).toEqual([]);
});
