/*
 * Puts the reset-link form on a scrolling settings page. Whether a sent link signs the user out,
 * and by which callback, comes with the route parameters. Buttons react to the first tap even
 * while the keyboard is open.
 */
import { ScrollView, StyleSheet } from 'react-native';

import { ForgotPasswordComponent } from '@/auth/login/ForgotPasswordComponent';
import type { ScreenProps, SettingsRoutes } from '@/common/routes';
import { Colors } from '@/theme/Colors';

export function SettingsForgotPassword({ route }: ScreenProps<SettingsRoutes, 'SettingsForgotPassword'>) {
  return (
    <ScrollView style={styles.screen} contentContainerStyle={styles.page} keyboardShouldPersistTaps="handled">
      <ForgotPasswordComponent fromSettings={route.params.fromSettings} onLogout={route.params.onLogout} />
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Colors.white },
  page: { padding: 16, paddingTop: 24 },
});
