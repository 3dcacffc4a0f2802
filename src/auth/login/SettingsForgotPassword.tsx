import { ScrollView, StyleSheet } from 'react-native';

import { ForgotPasswordComponent } from '@/auth/login/ForgotPasswordComponent';
import { Colors } from '@/theme/Colors';

type Props = { route: { params?: { fromSettings?: boolean; onLogout?: () => void } } };

export function SettingsForgotPassword({ route }: Props) {
  return (
    <ScrollView style={styles.screen} contentContainerStyle={styles.page} keyboardShouldPersistTaps="handled">
      <ForgotPasswordComponent fromSettings={route.params?.fromSettings} onLogout={route.params?.onLogout} />
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Colors.white },
  page: { padding: 16, paddingTop: 24 },
});
