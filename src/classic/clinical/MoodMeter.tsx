/*
 * Shows a bar for each mood of a child's journal in a chosen age bracket, or an invitation to
 * write when there is nothing to draw. The bracket hook runs the query through `load` and gives
 * back the label, the data and the state of loading; `moodShares` then turns the data into what
 * the bars need. Whether there are shares and whether there is a label decide together which parts
 * of the card appear.
 */
import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { ClinicalEmptyStateImages, ImageIconFiles } from '@/assets/Images';
import { CardHeading } from '@/classic/clinical/CardHeading';
import { cards } from '@/classic/clinical/cards';
import { Faded } from '@/classic/clinical/Faded';
import { type MoodReport, moodShares } from '@/classic/clinical/moodShares';
import { type Range, useBracket } from '@/classic/clinical/useBracket';
import getMoodReport, {
  type APIsGetMoodReportQuery,
} from '@/clinical/operations/__generated__/APIsGetMoodReportQuery.graphql';
import { navigateToJournalEntry } from '@/common/NavigationShortcuts';
import type { Navigation } from '@/common/routes';
import { ButtonPrimary } from '@/components/button/ButtonPrimary';
import { ImageIcon } from '@/components/icon/ImageIcon';
import { LoadWaiting } from '@/components/loading/LoadWaiting';
import { DefaultText } from '@/components/text/DefaultText';
import { showAlert } from '@/platform/alert';
import { Picture } from '@/platform/Picture';
import { fetchQuery } from '@/services/GraphqlClient';
import { Colors } from '@/theme/Colors';

const title = 'Mood Meter';
/**
 * Shown only if a bracket has a label but no shares; it speaks of the switch in the heading, which
 * is there in just that case.
 */
const noData =
  '🤨 Looks like you haven’t been journaling. Start Journaling or switch the age bracket above to see some data!';
const aboutMoods =
  "Keep journaling! The more you journal, the better the data and insights! Over time, it'll also help identify patterns that may provide clues into your child's development.";

/**
 * Stands outside the component, so the hook is given the same function at every render. An answer
 * without a report becomes an empty object, so `moodShares` is not handed null from here.
 */
async function load(range: Range) {
  const answer = await fetchQuery<APIsGetMoodReportQuery>(getMoodReport, range);
  return (answer.clinicalDashboardMoodReport ?? {}) as MoodReport;
}

/** How the moods of the journal divide in one age bracket. */
export function MoodMeter({ navigation }: { navigation: Navigation }) {
  // Bars are measured against the window: in one 800 high, a share of 40 gives 40 * 0.002 * 800 =
  // 64, and a share of 100 gives 160.
  const { height } = useWindowDimensions();
  const { label, data, isAwaited, failure, reload, choose, sheet } = useBracket(load);
  const logEntry = () => navigateToJournalEntry(navigation);
  // "Log Entry" does the same as the button of the empty card, so a journal entry can be started
  // from here even while bars are shown.
  const moodMessage = () => showAlert(title, aboutMoods, [{ text: 'OK' }, { text: 'Log Entry', onPress: logEntry }]);

  // The hooks are all above this return, as React needs them in the same order at each render. The
  // bare card in the waiting state has the height of the finished one, which reserves its place in
  // the row.
  if (isAwaited) {
    return (
      <LoadWaiting what="the moods" failure={failure} onRetry={reload}>
        <View style={[cards.card, cards.mood]} />
      </LoadWaiting>
    );
  }
  // A falsy result means there is nothing to draw, and switches on the faded picture, the arrow in
  // the heading and the text.
  const shares = moodShares(data);

  // Without a label the heading, the info icon and the journal button all stay away, and an empty
  // card says only that nothing is available. The text shows a rounded share, while the bar uses
  // the exact one: 33.4 reads 33%.
  return (
    <View style={[cards.card, cards.mood]}>
      {!shares && <Faded picture={ClinicalEmptyStateImages.MOOD_WITH_OUT_DATA} />}
      {label !== '' && (
        <View style={styles.header}>
          <CardHeading title={title} age={label} onPress={choose} hasArrow={!shares} />
          <ImageIcon source={ImageIconFiles.INFO} accessibilityLabel={`About: ${title}`} onPress={moodMessage} />
        </View>
      )}
      {shares ? (
        <View style={styles.moods}>
          {shares.map(({ label: mood, picture, share }) => (
            <View key={mood} accessible accessibilityLabel={`${mood}: ${Math.round(share)}%`} style={styles.mood}>
              <DefaultText color={Colors.themeGreen}>{`${Math.round(share)}%`}</DefaultText>
              <View style={[styles.bar, { height: share * 0.002 * height }]} />
              <View style={styles.face}>
                <Picture source={picture} style={styles.picture} />
              </View>
            </View>
          ))}
        </View>
      ) : (
        <View style={styles.words}>
          <DefaultText style={styles.text}>{label ? noData : 'Not Available at this time'}</DefaultText>
          {label !== '' && <ButtonPrimary text="Log Journal Entry" onPress={logEntry} />}
        </View>
      )}
      {sheet}
    </View>
  );
}

/**
 * The moods are aligned at their lower ends, so the faces stand in one line and the bars rise from
 * there.
 */
const styles = StyleSheet.create({
  header: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  moods: { flex: 1, flexDirection: 'row', alignItems: 'flex-end', justifyContent: 'space-between' },
  mood: { alignItems: 'center', gap: 6 },
  bar: { width: 22, backgroundColor: Colors.loaderBg },
  face: { padding: 3, borderRadius: 24, backgroundColor: Colors.loaderBg },
  picture: { width: 36, height: 36 },
  words: { flex: 1, justifyContent: 'center', gap: 24 },
  text: { textAlign: 'center', lineHeight: 22 },
});
