/*
 * Draws a box with the journal entries that still wait to be sent, each with its date and
 * description, and a button that sends them. The entries come in as a prop and aren't copied into
 * state, so the box changes only when its parent passes another list.
 */
import dayjs from 'dayjs';
import { StyleSheet, View } from 'react-native';

import { Touchable } from '@/components/button/Touchable';
import { DefaultText } from '@/components/text/DefaultText';
import type { WaitingEntry } from '@/journal/saving/keptEntries';
import { sendKeptEntries } from '@/journal/saving/sendKeptEntries';
import { usePress } from '@/store/usePress';
import { Colors } from '@/theme/Colors';
import { FONT_TYPE } from '@/theme/Fonts';
import { FONT_SIZE } from '@/theme/StyleMetrics';

/** Entries that lie on the phone until there is a connection. */
export function WaitingEntries({ entries }: { entries: readonly WaitingEntry[] }) {
  // `usePress` gets `sendKeptEntries` itself and not the entries shown here. While `busy` is true
  // the button is disabled and grey instead of green.
  const { press: sendNow, busy } = usePress(sendKeptEntries);

  // Stands after the hook, because hooks must run in the same order on each render. With nothing
  // waiting, heading and button are gone too.
  if (entries.length === 0) return null;
  return (
    <View style={styles.box}>
      <View style={styles.heading}>
        <DefaultText style={styles.title}>Not sent yet, but saved on this phone</DefaultText>
        <Touchable onPress={sendNow} disabled={busy} reach={12}>
          <DefaultText color={busy ? Colors.textSecondary : Colors.themeGreen}>Send now</DefaultText>
        </Touchable>
      </View>
      {entries.map(({ id, date, description }) => (
        <View key={id}>
          <DefaultText type={FONT_TYPE.REGULAR} size={FONT_SIZE.SMALL} color={Colors.textCol}>
            {dayjs(date).format('MMM DD, YYYY')}
          </DefaultText>
          <DefaultText type={FONT_TYPE.REGULAR} lines={2} style={styles.text}>
            {description}
          </DefaultText>
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  box: { marginHorizontal: 16, padding: 12, gap: 8, borderRadius: 8, backgroundColor: Colors.cumulus },
  heading: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  title: { flex: 1 },
  text: { lineHeight: 20 },
});
