/*
 * Shows the line with the day of an achievement and lets the parent correct that day. A press on
 * the date stores the current day in today, which both opens the calendar and is its last day;
 * closing clears it. A chosen day goes through changeDay to saveAnswer, and reload then fetches
 * the record again, since what is shown comes from the record and not from the choice.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Enums } from '@/common/Enums';
import { buildDateToSQLFmt } from '@/common/utils/dates';
import { Touchable } from '@/components/button/Touchable';
import { IconComponent } from '@/components/icon/IconComponent';
import { isShown } from '@/components/milestone/answerMeanings';
import { onDay, saveAnswer } from '@/components/milestone/answers';
import type { MilestoneRecord } from '@/components/milestone/types';
import { DefaultText } from '@/components/text/DefaultText';
import { achievementPrefix } from '@/milestones/detail/achievementPrefix';
import { detailTexts } from '@/milestones/detail/detailTexts';
import { showValidDate } from '@/milestones/milestoneHelpers';
import { getColorAccordingToStatus } from '@/milestones/statusColor';
import { showAlert } from '@/platform/alert';
import { DatePicker } from '@/platform/DatePicker';
import { isLost } from '@/services/outcome';
import { useStoreState } from '@/store/hooks';
import { Colors } from '@/theme/Colors';
import { FONT_TYPE } from '@/theme/Fonts';
import { FONT_SIZE, IconType } from '@/theme/StyleMetrics';

const texts = detailTexts.date;
const { NOT_AVAILABLE, OVERDUE_UNCHECKED } = Enums.BehaviourOverdueStatus;

type Props = {
  childId: string;
  record: MilestoneRecord;
  reload: () => void;
};

/** Since when the child does it. The day can be changed once it does. */
export function AchievementDate({ childId, record, reload }: Props) {
  // The first day to choose from. Without a birth date the calendar has no lower limit.
  const dob = useStoreState(state => state.child.dob);
  // The last day to choose from, while the calendar is open.
  const [today, setToday] = useState('');
  const { status, overdueKind, checkedDate } = record;
  const hasDay = isShown(status);
  // Grey as long as there is no answer to show and nothing more definite about being late:
  // overdueKind is missing, 0 or OVERDUE_UNCHECKED. With another kind the line takes the normal
  // text colour, and the icon takes its colour from status and kind.
  const isPending = !hasDay && (!overdueKind || overdueKind === OVERDUE_UNCHECKED);
  const day = checkedDate ? buildDateToSQLFmt(checkedDate) : '';

  // Saves the same status with another day. The fallback to 0 is for the type: the calendar opens
  // only from a date that isShown has accepted for this status.
  const changeDay = (chosen: string) =>
    void saveAnswer({
      childId,
      behaviourId: record.id,
      answer: { status: status ?? 0, checkedDate: chosen },
      day: chosen,
      adapt: onDay(chosen),
      onSaved: reload,
      onFailed: failure => {
        // Two ways to fail. If isLost says no, the record is loaded again and the failure's own
        // message is shown, without a retry. Otherwise nothing is reloaded, and the retry calls
        // changeDay with the same day, so the parent needn't choose again.
        if (!isLost(failure)) {
          reload();
          return showAlert('ERROR', failure.message);
        }
        showAlert('ERROR', texts.notSaved, [
          { text: detailTexts.notNow, style: 'cancel' },
          { text: detailTexts.retry, onPress: () => changeDay(chosen) },
        ]);
      },
    });

  const textColor = isPending ? Colors.textGrey : Colors.textPrimary;
  // Made once for both branches below: inside a button if the day can be changed, bare if not.
  const date = (
    <DefaultText color={textColor} style={styles.date}>
      {showValidDate(day)}
    </DefaultText>
  );

  return (
    <View style={styles.row}>
      <IconComponent
        type={IconType.MaterialIcons}
        name="check-circle"
        size={FONT_SIZE.X_LARGE}
        color={
          isPending ? Colors.gray : getColorAccordingToStatus({ status, overdueKind: overdueKind ?? NOT_AVAILABLE })
        }
        style={styles.check}
      />
      <DefaultText type={FONT_TYPE.REGULAR} color={textColor}>
        {achievementPrefix(record)}
      </DefaultText>
      {hasDay ? (
        <Touchable
          onPress={() => setToday(buildDateToSQLFmt(new Date()))}
          accessibilityLabel={`${texts.change}: ${showValidDate(day)}`}
          reach={14}
        >
          {date}
        </Touchable>
      ) : (
        date
      )}
      <DatePicker
        open={today !== ''}
        onClose={() => setToday('')}
        value={day}
        onChange={changeDay}
        minimum={dob ?? undefined}
        maximum={today}
        accessibilityLabel={texts.change}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  check: { marginRight: 6 },
  date: { textDecorationLine: 'underline', textDecorationStyle: 'dotted' },
});
