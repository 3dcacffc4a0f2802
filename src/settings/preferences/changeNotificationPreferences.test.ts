/*
 * Checks that each kind of change alters its own field alone, and that a switch goes by what was
 * seen and not by what is stored. Whole records are compared, so a stray change fails as well.
 */
import { expect, test } from 'vitest';

import { changeNotificationPreferences, type PreferenceChange } from './changeNotificationPreferences';

/**
 * The empty list of days makes the ACTIVEDAYS case also cover filling it up to seven entries.
 */
const stored = {
  enableAllSmsNotifications: false,
  enableAllWebNotifications: true,
  journalWebNotifications: true,
  notificationTimeLocalHours: '20:30:00',
  userTimezone: 'Europe/Oslo',
  behaviourJournalNotificationDays: [] as boolean[],
};

test.each<[PreferenceChange, Partial<typeof stored>]>([
  [{ name: 'TIME', value: '07:15:00' }, { notificationTimeLocalHours: '07:15:00' }],
  [
    { name: 'ACTIVEDAYS', value: 2 },
    { behaviourJournalNotificationDays: [false, false, true, false, false, false, false] },
  ],
  [{ name: 'JOURNALINGNOTIFICATIONS' }, { journalWebNotifications: false }],
  [{ name: 'SMSNOTIFICATIONS' }, { enableAllSmsNotifications: true }],
  [{ name: 'CRITICALPUSHNOTIFCATIONS' }, { enableAllWebNotifications: false }],
])('%j changes nothing else', (change, changed) => {
  expect(changeNotificationPreferences(stored, change)).toEqual({ ...stored, ...changed });
});

test('a switch that looked off is on after a press, whatever the service had', () => {
  // Stored is on and seen is off, so the press gives on, and the result equals the stored record.
  const seen = { ...stored, journalWebNotifications: false };
  expect(changeNotificationPreferences(stored, { name: 'JOURNALINGNOTIFICATIONS' }, seen)).toEqual(stored);
});
