/*
 * Renders a single notification row and checks that deleting works through a screen reader's
 * action while the row is closed, and that the delete button is exposed only once the row has been
 * slid open.
 */
import { expect, jest, test } from '@jest/globals';
import { act, fireEvent, render, screen } from '@testing-library/react-native';

import { NotificationItem } from '@/caregivers/notifications/NotificationItem';
import type { NotificationRow } from '@/caregivers/notifications/notificationRows';

const data: NotificationRow = {
  id: '1',
  kind: 13,
  title: 'Little Oaks',
  text: 'Hello',
  metadata: null,
  isSeen: false,
  createdAt: '',
  isPrev: false,
};

const iconsLoad = () => new Promise(resolve => setTimeout(resolve, 500));

test('a screen reader deletes a notification without sliding it aside', async () => {
  const onDelete = jest.fn();
  const press = { onSlide: jest.fn(), onPress: jest.fn(), onDelete };
  const { rerender } = render(<NotificationItem data={data} slide={0} {...press} />);
  // Waiting inside `act` applies the updates that loading icons cause before anything is looked
  // up.
  await act(iconsLoad);
  // Buttons hidden from screen readers don't count here, so `null` doesn't mean that none is
  // drawn.
  const visibleDelete = () => screen.queryByLabelText('Delete Little Oaks', { includeHiddenElements: false });
  expect(visibleDelete()).toBeNull();
  const row = screen.getByRole('button', { name: /^Little Oaks/ });
  expect(row.props.accessibilityActions).toEqual([{ name: 'delete', label: 'Delete Little Oaks' }]);
  fireEvent(row, 'accessibilityAction', { nativeEvent: { actionName: 'delete' } });
  expect(onDelete).toHaveBeenCalledTimes(1);

  rerender(<NotificationItem data={data} slide={-1} {...press} />);
  expect(visibleDelete()).not.toBeNull();
});
