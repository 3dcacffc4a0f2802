import { useRef, useState } from 'react';

import { QMSTATICTEXTS } from '@/common/Constants';
import { createTurns } from '@/common/createTurns';
import { useOnFocus } from '@/common/useOnFocus';
import { showAlert } from '@/platform/alert';
import { timeZone } from '@/platform/system';
import { fetchFields, sendMutation } from '@/services/GraphqlClient';
import { rememberSession } from '@/services/keptRecords';
import { lost, ServiceError } from '@/services/outcome';
import { requestTexts } from '@/services/requestTexts';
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

export function useNotificationPreferences() {
  const [preferences, setPreferences] = useState<NotificationPreferences>(() => ({
    enableAllSmsNotifications: false,
    enableAllWebNotifications: false,
    journalWebNotifications: false,
    notificationTimeLocalHours: '',
    userTimezone: timeZone(),
    behaviourJournalNotificationDays: [],
  }));
  const [isRead, setRead] = useState(false);
  /** What the service has; nothing while that isn't known. */
  const stored = useRef<NotificationPreferences>(undefined);

  const setNotificationPreferencesValues = (record: apiQuery['response']['notificationPreferences']) => {
    if (!record) throw lost(requestTexts.unusable);
    stored.current = {
      enableAllSmsNotifications: record.enableAllSmsNotifications ?? false,
      enableAllWebNotifications: record.enableAllWebNotifications ?? false,
      journalWebNotifications: record.willReceiveWebNotifications ?? false,
      notificationTimeLocalHours: record.notificationTimeLocalHours ?? '',
      userTimezone: preferences.userTimezone,
      behaviourJournalNotificationDays: (record.behaviourJournalNotificationDays ?? []).map(Boolean),
    };
    setPreferences(stored.current);
    setRead(true);
    return stored.current;
  };

  const read = async () => {
    const { data, refused } = await fetchFields<apiQuery>(query);
    // What is missing would be stored as switched off.
    if (refused.notificationPreferences) throw new ServiceError(refused.notificationPreferences);
    return setNotificationPreferencesValues(data.notificationPreferences);
  };
  const readInTurn = () => void inTurn('preferences', async () => stored.current ?? read()).catch(() => undefined);

  const save = async (change: PreferenceChange) => {
    const wanted = changeNotificationPreferences(stored.current ?? (await read()), change, preferences);
    if (!wanted.behaviourJournalNotificationDays.includes(true)) showAlert(heading, body, [{ text: buttonText }]);
    const { data, failure } = await sendMutation<apiMutation>(notificationMutation, wanted);
    if (!failure) {
      setNotificationPreferencesValues(data.notificationPreferences?.notificationPreferences);
      return;
    }
    if (!failure.fromService) {
      // It may have arrived all the same.
      stored.current = undefined;
      setRead(false);
      readInTurn();
    }
    throw new Error(failure.message);
  };

  const saveNotificationSettings = async (change: PreferenceChange) => {
    const isSameParent = await rememberSession();
    await inTurn('preferences', async () => {
      if (await isSameParent()) await save(change);
    }).catch((error: Error) => showAlert('Error', error.message));
  };

  useOnFocus(readInTurn);

  return { preferences, isRead, saveNotificationSettings };
}
