/*
 * Shows the signed-in user's name and email, rows for a new password and for sharing the app, and
 * a log-out at the bottom. Both ways of logging out run through one guarded press and differ only
 * in the screen that comes first afterwards. The button names 'Home' itself, while the password
 * screen gets a callback that names 'Login'. The log-out proper is left to the `authHandler` in
 * the route's params.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { SHAREBODY } from '@/common/Constants';
import { navigateToHome } from '@/common/NavigationShortcuts';
import type { ScreenProps, SettingsRoutes } from '@/common/routes';
import { useOnFocus } from '@/common/useOnFocus';
import { fullName } from '@/common/utils/childNames';
import { DefaultText } from '@/components/DefaultText';
import { useWayBack } from '@/components/navigation/useWayBack';
import { Touchable } from '@/components/Touchable';
import { nameScreen } from '@/platform/sessionRecording';
import { analyticsClient } from '@/services/analyticsClient';
import { onShare } from '@/services/share';
import { mayLogOut } from '@/services/unsent';
import { SettingsConst } from '@/settings/SettingsConst';
import { SettingsOption } from '@/settings/SettingsOption';
import { useStoreActions, useStoreState } from '@/store/hooks';
import { usePress } from '@/store/usePress';
import { Colors } from '@/theme/Colors';
import { FONT_TYPE } from '@/theme/Fonts';
import { FONT_SIZE } from '@/theme/StyleMetrics';

type Props = ScreenProps<SettingsRoutes, 'Settings'>;

export function Settings({ navigation, route }: Props) {
  const { bottom } = useSafeAreaInsets();
  const user = useStoreState(state => state.currentUser);
  const { setInitialRoute, setStatusBarStyle } = useStoreActions(actions => actions);
  useWayBack(() => navigateToHome(navigation));

  useOnFocus(() => {
    setStatusBarStyle(false);
    nameScreen('Settings');
  });

  // `mayLogOut` can refuse, and then nothing has changed yet. The first screen is set before the
  // handler runs, so it is already in the store when the log-out begins. Without a handler in the
  // params the last call does nothing.
  const { press: logOut } = usePress(async (firstScreen: 'Home' | 'Login') => {
    if (!(await mayLogOut())) return;
    setInitialRoute(firstScreen);
    route.params?.authHandler?.();
  });
  // Nothing is logged out here: the next screen holds the callback and decides when to call it.
  const askForNewPassword = () =>
    navigation.navigate('SettingsForgotPassword', { fromSettings: true, onLogout: () => logOut('Login') });
  // The tap is tracked before the share starts, so it counts whatever the user does next.
  const tellAFriend = () => {
    analyticsClient.track('Tell a friend', { type: 'Click' });
    const { title, message, STORE_LINK: url } = SHAREBODY;
    void onShare({ title, message, url });
  };

  // `user` can be null, for instance once the store has been emptied; the name is then made from
  // an empty object and the email shows nothing.
  return (
    <ScrollView style={styles.screen} contentContainerStyle={[styles.page, { paddingBottom: 24 + bottom }]}>
      <View>
        <DefaultText size={FONT_SIZE.X_LARGE} isSensitive>
          {fullName(user ?? {})}
        </DefaultText>
        <DefaultText type={FONT_TYPE.REGULAR} color={Colors.textCol} style={styles.email} isSensitive>
          {user?.email}
        </DefaultText>
        <SettingsOption label={SettingsConst.FORGOT_PASSWORD} onPress={askForNewPassword} />
        <SettingsOption label={SettingsConst.TELL_A_FRIEND} onPress={tellAFriend} />
      </View>
      <Touchable onPress={() => logOut('Home')} style={styles.logOut}>
        <DefaultText size={FONT_SIZE.LARGE}>{SettingsConst.LOGOUT}</DefaultText>
      </Touchable>
    </ScrollView>
  );
}

/**
 * `flexGrow` with `space-between` pushes the log-out to the bottom when the content is shorter
 * than the screen; when it is longer, the gap of 32 still keeps the two apart.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Colors.white },
  page: { flexGrow: 1, justifyContent: 'space-between', gap: 32, padding: 16 },
  email: { marginTop: 4, marginBottom: 24 },
  logOut: { minHeight: 52, alignItems: 'center', justifyContent: 'center' },
});
