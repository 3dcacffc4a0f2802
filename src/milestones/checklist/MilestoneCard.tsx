/*
 * Shows one milestone with its answer buttons and opens its detail page. Both the text and the
 * arrow beside it call onDetailsPage, which records the tap and sets isOpen; MilestoneAnswer takes
 * presses on the answers by itself. The page is mounted only while isOpen is true, and its onClose
 * sets that back.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { ImageIconFiles } from '@/assets/Images';
import { Touchable } from '@/components/button/Touchable';
import { idOf } from '@/components/milestone/answers';
import { DefaultText } from '@/components/text/DefaultText';
import { MilestoneAnswer, type MilestoneAnswerProps } from '@/milestones/answer/MilestoneAnswer';
import { MilestoneDetailModal } from '@/milestones/detail/MilestoneDetailModal';
import { Picture } from '@/platform/Picture';
import { analyticsClient } from '@/services/analyticsClient';

/**
 * One shared object for the defaults, so an omitted prop keeps the same identity from render to
 * render.
 */
const nothing = {};

/** One milestone: a press on an answer saves it, a press on the text opens the milestone's page. */
export function MilestoneCard({
  data = nothing,
  color = nothing,
  ageGroup = nothing,
  mixpanelText,
}: Partial<Omit<MilestoneAnswerProps, 'onlyShowButtons' | 'onSaved'>>) {
  // Lives in the card: if the list removes the card, the open page goes with it.
  const [isOpen, setOpen] = useState(false);

  const onDetailsPage = () => {
    analyticsClient.track('Milestone Checklist: Milestone Card Tap', { type: 'Click' });
    setOpen(true);
  };

  return (
    <View style={[styles.card, { backgroundColor: color.bgColor }]}>
      <View style={styles.main}>
        <Touchable onPress={onDetailsPage} accessibilityLabel={data.text ?? ''} style={styles.text}>
          <DefaultText lines={2}>{data.text}</DefaultText>
        </Touchable>
        <MilestoneAnswer {...{ data, color, ageGroup, mixpanelText }} />
      </View>
      {/* Keyboards and screen readers have the text. */}
      <Touchable onPress={onDetailsPage} accessible={false} aria-hidden tabIndex={-1} style={styles.open}>
        <Picture
          source={ImageIconFiles.LINE_DOWN}
          resizeMode="contain"
          tintColor={color.selectedBgCol}
          style={styles.arrow}
        />
      </Touchable>
      {isOpen && <MilestoneDetailModal behaviourId={idOf(data)} onClose={() => setOpen(false)} />}
    </View>
  );
}

/**
 * main and open share the row, 88% + 12% = 100%, so a change to one width needs the opposite
 * change to the other.
 */
const styles = StyleSheet.create({
  card: { flexDirection: 'row', borderRadius: 8 },
  main: { width: '88%', paddingLeft: 12, paddingVertical: 4 },
  text: { minHeight: 44, justifyContent: 'center', paddingVertical: 4 },
  open: { width: '12%', alignItems: 'center', justifyContent: 'center' },
  arrow: { width: 18, height: 18, transform: [{ rotate: '-90deg' }] },
});
