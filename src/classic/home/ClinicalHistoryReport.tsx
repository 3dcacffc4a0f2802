/*
 * Offers a link that asks the service to prepare the child's clinical history. The villagers and
 * assessments loaded with the child decide whether the link appears at all. A press sends the
 * request and ends in one of two alerts; the report itself does not come back here but is
 * announced for the notifications inbox.
 */
import { StyleSheet } from 'react-native';

import { ImageIconFiles } from '@/assets/Images';
import { QMSTATICTEXTS } from '@/common/Constants';
import { Enums } from '@/common/Enums';
import { nodesOf } from '@/common/utils/lists';
import { Touchable } from '@/components/button/Touchable';
import { DefaultText } from '@/components/text/DefaultText';
import { showAlert } from '@/platform/alert';
import { Picture } from '@/platform/Picture';
import childQuery, { type APIsChildQuery } from '@/screening/operations/__generated__/APIsChildQuery.graphql';
import downloadHistoryMutation, {
  type APIsRequestForClinicalHistoryMutation,
} from '@/screening/operations/__generated__/APIsRequestForClinicalHistoryMutation.graphql';
import { analyticsClient } from '@/services/analyticsClient';
import { fetchQuery, sendMutation } from '@/services/GraphqlClient';
import { useStoreState } from '@/store/hooks';
import { useChildData } from '@/store/useChildData';
import { usePress } from '@/store/usePress';
import { Colors } from '@/theme/Colors';

/**
 * Renamed because the result of sendMutation has a failure of its own.
 */
const { success, failure: refusal } = QMSTATICTEXTS.downloadClinicalHistory;

/** A parent of a child with screenings can have them all as one document. */
export function ClinicalHistoryReport() {
  const email = useStoreState(state => state.currentUser?.email);
  const { firstName } = useStoreState(state => state.child);
  const { data: child } = useChildData(async id => (await fetchQuery<APIsChildQuery>(childQuery, { id })).child);

  const { press: onDownloadHistory } = usePress(
    async () => {
      // Tracked before sending, so refused requests are counted too.
      analyticsClient.track('Download clinical history', { type: 'Click' });
      const { data, failure } = await sendMutation<APIsRequestForClinicalHistoryMutation>(downloadHistoryMutation, {
        childId: child?.id ?? '',
      });
      // Covers both a failed call and an answer without success. The failure's own message comes
      // first; the standard text serves when there is none.
      if (!data?.requestForClinicalHistory?.success) {
        const button = { text: refusal.buttonText, style: 'destructive' } as const;
        return showAlert(refusal.heading, failure?.message ?? refusal.body, [button]);
      }
      const when = 'will be available in your notifications inbox shortly.';
      showAlert(success.heading, `Your clinical history report for ${firstName} ${when}`, [
        { text: success.buttonText },
      ]);
    },
    { loader: 'progress' },
  );

  // The signed-in user is found among the child's villagers by email, since the kind is read from
  // the villager and not from the user.
  const own = nodesOf(child?.villagers).find(({ user }) => user?.email === email);
  const hasScreenings = nodesOf(child?.assessments).length > 0;
  // Both conditions are needed: a villager of another kind sees nothing, nor does a parent before
  // the first screening.
  if (!hasScreenings || own?.kind !== Enums.VillagerKind.PARENT) return null;
  return (
    <Touchable onPress={onDownloadHistory} reach={10} style={styles.link}>
      <DefaultText color={Colors.themeGreen}>Download Clinical History</DefaultText>
      <Picture source={ImageIconFiles.PDF_GREEN} style={styles.icon} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  link: { flexDirection: 'row', alignSelf: 'flex-end', alignItems: 'center', gap: 6, paddingBottom: 10 },
  icon: { width: 20, height: 20 },
});
