import { expect, jest, test } from '@jest/globals';
import { act, fireEvent, render, screen, userEvent, waitFor } from '@testing-library/react-native';
import { Platform } from 'react-native';

import { showAlert } from '@/platform/alert';
import { DatePicker } from '@/platform/DatePicker';
import { DialogHost } from '@/platform/DialogHost';
import { type OptionSheet, showOptionSheet } from '@/platform/optionSheet';
import { TimePicker } from '@/platform/TimePicker';
import { lastAlert, reactNative } from './native';

const isIos = Platform.OS === 'ios';

test('each button of an alert gives its own answer', () => {
  const answers: string[] = [];
  const buttons = ['Later', 'No', 'Yes'].map(text => ({ text, onPress: () => answers.push(text) }));
  showAlert('Rate us?', 'It takes a minute.', buttons);
  expect(lastAlert()).toMatchObject({ title: 'Rate us?', message: 'It takes a minute.' });
  for (const { text } of buttons) lastAlert().press(text);
  expect(answers).toEqual(['Later', 'No', 'Yes']);
});

const options = ['Take', 'Delete', 'Cancel'];
/**
 * Both indices point into `options`: 2 is “Cancel” and 1 is “Delete”. Reordering the options means
 * changing them too.
 */
const sheet: OptionSheet = { title: 'Photo', options, cancelIndex: 2, destructiveIndex: 1 };

if (isIos) {
  test('an option sheet is the system’s own', () => {
    const onChoose = jest.fn();
    showOptionSheet(sheet, onChoose);
    // The last call holds the settings and the callback. Calling that callback with 1 plays the
    // system's part when “Delete” is chosen.
    const [settings, answer] = reactNative.ActionSheetManager.showActionSheetWithOptions.mock.lastCall as [
      object,
      (index: number) => void,
    ];
    // The system takes a list of destructive buttons, so the single `destructiveIndex` 1 has to
    // arrive as `[1]`.
    const special = { cancelButtonIndex: 2, destructiveButtonIndices: [1] };
    expect(settings).toMatchObject({ title: 'Photo', options, ...special });
    answer(1);
    expect(onChoose).toHaveBeenCalledWith(1);
  });
} else {
  test('option sheets come one after the other, and the back button is “Cancel”', () => {
    const first = jest.fn();
    const second = jest.fn();
    render(<DialogHost />);
    // Both sheets are asked for in one go, so the second has to wait its turn and not replace the
    // first.
    act(() => {
      showOptionSheet(sheet, first);
      showOptionSheet({ ...sheet, title: 'Video' }, second);
    });
    expect(screen.queryByText('Video')).toBeNull();
    fireEvent.press(screen.getByText('Delete'));
    expect(first.mock.calls).toEqual([[1]]);

    screen.getByText('Video');
    // React Native sends `requestClose` to a modal when Android's back button is pressed. It has
    // to answer with the sheet's `cancelIndex`, here 2, so that the caller isn't left without an
    // answer.
    fireEvent(screen.getByText('Video'), 'requestClose');
    expect(second.mock.calls).toEqual([[2]]);
    expect(screen.queryByText('Cancel')).toBeNull();
  });
}

/**
 * Both callbacks write into the one list that is returned, so it shows their order too: the day
 * has to come before “closed”. The list goes on filling after the return.
 */
function openDatePicker() {
  const calls: string[] = [];
  render(
    <DatePicker
      open
      value="2024-02-29"
      minimum="2021-01-01"
      maximum="2026-06-15"
      accessibilityLabel="Birthday"
      onChange={day => calls.push(day)}
      onClose={() => calls.push('closed')}
    />,
  );
  return calls;
}

/**
 * Takes the month from 1, while `Date` counts from 0: `noonOf(2024, 3, 1)` is noon on 1 March,
 * local time. Noon lies well away from midnight, where a small shift of the clock would change the
 * day.
 */
const noonOf = (year: number, month: number, day: number) => new Date(year, month - 1, day, 12).getTime();

if (isIos) {
  test('a day counts once it is confirmed', async () => {
    const user = userEvent.setup();
    const calls = openDatePicker();
    const calendar = screen.UNSAFE_getByProps({ displayIOS: 'inline' });
    expect(calendar.props).toMatchObject({ minimumDate: noonOf(2021, 1, 1), maximumDate: noonOf(2026, 6, 15) });
    fireEvent(calendar, 'change', { nativeEvent: { timestamp: noonOf(2024, 3, 1) } });
    // Turning the calendar from 29 February to 1 March reports nothing yet. The day is held until
    // “Confirm”.
    expect(calls).toEqual([]);
    await user.press(screen.getByRole('button', { name: 'Confirm' }));
    expect(calls).toEqual(['2024-03-01', 'closed']);
  });
} else {
  test.each([
    ['a chosen day', { action: 'dateSetAction', timestamp: noonOf(2024, 3, 1) }, ['2024-03-01', 'closed']],
    ['a dismissal', { action: 'dismissedAction' }, ['closed']],
    ['a calendar that can’t open', new Error('not attached to an Activity'), ['closed']],
  ])('%s closes the date picker', async (_, answer, expected) => {
    const { open, dismiss } = reactNative.RNCDatePicker;
    if (answer instanceof Error) open.mockRejectedValueOnce(answer);
    else open.mockResolvedValueOnce(answer);
    // Dismissing fails in every case, so unmounting the picker also has to cope with a rejected
    // promise.
    dismiss.mockRejectedValueOnce(new Error('not attached to an Activity'));
    const calls = openDatePicker();
    await waitFor(() => expect(calls).toEqual(expected));
    screen.unmount();
    expect(dismiss).toHaveBeenCalled();
    // The native side gets milliseconds, not the “2024-02-29” form of the props, and the bounds
    // are at noon like the value.
    const { value, minimumDate, maximumDate } = open.mock.lastCall![0] as Record<string, number>;
    expect([value, minimumDate, maximumDate]).toEqual([noonOf(2024, 2, 29), noonOf(2021, 1, 1), noonOf(2026, 6, 15)]);
  });
}

test('a time of day is chosen by the quarter, on this phone’s clock', async () => {
  const onChange = jest.fn();
  // Month 3 is April. The day merely carries the time: 20:30 is expected on this same date, and of
  // the answer only “07:15:00” may come back.
  const timestamp = new Date(2011, 3, 12, 7, 15).getTime();
  const { open } = reactNative.RNCTimePicker;
  open.mockResolvedValueOnce({ action: 'timeSetAction', timestamp });
  const close = jest.fn();
  render(<TimePicker open value="20:30:00" onChange={onChange} onClose={close} accessibilityLabel="Time" />);
  const shown = { value: new Date(2011, 3, 12, 20, 30).getTime(), minuteInterval: 15 };
  // On iOS the choice comes from the wheels and counts after “Confirm”, on Android from the
  // promise prepared above. Either way there must be one change and one close.
  if (isIos) {
    const wheels = screen.UNSAFE_getByProps({ displayIOS: 'spinner' });
    expect(wheels.props).toMatchObject({ date: shown.value, minuteInterval: 15 });
    fireEvent(wheels, 'change', { nativeEvent: { timestamp } });
    await userEvent.setup().press(screen.getByRole('button', { name: 'Confirm' }));
  }
  await waitFor(() => expect(onChange.mock.calls).toEqual([['07:15:00']]));
  expect(close).toHaveBeenCalledTimes(1);
  if (!isIos) expect(open.mock.lastCall![0]).toMatchObject({ ...shown, display: 'spinner' });
});
