/*
 * Draws an activity with a check box, or a tip without one, as a list row that opens a sheet with
 * the full text. The tried state of an activity is not held here: useCardActivity reads it from
 * triedActivities, and unticking saves to that same place, so the change comes back through the
 * hook. Ticking and the favourite of an activity also go through the hook, while a tip handles its
 * favourite directly. Each row keeps just the open state of its sheet.
 */
import dayjs from 'dayjs';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { ImagesFile } from '@/assets/Images';
import { Enums } from '@/common/Enums';
import { Touchable } from '@/components/button/Touchable';
import { QMActionSheet } from '@/components/sheet/QMActionSheet';
import { DefaultText } from '@/components/text/DefaultText';
import { ReadMoreText } from '@/components/text/ReadMoreText';
import { updateFavorite, useIsFavorite } from '@/library/activities/activityUtils';
import { inProgAlert } from '@/library/activities/videos/activityVideos';
import { ActivitySheet } from '@/library/cards/ActivitySheet';
import { type CardActivity, contextOf } from '@/library/cards/cardActivity';
import { ClickableIcons } from '@/library/cards/ClickableIcons';
import { FreqAndDurComponent } from '@/library/cards/FreqAndDurComponent';
import { ReadFullText } from '@/library/cards/ReadFullText';
import { shareContent } from '@/library/cards/shareContent';
import { useCardActivity } from '@/library/cards/useCardActivity';
import uncheckActivityMutation, {
  type APIsDashboardUncheckActivityMutation,
} from '@/library/operations/__generated__/APIsDashboardUncheckActivityMutation.graphql';
import type { Tip } from '@/library/tips/types';
import { showAlert } from '@/platform/alert';
import { askYesNo } from '@/platform/askYesNo';
import { Picture } from '@/platform/Picture';
import { sendMutation } from '@/services/GraphqlClient';
import { useStoreState } from '@/store/hooks';
import { triedActivities } from '@/store/marks';
import { usePress } from '@/store/usePress';
import { Colors } from '@/theme/Colors';
import { FONT_TYPE } from '@/theme/Fonts';
import { FONT_SIZE } from '@/theme/StyleMetrics';

type Activity = CardActivity & { /** When it was tried */ readonly done_at?: string | null };
type Row = {
  text: string;
  /** The label of the age bracket */
  ageGroup: string;
  removeFromFav?: (id: string) => void;
};
/**
 * The flag fixes the type of item, so the choice below passes each row the right kind without a
 * cast.
 */
type Props = Row & ({ showCheckBox: true; item: Activity } | { showCheckBox: false; item: Tip });

/** An activity, which can be ticked and unticked, or a tip, as a row of a list. No list has such rows today. */
export const RenderContent = (props: Props) =>
  props.showCheckBox ? <ActivityRow {...props} /> : <TipRow {...props} />;

/**
 * Combines the shared state of the activity with what belongs to this row alone: the date line,
 * the question before unticking and the sheet.
 */
function ActivityRow({ item, text, ageGroup, removeFromFav }: Row & { item: Activity }) {
  const childId = useStoreState(state => state.child.id) ?? '';
  const [isOpen, setOpen] = useState(false);
  const { isFavourite, addToFavourite, isTried, isSending, onMarkAsDone } = useCardActivity(item, { removeFromFav });
  // A value other than undefined means that triedActivities holds a mark of its own for this child
  // and activity. That may also be false after an untick, which does no harm to the date below, as
  // the date line is printed only when isTried is true.
  const isNew = triedActivities.useValue({ childId, id: item.id }, item) !== undefined;
  // The item still carries its old data after a new tick, so today's date is shown for it.
  // Otherwise done_at is used: "2026-03-04T12:00:00" gives "04 Mar 2026 | Marked as done". With
  // neither, the part before the bar stays blank.
  const triedOn = isNew ? dayjs() : item.done_at && dayjs(item.done_at);

  // While busy is set, the read-more press further down does not open the sheet.
  const { press: onUnmarkAsDone, busy: isUnticking } = usePress(async () => {
    const isSure = await askYesNo({
      title: '',
      message: 'Are you sure you want to uncheck this Activity?',
      yes: 'Yes',
      no: 'No',
    });
    // A no ends here, before anything is saved or sent, so the tick stays.
    if (!isSure) return;
    const input = { activityId: item.id, childId };
    // The key must have the same childId and id as the one given to useValue, or this row would
    // not see the change. The value is an explicit false: with no mark the hook would fall back to
    // the item, whose is_done may still be true.
    await triedActivities.save(
      { childId, id: item.id },
      {
        value: false,
        // Passed as a function, so save decides when the request starts. When the service refuses,
        // its message is shown and the tick is back.
        send: () => sendMutation<APIsDashboardUncheckActivityMutation>(uncheckActivityMutation, input),
        onFailed: ({ message }) => showAlert(message),
      },
    );
  });
  // Sending comes first: while videos of this activity are on their way, a press gives the alert
  // whether or not it is tried. After that the current state decides between unticking, which asks
  // first, and ticking, which this row does not ask about.
  const tick = isSending ? inProgAlert : isTried ? onUnmarkAsDone : onMarkAsDone;

  return (
    <View style={[styles.row, styles.withBox]}>
      <Touchable
        onPress={() => tick()}
        accessibilityRole="checkbox"
        accessibilityLabel={`Tried it: ${item.title}`}
        aria-checked={isTried}
        reach={10}
      >
        <Picture
          source={isTried ? ImagesFile.Milestone.CHECKBOX_CHECK : ImagesFile.Milestone.CHECKBOX_UNCHECK}
          style={styles.box}
        />
      </Touchable>
      <View style={styles.words}>
        <DefaultText type={FONT_TYPE.BOLD} color={Colors.themeGreen}>
          {item.title}
          <DefaultText color={Colors.textSecondary}> | </DefaultText>
          <DefaultText type={FONT_TYPE.ITALIC} color={Colors.textSecondary}>
            {item.proe}
          </DefaultText>
        </DefaultText>
        <DefaultText type={FONT_TYPE.REGULAR}>{contextOf(item)}</DefaultText>
        <ReadMoreText lines={2} onReadMore={() => isUnticking || setOpen(true)}>
          {text}
        </ReadMoreText>
        <FreqAndDurComponent frequencyVal={item.frequency} durationVal={item.duration} />
        <View style={styles.foot}>
          <DefaultText type={FONT_TYPE.REGULAR} size={FONT_SIZE.SMALL} color={Colors.textCol} style={styles.words}>
            {isTried && `${triedOn ? triedOn.format('DD MMM YYYY') : ''} | Marked as done`}
          </DefaultText>
          <ClickableIcons
            isFavourite={isFavourite}
            addToFavourite={addToFavourite}
            shareContent={shareContent(true, item)}
          />
        </View>
      </View>
      <ActivitySheet
        activity={item}
        ageGroup={ageGroup}
        open={isOpen}
        onClose={() => setOpen(false)}
        removeFromFav={removeFromFav}
      />
    </View>
  );
}

/**
 * A tip has no tried state, so this row needs only the favourite and the sheet. The sheet repeats
 * the same text that the row shortens to three lines. A category without a label leaves the
 * heading empty, but the sheet is still announced as "Tip".
 */
function TipRow({ item, text, ageGroup, removeFromFav }: Row & { item: Tip }) {
  const childId = useStoreState(state => state.child.id) ?? '';
  const [isOpen, setOpen] = useState(false);
  // Read again on each render and handed to updateFavorite on a press, together with isAct false,
  // which marks the item as a tip.
  const isFavourite = useIsFavorite(childId, item);

  return (
    <View style={styles.row}>
      <ReadMoreText lines={3} onReadMore={() => setOpen(true)}>
        {text}
      </ReadMoreText>
      <View style={[styles.foot, styles.ofTip]}>
        <ClickableIcons
          isFavourite={isFavourite}
          addToFavourite={() => void updateFavorite({ childId, item, isAct: false, isFav: isFavourite, removeFromFav })}
          shareContent={shareContent(false, item)}
        />
      </View>
      <QMActionSheet
        open={isOpen}
        onClose={() => setOpen(false)}
        noSpace
        accessibilityLabel={Enums.ParentTipsCategory.CHOICES[item.category] ?? 'Tip'}
      >
        <ReadFullText
          type="Guidance/Tips"
          heading={Enums.ParentTipsCategory.CHOICES[item.category] ?? ''}
          ageGroup={ageGroup}
          showCheckBox={false}
          text={text}
        />
      </QMActionSheet>
    </View>
  );
}

/**
 * A row stacks its content unless withBox turns it sideways to put the check box beside the text.
 * The flex in words serves twice: it gives the text column the width left by the box, and in the
 * foot it pushes the icons to the right edge.
 */
const styles = StyleSheet.create({
  row: { gap: 10, marginBottom: 8, padding: 16, borderRadius: 8, backgroundColor: Colors.tipContainerBG },
  withBox: { flexDirection: 'row' },
  box: { width: 24, height: 24 },
  words: { flex: 1, gap: 8 },
  foot: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  ofTip: { justifyContent: 'flex-end' },
});
