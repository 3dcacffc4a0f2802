/*
 * Turns a list of steps into cards with a dotted line and a circle at their left. StepIndicator
 * picks the card component by the type of the steps, and Step puts the line, the circle and the
 * card together. The line and circle are placed absolutely, so the card alone gives a step its
 * height, and their percentages follow from it.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import type { Navigation } from '@/common/routes';
import type { GetStartedItem } from '@/common/types';
import { cardName } from '@/common/utils/todaysPlan';
import { CheckCircleSvg } from '@/components/icon/CheckCircleSvg';
import { DottedProgressBar } from '@/home/sections/steps/DottedProgressBar';
import { GetstartedCard } from '@/home/sections/steps/GetstartedCard';
import { TodaysPlan } from '@/home/sections/steps/TodaysPlan';
import { UnCheckCircleSvg } from '@/home/sections/steps/UnCheckCircleSvg';
import type { TodaysPlanItem } from '@/store/todaysPlanModel';

/**
 * The type tells which items the list holds, so a check on it is enough to choose the card without
 * a cast.
 */
export type StepsProps =
  | { type: typeof cardName.getStarted; getStartedData: readonly GetStartedItem[] }
  | { type: typeof cardName.todayPlan; getStartedData: readonly TodaysPlanItem[] };

type LineProps = {
  /** The line is as long as its card is high. */
  isScalable?: boolean;
  /** These three count for lines that don't scale. */
  stepCount?: number;
  /**
   * The number of dots for the last step; maxDot is for the steps before it.
   */
  minDot?: number;
  maxDot?: number;
  conStyle?: StyleProp<ViewStyle>;
  mainContainer?: StyleProp<ViewStyle>;
  circleFillcolor?: string;
  pathFillcolor?: string;
  unCheckPathFillcolor?: string;
  pathColor?: string;
};

/** Cards beside a dotted line, on which each has a circle that is ticked when it is done. */
export function StepIndicator({ navigation, ...props }: StepsProps & LineProps & { navigation: Navigation }) {
  const { type, getStartedData, ...line } = props;
  // The item is kept beside its card, because the key and the tick are read from it afterwards.
  const steps =
    type === cardName.getStarted
      ? getStartedData.map(data => ({ data, card: <GetstartedCard data={data} navigation={navigation} /> }))
      : getStartedData.map(data => ({ data, card: <TodaysPlan data={data} navigation={navigation} /> }));

  return steps.map(({ data, card }, index) => (
    // The plan's own tasks have no id.
    <Step key={`${data.id} ${index}`} {...line} index={index} isDone={Boolean(data.isChecked)}>
      {card}
    </Step>
  ));
}

type StepProps = LineProps & { index: number; isDone: boolean; children: ReactNode };

function Step({
  index,
  isDone,
  isScalable = false,
  stepCount = 5,
  minDot = 7,
  maxDot = 11,
  conStyle,
  mainContainer,
  circleFillcolor,
  pathFillcolor,
  unCheckPathFillcolor,
  pathColor,
  children,
}: StepProps) {
  // With the defaults, index 4 is the last of five and gets 7 dots, the others 11. stepCount isn't
  // taken from the list, so a caller with fixed lines and another number of steps has to pass it.
  const fixedDots = index + 1 === stepCount ? minDot : maxDot;
  // In a scalable first step the line starts at the same height as the circle, so nothing sticks
  // out above it. Later steps have their line from the very top, to join the one before.
  const circleTop = index === 0 ? '40%' : '38%';

  // The circle comes after the line so that it is drawn over it. TodaysPlan may draw nothing,
  // which leaves a step without height; when scalable, the clipping then hides its line and circle
  // as well.
  return (
    <View style={isScalable && styles.clipped}>
      <View style={[styles.side, isScalable && [styles.whole, index === 0 && { top: circleTop }], mainContainer]}>
        <DottedProgressBar numberOfDots={isScalable ? undefined : fixedDots} conStyle={conStyle} />
      </View>
      <View style={[styles.side, isScalable && { top: circleTop }]} aria-label={isDone ? 'Done' : undefined}>
        {isDone ? (
          <CheckCircleSvg circleFillcolor={circleFillcolor} pathFillcolor={pathFillcolor} />
        ) : (
          <UnCheckCircleSvg unCheckPathFillcolor={unCheckPathFillcolor} pathColor={pathColor} />
        )}
      </View>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  clipped: { overflow: 'hidden' },
  side: { position: 'absolute', top: 0, left: 0 },
  whole: { bottom: 0 },
});
