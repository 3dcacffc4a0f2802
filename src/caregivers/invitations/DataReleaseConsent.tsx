import { StyleSheet, View } from 'react-native';

import { daycareTexts } from '@/caregivers/invitations/daycareTexts';
import type { RootRoutes, ScreenProps } from '@/common/routes';
import { DefaultText } from '@/components/DefaultText';
import { WebPage } from '@/platform/WebPage';
import { Colors } from '@/theme/Colors';

/** What a daycare may do with a child's record, as the service has written it. */
export function DataReleaseConsent({ route }: ScreenProps<RootRoutes, 'DataReleaseConsent'>) {
  const document = route.params?.responseDRC;
  return (
    <View style={styles.page}>
      {document ? (
        <WebPage html={document} accessibilityLabel={daycareTexts.consent} style={styles.document} />
      ) : (
        <DefaultText style={styles.notice}>{daycareTexts.noConsent}</DefaultText>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.white },
  document: { flex: 1 },
  notice: { padding: 32, textAlign: 'center', lineHeight: 20 },
});
