/*
 * Offers a single action that takes back the milestone behind a journal post. The press sends the
 * request for the child in the store; on success the post is filtered out of the journal list and
 * the sheet closes, while a failure leaves both as they are and shows the message. The list
 * belongs to the parent and is changed only through `setJournals`.
 */
import { StyleSheet, useWindowDimensions } from 'react-native';

import { uncheckMilestone } from '@/classic/milestones/saveMilestone';
import { Touchable } from '@/components/button/Touchable';
import { IconComponent } from '@/components/icon/IconComponent';
import { DefaultText } from '@/components/text/DefaultText';
import type { SetJournals } from '@/journal/post/SetJournals';
import { showAlert } from '@/platform/alert';
import { Picture } from '@/platform/Picture';
import { useStoreState } from '@/store/hooks';
import { usePress } from '@/store/usePress';
import { Colors } from '@/theme/Colors';
import { FONT_TYPE } from '@/theme/Fonts';
import { IconType } from '@/theme/StyleMetrics';

type Props = {
  behaviour: { readonly id: string };
  behaviourThumbnailsUrls?: { readonly med?: string | null } | null;
  close: () => void;
  setJournals: SetJournals;
  journalId: string;
};

/** Takes back the milestone of a journal post, without a reason. Nothing opens it: `UncheckReasonModal` asks for one. */
export function UncheckMilestone({ behaviour, behaviourThumbnailsUrls, close, setJournals, journalId }: Props) {
  const { width } = useWindowDimensions();
  // The fallback keeps the type a plain string while the store has no child.
  const childId = useStoreState(state => state.child.id) ?? '';

  // `busy` is not read, as there is no `SaveButton` to show it; the `loader` option is what asks
  // for a sign of progress.
  const { press: uncheck } = usePress(
    async () => {
      // The empty text stands for "no reason given"; the field is required by the type of
      // `uncheckMilestone`.
      const { failure } = await uncheckMilestone({ behaviourId: behaviour.id, childId, uncheckingText: '' });
      if (failure) return showAlert(failure.message);
      // An updater function works on the list as it is after the request, not on the one from
      // before the wait. From the ids a and b with `journalId` a, only b is left; an id that isn't
      // in the list removes nothing.
      setJournals(journals => journals.filter(({ id }) => id !== journalId));
      close();
    },
    { loader: 'progress' },
  );

  return (
    <>
      <DefaultText type={FONT_TYPE.BOLD} accessibilityRole="header">
        Points to things or pictures when they are named
      </DefaultText>
      <Picture source={{ uri: behaviourThumbnailsUrls?.med ?? '' }} style={[styles.picture, { width }]} />
      <Touchable onPress={uncheck} style={styles.row}>
        <IconComponent type={IconType.FontAwesome} name="minus-circle" size={24} color={Colors.themeRed} />
        <DefaultText>Uncheck Milestone</DefaultText>
      </Touchable>
    </>
  );
}

const styles = StyleSheet.create({
  picture: { alignSelf: 'center', height: 200, marginTop: 12 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 56, marginBottom: 24 },
});
