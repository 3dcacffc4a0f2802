/*
 * Lets the user say when a milestone was reached, either by choosing a window from a list or by
 * picking a day in the calendar. Both answers share one state, so the later choice replaces the
 * earlier one. Submitting makes two requests in order: `saveMilestone` records the milestone as
 * reached, then the mutation adds the time to it. The modal closes only when both have succeeded.
 */
import dayjs from 'dayjs';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { ImageIconFiles } from '@/assets/Images';
import { saveMilestone } from '@/classic/milestones/saveMilestone';
import { type Milestone, milestoneIdOf } from '@/classic/milestones/types';
import { TIMEFRAME_INFO } from '@/common/Constants';
import { Enums } from '@/common/Enums';
import { buildDateToSQLFmt } from '@/common/utils/dates';
import { SaveButton } from '@/components/button/SaveButton';
import { Touchable } from '@/components/button/Touchable';
import { ChoiceField } from '@/components/form/ChoiceField';
import type { FormOption } from '@/components/form/options';
import { pickOption } from '@/components/form/pickOption';
import { ImageIcon } from '@/components/icon/ImageIcon';
import { DefaultText } from '@/components/text/DefaultText';
import { OrLine } from '@/components/text/OrLine';
import queryTimeframeWindow, {
  type APIsChildBehaviourTimeframeQuery,
} from '@/milestones/operations/__generated__/APIsChildBehaviourTimeframeQuery.graphql';
import mutationUpdateTimeframe, {
  type APIsUpdateTimeframeMutation,
} from '@/milestones/operations/__generated__/APIsUpdateTimeframeMutation.graphql';
import { showAlert } from '@/platform/alert';
import { DatePicker } from '@/platform/DatePicker';
import { Picture } from '@/platform/Picture';
import { fetchQuery, sendMutation } from '@/services/GraphqlClient';
import { useStoreState } from '@/store/hooks';
import { useChildData } from '@/store/useChildData';
import { usePress } from '@/store/usePress';
import { Colors } from '@/theme/Colors';
import { FONT_TYPE } from '@/theme/Fonts';
import { FONT_SIZE } from '@/theme/StyleMetrics';

/**
 * Serves as the visible caption, the label of the field and the title of the option list, so the
 * three stay the same.
 */
const label = 'Timeframe in which milestone occurred*';

/** The one that was chosen last: a window, or a day "YYYY-MM-DD" */
type Time = { timeframe: number } | { timeframeDate: string };
/**
 * `window` is the key into `Enums.BehaviourWindow.CHOICES` and also the value sent back; `data` is
 * text that is only shown, appended to the label.
 */
type Window = { window: number; data?: string | null };

type Props = {
  behaviour: Milestone;
  childId: string;
  /** Called once it is recorded. */
  onClose: () => void;
};

/** Asks when the child has reached a milestone of an earlier age. */
export function TimeframeModal({ behaviour, childId, onClose }: Props) {
  // The earliest day that the calendar offers; without a known birth date it has no lower limit.
  const dob = useStoreState(state => state.child.dob);
  const options = useWindows(behaviour.id);
  // Undefined until something is chosen, which keeps Submit disabled. Each setter call stores a
  // fresh object with a single key, so a window and a day can't be held together.
  const [time, setTime] = useState<Time>();
  /** While the calendar is open */
  const [today, setToday] = useState('');
  // Splits the union for the two fields. `{ timeframeDate: '2024-03-05' }` gives that day and no
  // window; `{ timeframe: 2 }` gives an empty day and the option whose value is 2.
  const day = time && 'timeframeDate' in time ? time.timeframeDate : '';
  const window = time && 'timeframe' in time ? options.find(({ value }) => value === time.timeframe) : undefined;

  const { press: submit, busy } = usePress(async () => {
    // Has to come first, since the time belongs to a milestone that is already recorded. On
    // failure `saveMilestone` has shown the alert, and the choice stays for another try.
    const { isSaved } = await saveMilestone({ milestone: behaviour, childId });
    if (!isSaved) return;
    // Spreading `time` adds exactly one of `timeframe` and `timeframeDate` to the variables. If
    // this request fails, the milestone stays recorded without a time, the modal stays open, and
    // the next press sends both requests again.
    const { failure } = await sendMutation<APIsUpdateTimeframeMutation>(mutationUpdateTimeframe, {
      behaviourId: milestoneIdOf(behaviour),
      childId,
      ...time,
    });
    if (failure) showAlert(failure.message);
    else onClose();
  });

  // `today` is both the open flag of the calendar and its latest day. It is worked out at the
  // press and not on mount, so a modal left open past midnight still offers the current day;
  // closing the calendar sets it back to an empty string.
  return (
    <View style={styles.content}>
      <DefaultText size={FONT_SIZE.LARGE} accessibilityRole="header">
        Approximately when was this milestone completed?
      </DefaultText>
      <View style={styles.row}>
        <DefaultText type={FONT_TYPE.REGULAR}>{label}</DefaultText>
        <ImageIcon
          source={ImageIconFiles.INFO}
          size={14}
          accessibilityLabel="Why is the date important?"
          onPress={() => showAlert('Why is the date important?', TIMEFRAME_INFO)}
        />
      </View>
      <ChoiceField
        label={label}
        text={window?.label}
        placeholder="Select..."
        onPress={() => pickOption(label, options, timeframe => setTime({ timeframe }))}
      />
      <OrLine text="Or" />
      <Touchable
        onPress={() => setToday(buildDateToSQLFmt(new Date()))}
        accessibilityLabel={day ? `Change the date: ${day}` : 'Select from Calendar'}
        style={[styles.row, styles.date, day !== '' && styles.chosen]}
      >
        {day ? (
          <DefaultText>{dayjs(day).format('DD MMMM YYYY')}</DefaultText>
        ) : (
          <DefaultText type={FONT_TYPE.BOLD} color={Colors.themeRed}>
            Select from Calendar
          </DefaultText>
        )}
        <Picture source={ImageIconFiles.CALENDER} style={styles.icon} />
      </Touchable>
      <DatePicker
        open={today !== ''}
        onClose={() => setToday('')}
        value={day}
        onChange={timeframeDate => setTime({ timeframeDate })}
        minimum={dob ?? undefined}
        maximum={today}
        accessibilityLabel="Select from Calendar"
      />
      <SaveButton text="Submit" inProg={busy} disabled={!time} onPress={submit} />
    </View>
  );
}

/** Without them a day can still be chosen. */
function useWindows(behaviourId: string): FormOption[] {
  // The child's id comes from `useChildData` here, not from the modal's props. `behaviourId` is
  // listed in `keys` because the answer depends on it as well.
  const { data } = useChildData(
    async childId => {
      const answer = await fetchQuery<APIsChildBehaviourTimeframeQuery>(queryTimeframeWindow, { childId, behaviourId });
      // A null answer becomes an empty list, so the code below has to deal only with data that has
      // not arrived.
      return (answer.reactBehaviourTimeframeDetails ?? []) as Window[];
    },
    { keys: [behaviourId] },
  );
  // Copied first because `sort` works in place and would reorder the array that the hook holds.
  // Windows 3, 1, 2 come out as 1, 2, 3; while there is no data the list is empty.
  return [...(data ?? [])]
    .sort((one, other) => one.window - other.window)
    .map(({ window, data: range }) => ({
      label: `${Enums.BehaviourWindow.CHOICES[window]} ${range ?? ''}`,
      value: window,
    }));
}

const styles = StyleSheet.create({
  content: { gap: 16, paddingBottom: 32 },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 8 },
  date: { alignSelf: 'center', width: 232, height: 50, paddingHorizontal: 12 },
  chosen: { borderWidth: 1, borderColor: Colors.borderColor, borderRadius: 8 },
  icon: { width: 24, height: 24 },
});
