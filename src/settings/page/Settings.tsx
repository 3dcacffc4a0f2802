/*
 * Shows the settings page: the profile, reminder and notification switches, support, sharing,
 * log-out and account deletion. The switches read and save through `useNotificationPreferences`,
 * and other rows lead to further screens of the stack. Logging out and a finished deletion both
 * set the first screen in the store and then call the route's `authHandler`. Deletion first needs
 * a yes to a question, then goes through the sheet at the end of the page, which reports back when
 * the account is gone.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { DELETE_ACCOUNT_MESSAGE, QMSTATICTEXTS, SHAREBODY } from '@/common/Constants';
import { navigateToHome } from '@/common/NavigationShortcuts';
import type { ScreenProps, SettingsRoutes } from '@/common/routes';
import { useOnFocus } from '@/common/useOnFocus';
import { Touchable } from '@/components/button/Touchable';
import { LoadFailed } from '@/components/loading/LoadFailed';
import { useWayBack } from '@/components/navigation/useWayBack';
import { DefaultText } from '@/components/text/DefaultText';
import { showAlert } from '@/platform/alert';
import { askYesNo } from '@/platform/askYesNo';
import { nameScreen } from '@/platform/sessionRecording';
import { openShareSheet } from '@/platform/share';
import { analyticsClient } from '@/services/analyticsClient';
import { mayLogOut } from '@/services/unsent';
import { AccountDeletion } from '@/settings/deletion/AccountDeletion';
import { SettingsLabel } from '@/settings/page/SettingsLabel';
import { SettingsOption } from '@/settings/page/SettingsOption';
import { useVersionText } from '@/settings/page/useVersionText';
import { JournalingPushNotification } from '@/settings/preferences/JournalingPushNotification';
import { useNotificationPreferences } from '@/settings/preferences/useNotificationPreferences';
import { SettingsConst } from '@/settings/SettingsConst';
import { useStoreActions } from '@/store/hooks';
import { usePress } from '@/store/usePress';
import { Colors } from '@/theme/Colors';
import { FONT_TYPE } from '@/theme/Fonts';
import { FONT_SIZE } from '@/theme/StyleMetrics';

const { journalingNotification, criticalNotification } = QMSTATICTEXTS.settingsPageAlerts;

type Props = ScreenProps<SettingsRoutes, 'Settings'>;

export function Settings({ navigation, route }: Props) {
  // The hook renders again when the window changes, so the minimum height below follows a rotation
  // or a resize.
  const { height } = useWindowDimensions();
  const { bottom } = useSafeAreaInsets();
  const { setInitialRoute, setIsAccountDeleted, setStatusBarStyle } = useStoreActions(actions => actions);
  // `preferences` is used below without a null check, even before anything has been read, so the
  // hook must always return an object. Until `isRead` is true the three switches are marked as
  // unknown rather than shown as a real on or off. A switch saves by name alone and sends no new
  // value, so the hook has to work that out from the name.
  const { preferences, isRead, failure, reload, saveNotificationSettings } = useNotificationPreferences();
  const version = useVersionText();
  // True while the deletion sheet is open, not while a deletion is running.
  const [isDeleting, setDeleting] = useState(false);
  useWayBack(() => navigateToHome(navigation));

  // Tied to focus rather than to mounting, since this screen stays mounted below the ones it opens
  // and needs its status bar and name again on the way back.
  useOnFocus(() => {
    setStatusBarStyle(false);
    nameScreen('Settings');
  });

  // Tracking comes first, so a tap counts even if sharing fails. The catch turns such a failure
  // into an alert instead of letting it reach `usePress`.
  const { press: onShare } = usePress(async () => {
    analyticsClient.track('Tell a friend', { type: 'Click' });
    const { title, message, STORE_LINK: url } = SHAREBODY;
    await openShareSheet({ title, message, url }).catch((error: Error) => showAlert(error.message));
  });

  // A refusal from `mayLogOut` ends the press before anything has changed. Otherwise the first
  // screen is set before the handler runs, so that it is in place when the log-out begins.
  const { press: logOut } = usePress(async () => {
    if (!(await mayLogOut())) return;
    setInitialRoute('Home');
    route.params?.authHandler?.();
  });

  // Deletes nothing yet. The answer itself becomes the state: 'Yes' opens the sheet, 'Cancel'
  // leaves it closed.
  const onDeleteAccount = async () => {
    analyticsClient.track('Settings: Delete account', { type: 'Click' });
    const title = 'Confirm Account Deletion';
    setDeleting(await askYesNo({ title, message: DELETE_ACCOUNT_MESSAGE, yes: 'Yes', no: 'Cancel' }));
  };
  // Called by the sheet once the account is gone, which is why `mayLogOut` isn't asked here: a
  // refusal could no longer keep the account. The handler has to come last, after the store is
  // ready for the first screen.
  const onFinishDeleteAccount = () => {
    setDeleting(false);
    setInitialRoute('Home');
    // Before the log-out, which clears it again: the first screen reads it as it opens.
    setIsAccountDeleted(true);
    route.params?.authHandler?.();
  };

  // The sections take at least the window height less 180, so in a window of 844 they fill 664 and
  // push the log-out down even when there is little to show. Two switches share the label 'Push
  // Notifications', and `topic` carries the heading that tells them apart. The journaling times
  // appear only while their switch is on, and save through the same function as the switches. The
  // sheet is always rendered and opens by `open` alone.
  return (
    <ScrollView style={styles.screen} contentContainerStyle={{ paddingBottom: 24 + bottom }}>
      <View style={[styles.sections, { minHeight: height - 180 }]}>
        <SettingsOption label={SettingsConst.PROFILE} onPress={() => navigation.navigate('Profile')} />

        {failure && <LoadFailed what="your notification settings" failure={failure} onRetry={reload} />}
        <View>
          <SettingsLabel label={SettingsConst.MILESTONES_REMINDER} alertObject={journalingNotification} />
          <SettingsOption
            label={SettingsConst.PUSH_NOTIFICATION}
            showSwitch
            topic={SettingsConst.MILESTONES_REMINDER}
            switchValue={preferences.journalWebNotifications}
            onValueChange={() => saveNotificationSettings({ name: 'JOURNALINGNOTIFICATIONS' })}
            isUnknown={!isRead}
          />
          {preferences.journalWebNotifications && (
            <JournalingPushNotification
              journalingTime={preferences.notificationTimeLocalHours}
              activeDays={preferences.behaviourJournalNotificationDays}
              onChange={saveNotificationSettings}
            />
          )}
        </View>

        <View>
          <SettingsLabel label={SettingsConst.CRITICAL_NOTIFICATIONS} alertObject={criticalNotification} />
          <SettingsOption
            label={SettingsConst.SMS_TEXT}
            showSwitch
            switchValue={preferences.enableAllSmsNotifications}
            onValueChange={() => saveNotificationSettings({ name: 'SMSNOTIFICATIONS' })}
            isUnknown={!isRead}
          />
          <SettingsOption
            label={SettingsConst.PUSH_NOTIFICATION}
            showSwitch
            topic={SettingsConst.CRITICAL_NOTIFICATIONS}
            switchValue={preferences.enableAllWebNotifications}
            onValueChange={() => saveNotificationSettings({ name: 'CRITICALPUSHNOTIFCATIONS' })}
            isUnknown={!isRead}
          />
        </View>

        <View>
          <SettingsOption label={SettingsConst.FAQS} onPress={() => navigation.navigate('FAQs')} />
          <SettingsOption
            label={SettingsConst.REQUEST_A_FEATURE}
            onPress={() => navigation.navigate('RequestAFeature')}
          />
          <SettingsOption
            label={SettingsConst.REPORT_A_PROBLEM}
            onPress={() => navigation.navigate('ReportAProblem')}
          />
          <SettingsOption label={SettingsConst.TELL_A_FRIEND} onPress={onShare} />
        </View>
      </View>

      <Touchable onPress={logOut} style={styles.logOut}>
        <DefaultText size={FONT_SIZE.LARGE}>{SettingsConst.LOGOUT}</DefaultText>
      </Touchable>
      <DefaultText type={FONT_TYPE.REGULAR} size={FONT_SIZE.SMALL} color={Colors.textSecondary} style={styles.version}>
        {version}
      </DefaultText>
      <Touchable onPress={onDeleteAccount} style={styles.deleteAccount}>
        <DefaultText type={FONT_TYPE.REGULAR} size={FONT_SIZE.SMALL} color={Colors.textSecondary}>
          {SettingsConst.DELETE_ACCOUNT}
        </DefaultText>
      </Touchable>

      <AccountDeletion
        open={isDeleting}
        onClose={() => setDeleting(false)}
        onFinishDeleteAccount={onFinishDeleteAccount}
      />
    </ScrollView>
  );
}

/**
 * The log-out sets its own side margin because it lies outside `sections` and so gets none of that
 * padding; 16 in both places keeps their edges in line.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Colors.white },
  sections: { gap: 30, padding: 16 },
  logOut: {
    minHeight: 52,
    alignItems: 'center',
    justifyContent: 'center',
    marginHorizontal: 16,
    borderBottomWidth: 1,
    borderBottomColor: Colors.borderColor3,
  },
  version: { textAlign: 'center', marginTop: 16 },
  deleteAccount: { alignSelf: 'center', minHeight: 44, justifyContent: 'center', paddingHorizontal: 16 },
});
