/*
 * Draws one row of the journey map: ruler, way to the next milestone, node and label, all inside
 * one Pressable. The item's category picks the lane and its state picks the colours. The screen's
 * width gives a squeeze factor that moves the node, narrows the way and shifts the label together,
 * so these three must go on using the same factor. A press is tracked and then hands the
 * milestone's id to the caller.
 */
import { memo } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import '@/components/button/focusRing';
import { DefaultText } from '@/components/text/DefaultText';
import { AgeRangeComponent } from '@/milestones/journey/AgeRangeComponent';
import { AgeScaleComponent } from '@/milestones/journey/AgeScaleComponent';
import type { JourneyRow } from '@/milestones/journey/buildJourney';
import { JourneyNode } from '@/milestones/journey/JourneyNode';
import { looks } from '@/milestones/journey/JourneyState';
import { connectorPath, type Lane, laneOf } from '@/milestones/journey/lanes';
import { ROW_HEIGHT } from '@/milestones/journey/mapLayout';
import { hasNodePicture, NodePicture } from '@/milestones/journey/NodePicture';
import { RippleEffect } from '@/milestones/journey/RippleEffect';
import { Shapes } from '@/milestones/journey/Shapes';
import { selfContained } from '@/platform/longLists';
import { analyticsClient } from '@/services/analyticsClient';
import { Colors } from '@/theme/Colors';
import { FONT_TYPE } from '@/theme/Fonts';
import { FONT_SIZE } from '@/theme/StyleMetrics';

const { Svg, Path } = Shapes;
/**
 * The drawing keeps this width on narrow screens too; there only the way inside it is scaled.
 */
const WIDTH = 394;
/** On a narrower screen the lanes move closer together, and the words get smaller. */
const ROOMY = 390;
/** Above the edge of an age bracket there is no room for more. */
const smallName = { lines: 4, fits: true, size: FONT_SIZE.REGULAR };
/**
 * Takes the drawing out of the flow, so that picture and label can lie over it. Shared by the
 * rows, as it doesn't change.
 */
const drawing = { position: 'absolute' } as const;

/** The way down to the next milestone */
const ways = {
  ahead: { stroke: Colors.themeGreen, strokeWidth: 1.5, strokeDasharray: '7 7' },
  missing: { stroke: Colors.mileOverdueLabelColor, strokeWidth: 2.5 },
  reached: { stroke: Colors.themeGreen, strokeWidth: 2.5 },
};

/**
 * The component is memoised, so a row is drawn again only when one of these props is a different
 * value.
 */
type Props = {
  /**
   * Compared by identity: an item changed in place wouldn't show.
   */
  item: JourneyRow;
  /**
   * The row is positioned absolutely and doesn't push its neighbours, so the caller has to work
   * out its distance from the top.
   */
  top: number;
  /** How much of the row's width the screen shows */
  width: number;
  /**
   * Should stay the same function between renders, or the memo has no effect.
   */
  onShowDetailsModal: (id: string) => void;
};

/** One milestone of the map in the lane of its area, with the way down to the next one. */
export const JourneyLane = memo(function JourneyLane({ item, top, width, onShowDetailsModal }: Props) {
  const lane = laneOf(item.category);
  // Never above 1: a width of 351 gives 0.9, while 390 and anything wider leave the lanes as they
  // are.
  const squeeze = Math.min(1, width / ROOMY);
  // The node gets this moved centre instead of being scaled like the way, so it keeps its shape. A
  // centre of 100 moves to 90 at a squeeze of 0.9.
  const center = lane.center * squeeze;
  const place = labelPlace(lane, center, width);
  // The stage selects the style of the way, and "missing" also recolours the pill.
  const { stage } = looks[item.state];

  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={describe(item, lane)}
      onPress={() => {
        // Comes first, so the tap is recorded before the caller opens anything.
        onMilestoneClick();
        onShowDetailsModal(item.id);
      }}
      style={[styles.row, { top }]}
    >
      {item.isTop10 && <RippleEffect leftSpaceVal={center - 30} stateVal={item.state} />}
      <Svg width={WIDTH} height={ROW_HEIGHT} style={drawing}>
        <AgeScaleComponent ageStart={item.ageStart} ageEnd={item.ageEnd} />
        <Path
          {...ways[stage]}
          d={connectorPath(lane, item.nextCategoryID)}
          transform={`scale(${squeeze} 1)`}
          fill="none"
          strokeLinecap="round"
        />
        <JourneyNode state={item.state} center={center} />
      </Svg>
      {hasNodePicture(item) && <NodePicture uri={item.videoUrl} state={item.state} center={center} />}
      <View style={[styles.label, styles[lane.side], place]}>
        <DefaultText
          size={FONT_SIZE.SMALL}
          color={Colors.white}
          style={[styles.pill, stage === 'missing' && styles.overdue]}
        >
          {item.category === lane.area ? lane.name : ''}
        </DefaultText>
        <DefaultText
          {...(squeeze < 1 ? smallName : { lines: 3, size: FONT_SIZE.LARGE })}
          type={FONT_TYPE.MEDIUM}
          style={lane.side === 'right' && styles.rightText}
        >
          {item.name}
        </DefaultText>
        <AgeRangeComponent
          ageStart={item.barScaleAgeMin}
          ageEnd={item.barScaleAgeMax}
          actualAge={item.actualAge}
          state={item.state}
          room={place.width}
        />
      </View>
    </Pressable>
  );
});

function onMilestoneClick() {
  analyticsClient.track('Milestone Detail: Milestone Node Tap', { type: 'Click' });
}

/**
 * One sentence for the whole row, since a screen reader meets the Pressable as a single button. It
 * puts the state into words, which is otherwise shown by colour and drawing.
 */
function describe({ name, state, barScaleAgeMin, barScaleAgeMax }: JourneyRow, lane: Lane): string {
  return `${name}. ${lane.name}, ${looks[state].text}. Typical at ${barScaleAgeMin} to ${barScaleAgeMax} months.`;
}

/** As far from the milestone as on a wide screen, and never beyond the edge. */
function labelPlace({ side, center, labelLeft, labelWidth }: Lane, movedTo: number, width: number) {
  // How far the squeeze has moved the centre to the left; 0 on a wide screen.
  const shift = center - movedTo;
  // The left edge stays and the width gives way, so the right edge follows the milestone and the
  // gap between them is kept.
  if (side === 'right') return { left: labelLeft, width: labelWidth - shift };
  const left = labelLeft - shift;
  // Leaves 8 free at the screen's edge. With centre 100 moved to 90, labelLeft 160, labelWidth 200
  // and a screen of 351, the label starts at 150 and is 193 wide instead of 200.
  return { left, width: Math.min(labelWidth, width - left - 8) };
}

/**
 * In a row, selfContained is spread first, so the keys after it win. The label starts 20 above its
 * row and so reaches into the space of the one before.
 */
const styles = StyleSheet.create({
  row: { ...selfContained, position: 'absolute', height: ROW_HEIGHT, width: '100%' },
  label: { position: 'absolute', top: -20, gap: 8 },
  left: { alignItems: 'flex-start' },
  right: { alignItems: 'flex-end' },
  pill: {
    overflow: 'hidden',
    paddingHorizontal: 16,
    paddingVertical: 6,
    borderRadius: 14,
    backgroundColor: Colors.themeGreen1,
  },
  overdue: { backgroundColor: Colors.mileOverdueLabelColor },
  /** A browser writes the ellipsis behind the line, where it would be cut off. */
  rightText: { textAlign: 'right', boxSizing: 'content-box', paddingRight: 20, marginRight: -20 },
});
