/*
 * Draws a coloured card whose heading shows or hides a list of milestone cards. The open state
 * lives here and starts closed, while the milestones come in as a prop and are mounted only while
 * the card is open. Losing the screen's focus closes it. The colour and `reload` are passed on to
 * each milestone card.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Touchable } from '@/components/button/Touchable';
import { ChevronIcon } from '@/components/icon/ChevronIcon';
import { DefaultText } from '@/components/text/DefaultText';
import { SmartMilestoneCard } from '@/smartdetection/suggestions/SmartMilestoneCard';
import type { Suggestion } from '@/smartdetection/types';

type Props = {
  title: string;
  color: string;
  milestones: readonly Suggestion[];
  /** After a change that only the service knows of. */
  reload: () => void;
};

/** A heading that opens onto milestones. */
export function SmartSuggestedMilestones({ title, color, milestones, reload }: Props) {
  const [isOpen, setOpen] = useState(false);
  const isFocused = useIsFocused();
  // Runs on mount and at every change of focus, but acts only on its loss; gaining focus opens
  // nothing.
  useEffect(() => {
    if (!isFocused) setOpen(false);
  }, [isFocused]);

  return (
    <View style={[styles.card, { backgroundColor: color }]}>
      <Touchable
        onPress={() => setOpen(!isOpen)}
        accessibilityLabel={title}
        aria-expanded={isOpen}
        style={styles.header}
      >
        <DefaultText style={styles.title}>{title}</DefaultText>
        <ChevronIcon collapsed={!isOpen} />
      </Touchable>
      {isOpen &&
        milestones.map(one => <SmartMilestoneCard key={one.id} data={one} backColor={color} reload={reload} />)}
    </View>
  );
}

/**
 * The header's margin of -12 cancels the card's gap when open and its bottom padding when closed,
 * so a closed card with a one-line title is 52 - 12 + 12 = 52 high.
 */
const styles = StyleSheet.create({
  card: { gap: 12, paddingHorizontal: 12, paddingBottom: 12, borderRadius: 12 },
  header: { flexDirection: 'row', alignItems: 'center', minHeight: 52, marginBottom: -12 },
  title: { flex: 1, textTransform: 'uppercase' },
});
