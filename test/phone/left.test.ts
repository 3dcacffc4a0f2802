/*
 * Checks which files and stored values outlive a start, a log-out, a change of parent and a
 * finished upload. Two lists of files carry most of it: those of the family have to go when their
 * time has come, those of the libraries have to stay. Some tests walk through the screens, others
 * load a module of the app into the phone and call it directly. What is left is then read from the
 * phone itself.
 */
import { expect } from 'vitest';

import { onBoth, openPhone } from './journey';
import type { Phone } from './phone';

/* What the app leaves on the phone, and for whom. */

const ofLibraries = ['file:///documents/storage.sqlite', 'file:///cache/library.db'];
/**
 * These share the cache and documents folders with the files of the libraries, so cleaning can't
 * go by the top folder alone. The last one also has an encoded space and an ending in capitals.
 */
const ofFamily = [
  'file:///cache/ImagePicker/a.jpg',
  'file:///cache/ImageManipulator/b.jpg',
  'file:///cache/uploads/c',
  'file:///cache/0.4711.mp4',
  'file:///documents/picked/1/film.mp4',
  'file:///documents/Ella%20report.PDF',
];
/**
 * A phone as an earlier run might leave it: no session and no stored values, only the given files
 * with one byte each.
 */
const holding = (files: string[]) => ({
  kept: { stored: [], keychain: [], files: files.map((uri): [string, Uint8Array] => [uri, Buffer.from('x')]) },
});

onBoth('the start removes what the last run has left, and saves what the camera gave late', async system => {
  const names = ['0b7c1c3e-1c3e-4c3e-8c3e-1c3e0b7c1c3e.jpeg', 'IMG_1.jpg'];
  const assets = names.map(fileName => ({ fileName, uri: `file:///cache/ImagePicker/new-${fileName}` }));
  const saved: unknown[] = [];
  // Handed over with the opening of the phone, so that the replaced modules are in place before
  // the app starts and asks for a pending result.
  const prepare = (phone: Phone) => {
    phone.module('ExponentImagePicker').getPendingResultAsync = async () => ({ canceled: false, assets });
    const gallery = phone.module('ExpoMediaLibraryNext') as unknown as { Asset: { create: unknown } };
    gallery.Asset.create = async (uri: string) => saved.push(uri);
  };
  const files = [...ofFamily, ...ofLibraries, ...assets.map(({ uri }) => uri)];
  const phone = await openPhone(system, { ...holding(files), prepare });
  await phone.logIn();
  await phone.expect('Your photo or video is in the gallery');
  // Only the first asset, whose name is a long identifier, is saved to the gallery. IMG_1.jpg
  // isn't saved again, yet the copies of both are gone afterwards.
  expect(saved).toEqual([assets[0].uri]);
  expect(phone.kept().files).toEqual(ofLibraries);
});

onBoth('a report that is still on its way at the log-out never arrives', async system => {
  const phone = await openPhone(system);
  const { passingFolder, downloadFile } = phone.load<typeof import('@/platform/files')>('src/platform/files.ts');
  const { forgetFiles } = phone.load<typeof import('@/platform/forgetFiles')>('src/platform/forgetFiles.ts');
  const report = 'http://localhost:4000/clips/crayon-scribbles.mp4';
  const fetching = downloadFile(report, `${passingFolder()}/Report.pdf`);
  // Not awaited, so that the forgetting overtakes the download that is still under way. The
  // download then has to fail instead of leaving a report behind.
  void forgetFiles();
  await expect(phone.answerOf(fetching)).rejects.toThrow('logged out');
  expect(phone.kept().files).toEqual([]);
});

onBoth('what an ended session has left waits for the same parent, and is gone for the next', async system => {
  const phone = await openPhone(system);
  const { claimUnsent } = phone.load<typeof import('@/services/unsent')>('src/services/unsent.ts');
  const { File } = phone.load<typeof import('expo-file-system')>('node_modules/expo-file-system/src/index.ts');
  // The first claim makes Maya the owner while there are no files yet. Her second claim must keep
  // them all, and the claim of Jonas removes those of the family.
  await phone.answerOf(claimUnsent('maya'));
  for (const file of [...ofFamily, ...ofLibraries]) new File(file).write('x');
  await phone.answerOf(claimUnsent('maya'));
  expect(phone.kept().files).toEqual([...ofFamily, ...ofLibraries]);
  await phone.answerOf(claimUnsent('jonas'));
  expect(phone.kept().files).toEqual(ofLibraries);
});

onBoth('after a log-out that the end of the app cut short, the next parent meets no strange child', async system => {
  const phone = await openPhone(system);
  await phone.logIn();
  // The keychain is empty but the stored values are still there, as when a log-out is stopped
  // halfway. The late answer about the children leaves time for a stale child to show.
  await phone.restart({ kept: { ...phone.remember(), keychain: [] }, lateAnswer: 'APIsDashboardChildrenQuery' });
  const [, father] = phone.backend.accounts;
  const { id } = phone.state.users.find(({ email }) => email === father.email)!;
  const isHis = (childId: string) => phone.state.children.some(one => one.id === childId && one.firstName === 'Noah');
  // Ties of other users stay, and the father keeps only the one to Noah. If Ella appears, she can
  // only come from what the last parent left.
  phone.state.ties = phone.state.ties.filter(({ userId, childId }) => userId !== id || isHis(childId));
  await phone.logIn(father);
  await phone.expect('Explore more');
  await phone.expectNot('Ella');
  // Gives the late answer time to arrive before the child's name is looked for.
  await phone.wait(30);
  await phone.expect('Profile of Noah');
});

onBoth('a sent film leaves the phone, and never anything that isn’t the app’s own copy', async system => {
  const phone = await openPhone(system);
  const { forgetPickedFile } = phone.load<typeof import('@/platform/forgetFiles')>('src/platform/forgetFiles.ts');
  const { File } = phone.load<typeof import('expo-file-system')>('node_modules/expo-file-system/src/index.ts');
  const [sent, other] = ['file:///documents/picked/1/film.mp4', 'file:///documents/film.mp4'];
  for (const file of [sent, other]) new File(file).write('x');
  // Only the address within the picked folder may lead to a deletion. The others, such as a
  // gallery item or a web address, must pass without an error and without effect.
  for (const file of [sent, other, 'content://media/1', 'https://example.com/a.mp4', '']) forgetPickedFile(file);
  expect(phone.kept().files).toEqual([other]);
});

onBoth('who comes back to the smart detection sees what was found meanwhile', async system => {
  const phone = await openPhone(system);
  await phone.logIn();
  await phone.press(/^Smart Detection/, { role: 'tab' });
  await phone.expect('5 of 6 Videos Processed');
  await phone.press('Add more videos for Smart Detection');
  await phone.press('Add video');
  await phone.press('Camera Roll');
  await phone.press('Submit for Smart Detection');
  await phone.expect('5 of 7 Videos Processed');
  await phone.leave();
  // The added video raised the total to 7; the sixth is finished only while the app is away, so
  // the return has to ask again.
  await phone.comeBack({ minutes: 60 });
  await phone.expect('6 of 7 Videos Processed');
});
