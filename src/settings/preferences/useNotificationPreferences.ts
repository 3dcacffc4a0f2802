/*
 * Reads the notification preferences when the screen gets focus and saves single changes to them.
 * Reads and saves share one queue, so a save builds on the outcome of the one before. A ref holds
 * what the service is known to have and state holds what is shown; keep sets both. A failed read
 * ends up in failure, a failed save in an alert.
 */
import { useRef, useState } from 'react';

import { QMSTATICTEXTS } from '@/common/Constants';
import { createTurns } from '@/common/createTurns';
import { useOnFocus } from '@/common/useOnFocus';
import { showAlert } from '@/platform/alert';
import { timeZone } from '@/platform/system';
import { fetchFields, sendMutation } from '@/services/GraphqlClient';
import { type Failure, failureOf, ServiceError } from '@/services/outcome';
import notificationMutation, { type apiMutation } from '@/settings/operations/__generated__/apiMutation.graphql';
import query, { type apiQuery } from '@/settings/operations/__generated__/apiQuery.graphql';
import {
  changeNotificationPreferences,
  type NotificationPreferences,
  type PreferenceChange,
} from '@/settings/preferences/changeNotificationPreferences';

/** The service only takes the whole record, so each save waits for the one before, also for one of an earlier visit. */
const inTurn = createTurns();

const { heading, body, buttonText } = QMSTATICTEXTS.settingsPageAlerts.selectDay;

/** Who has no record yet has switched nothing on. */
const preferencesOf = (record: apiQuery['response']['notificationPreferences']): NotificationPreferences => ({
  enableAllSmsNotifications: record?.enableAllSmsNotifications ?? false,
  enableAllWebNotifications: record?.enableAllWebNotifications ?? false,
  journalWebNotifications: record?.willReceiveWebNotifications ?? false,
  notificationTimeLocalHours: record?.notificationTimeLocalHours ?? '',
  userTimezone: timeZone(),
  behaviourJournalNotificationDays: (record?.behaviourJournalNotificationDays ?? []).map(Boolean),
});

export function useNotificationPreferences() {
  // Until the first read everything looks switched off, just as for somebody without a record;
  // isRead tells the two apart.
  const [preferences, setPreferences] = useState(() => preferencesOf(null));
  const [isRead, setRead] = useState(false);
  /** Why they couldn't be read */
  const [failure, setFailure] = useState<Failure>();
  /** What the service has; nothing while that isn't known. */
  const stored = useRef<NotificationPreferences>(undefined);

  // The ref changes at once, the state with the next render. A save waiting in the queue therefore
  // finds the newest record, even if it was started from an older render.
  const keep = (next: NotificationPreferences) => {
    stored.current = next;
    setPreferences(next);
    setRead(true);
    setFailure(undefined);
    return next;
  };

  const read = async () => {
    const { data, refused } = await fetchFields<apiQuery>(query);
    // What is missing would be stored as switched off.
    if (refused.notificationPreferences) throw new ServiceError(refused.notificationPreferences);
    return keep(preferencesOf(data.notificationPreferences));
  };
  // A record that is already known is reused, so coming back to the screen sends no new request.
  // To force a read, the ref has to be emptied first.
  const readInTurn = () =>
    void inTurn('preferences', async () => stored.current ?? read()).catch((error: unknown) =>
      setFailure(failureOf(error)),
    );

  // preferences is what was rendered when the press was made, and stays so while the save waits
  // its turn; the ref may be newer by then. Without a known record it reads first, and a failed
  // read ends the save before anything is sent.
  const save = async (change: PreferenceChange) => {
    const wanted = changeNotificationPreferences(stored.current ?? (await read()), change, preferences);
    // The alert doesn't hold up the save: a record without a chosen day is sent all the same.
    if (!wanted.behaviourJournalNotificationDays.includes(true)) showAlert(heading, body, [{ text: buttonText }]);
    const { data, failure } = await sendMutation<apiMutation>(notificationMutation, wanted);
    if (!failure) {
      // The service's own record wins over what was sent; if the answer has none, what was sent
      // counts as stored.
      const record = data.notificationPreferences?.notificationPreferences;
      keep(record ? preferencesOf(record) : wanted);
      return;
    }
    if (!failure.fromService) {
      // It may have arrived all the same.
      stored.current = undefined;
      // The read is queued behind this save, so awaiting it here would wait forever. It comes
      // after emptying the ref, or it would just find the old record again.
      setRead(false);
      readInTurn();
    }
    throw new ServiceError(failure);
  };

  // Resolves also after a failed save, once the alert has been asked for, so callers can tidy up
  // after it without a catch.
  const saveNotificationSettings = (change: PreferenceChange): Promise<void> =>
    inTurn('preferences', () => save(change)).catch((error: unknown) => showAlert('Error', failureOf(error).message));

  useOnFocus(readInTurn);

  return { preferences, isRead, failure, reload: readInTurn, saveNotificationSettings };
}
