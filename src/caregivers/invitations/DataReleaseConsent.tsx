import { StyleSheet, View } from 'react-native';

import { daycareTexts } from '@/caregivers/invitations/daycareTexts';
import { fetchConsent } from '@/caregivers/invitations/useDaycareInvitation';
import type { RootRoutes, ScreenProps } from '@/common/routes';
import { LoadWaiting } from '@/components/loading/LoadWaiting';
import { DefaultText } from '@/components/text/DefaultText';
import { WebPage } from '@/platform/WebPage';
import { useLoaded } from '@/store/useLoaded';
import { Colors } from '@/theme/Colors';

/** What a daycare may do with a child's record, as the service has written it. */
export function DataReleaseConsent({ route }: ScreenProps<RootRoutes, 'DataReleaseConsent'>) {
  const { parentInviteId = '', responseDRC } = route.params ?? {};
  const load = () => fetchConsent(parentInviteId);
  const { data: document, failure, reload } = useLoaded(load, { given: responseDRC, hasLoader: true });

  return (
    <View style={styles.page}>
      {document ? (
        <WebPage html={document} accessibilityLabel={daycareTexts.consent} style={styles.document} />
      ) : document === undefined ? (
        <LoadWaiting what="the document" failure={failure} onRetry={reload} />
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
