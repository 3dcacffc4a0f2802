/*
 * Checks the same ways out of the app against mocked native modules, where the exact arguments of
 * a native call can be seen. A test sets what a native function answers, calls the platform
 * function or draws WebPage, and then compares the calls that were made. Answers set with a "Once"
 * method serve a single call, after which the usual mock answers again, so their order has to
 * follow the order of the calls. Where the systems differ, isIos chooses the expected result.
 */
import { expect, jest, test } from '@jest/globals';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { BackHandler, Linking, Platform, processColor } from 'react-native';

import { isInAppBrowserAvailable, openInAppBrowser } from '@/platform/browser';
import { openAppSettings } from '@/platform/permissions';
import { requestStoreReview } from '@/platform/review';
import { openShareSheet } from '@/platform/share';
import { closeApp } from '@/platform/system';
import { thumbnailOf } from '@/platform/videoThumbnail';
import { WebPage } from '@/platform/WebPage';
import { appBecomes, expo, reactNative, takeStills } from './native';

const isIos = Platform.OS === 'ios';
/**
 * Ten real milliseconds, in which pending promises can go on. It serves where there is nothing to
 * await, such as a call that must not happen.
 */
const soon = () => new Promise(resolve => setTimeout(resolve, 10));

test('a page over the app counts as open until the parent is back', async () => {
  const onClosed = jest.fn();
  const page = openInAppBrowser('https://example.com', { barColor: '#102030' }).then(onClosed);
  await soon();
  // On Android the promise stays open after the browser has been opened, and settles when the app
  // has gone to the background and become active again. On iOS it settles without these events.
  if (!isIos) {
    expect(onClosed).not.toHaveBeenCalled();
    appBecomes('background');
    appBecomes('active');
  }
  await page;
  // The colour has to arrive as the number that processColor makes of it, not as the string that
  // the caller gave.
  expect(expo.ExpoWebBrowser.openBrowserAsync).toHaveBeenCalledWith(
    'https://example.com',
    expect.objectContaining({ toolbarColor: processColor('#102030') }),
  );
});

test('a phone without such a browser says so, and none opens what is no page', async () => {
  expo.ExpoWebBrowser.getCustomTabsSupportingBrowsersAsync.mockResolvedValueOnce({ browserPackages: [] });
  expect(await isInAppBrowserAvailable()).toBe(isIos);
  await expect(openInAppBrowser('javascript:alert(1)')).rejects.toThrow('can’t be opened');
  // The address must be refused before the native call. This also needs a fresh count of calls,
  // since the test before has opened a page.
  expect(expo.ExpoWebBrowser.openBrowserAsync).not.toHaveBeenCalled();
});

const [page, other] = ['https://example.com/a', 'https://example.com/b'];

test.each([
  ['a text', { html: '<p>Hello</p>' }, 'about:blank', 'within'],
  ['a text', { html: '<p>Hello</p>' }, other, 'outside'],
  ['a text', { html: '<p>Hello</p>' }, 'file:///data/app/token', 'nowhere'],
  ['a page', { url: page }, other, 'within'],
  ['a page', { url: page }, 'mailto:a@example.com', 'outside'],
  ['a page', { url: page }, 'intent://b#Intent;end', 'nowhere'],
])('%s %j leads to %s: opens %s', async (_, props, address, place) => {
  render(<WebPage {...props} accessibilityLabel="Page" />);
  // The lockIdentifier tells the native side which question an answer belongs to, so the 5 has to
  // come back unchanged with the decision.
  fireEvent(screen.getByLabelText('Page'), 'shouldStartLoadWithRequest', {
    nativeEvent: { url: address, lockIdentifier: 5 },
  });
  await act(soon);
  expect(reactNative.RNCWebViewModule.shouldStartLoadWithLockIdentifier).toHaveBeenCalledWith(place === 'within', 5);
  // Comparing the whole list of calls also shows that nothing was opened twice, or opened although
  // the page loads it.
  expect(jest.mocked(Linking.openURL).mock.calls).toEqual(place === 'outside' ? [[address]] : []);
});

test('a link is shared with its text, and a closed sheet is no failure', async () => {
  const share = () => openShareSheet({ title: 'The app', message: 'Look!', url: page });
  if (!isIos) {
    expect(await share()).toBe('shared');
    // Android's content has no url here, so the link goes on a line of its own below the message:
    // 'Look!' becomes 'Look!', a line break and the address.
    const content = { title: 'The app', message: `Look!\n${page}` };
    expect(reactNative.ShareModule.share).toHaveBeenCalledWith(content, 'The app');
    reactNative.ShareModule.share.mockRejectedValueOnce(new Error('no activity'));
    // Ends the test on Android; what follows concerns the action sheet of iOS.
    return expect(share()).rejects.toThrow('no activity');
  }
  const { showShareActionSheetWithOptions: show } = reactNative.ActionSheetManager;
  type Answer = (...told: unknown[]) => void;
  // The iOS sheet reports through callbacks. True in the answer means 'shared', false means
  // 'dismissed', and only the separate failure callback may make the promise reject.
  show.mockImplementationOnce((_options, _fail, answer) => (answer as Answer)(true, 'mail'));
  expect(await share()).toBe('shared');
  expect(show.mock.lastCall![0]).toMatchObject({ message: 'Look!', url: page, subject: 'The app' });
  show.mockImplementationOnce((_options, _fail, answer) => (answer as Answer)(false, null));
  expect(await share()).toBe('dismissed');
  show.mockImplementationOnce((_options, fail) => (fail as Answer)(new Error('no sheet')));
  return expect(share()).rejects.toThrow('no sheet');
});

test('the store’s question is asked only where there is one', async () => {
  const { isAvailableAsync, requestReview } = expo.ExpoStoreReview;
  isAvailableAsync.mockResolvedValueOnce(false);
  await requestStoreReview();
  expect(requestReview).not.toHaveBeenCalled();
  // The false above was good for one call, so this request meets the usual answer and must ask
  // exactly once.
  await requestStoreReview();
  expect(requestReview).toHaveBeenCalledTimes(1);
});

test('a video’s picture is taken at the wanted time, once the phone has the video', async () => {
  const still = { release: jest.fn() };
  // The first attempt yields no picture, so the thumbnail can only come from a second one. The
  // wanted time is given in milliseconds and passed on in seconds: 100 becomes 0.1.
  takeStills.mockResolvedValueOnce([]).mockResolvedValueOnce([still]);
  expect(await thumbnailOf('https://example.com/a.mp4', 100)).toBe('file:///mock/cache/smaller.jpg');
  expect(takeStills).toHaveBeenLastCalledWith([0.1], expect.anything());
  expect(expo.ExpoImageManipulator.manipulate).toHaveBeenCalledWith(still);
});

test('settings that can’t be opened and a restart that fails stay without a consequence', async () => {
  jest.mocked(Linking.openSettings).mockRejectedValueOnce(new Error('no settings'));
  // Awaited without a catch, so a rejection that got through would fail the test.
  await openAppSettings();
  // Replaced so that the call is only counted. Android is expected to leave through exitApp once,
  // iOS not at all.
  const exit = jest.spyOn(BackHandler, 'exitApp').mockImplementation(() => undefined);
  closeApp();
  await soon();
  expect(exit).toHaveBeenCalledTimes(isIos ? 0 : 1);
});
