/*
 * Shows the plan being made: a heading with a child's name, a ring that fills up and three rows
 * that light one after the other. The timers in usePersonalPlan drive it all and also open the
 * home screen, so the page only turns progress, isDone and name into what is seen.
 */
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { CheckCircleSvg } from '@/components/icon/CheckCircleSvg';
import { DefaultText } from '@/components/text/DefaultText';
import { onBoardingTextConst } from '@/onboarding/onBoardingTextConst';
import { LinearGradientCard } from '@/onboarding/page/LinearGradientCard';
import { OnBoardStyles } from '@/onboarding/page/OnBoardStyles';
import { ProgressRing } from '@/onboarding/page/ProgressRing';
import { TICK_MS, usePersonalPlan } from '@/onboarding/usePersonalPlan';
import { Colors } from '@/theme/Colors';

const texts = onBoardingTextConst.personalPlan;

export function PersonalPlan() {
  const { progress, isDone, name } = usePersonalPlan();
  const { height } = useWindowDimensions();
  const { top, bottom } = useSafeAreaInsets();
  // They pad the content and not the ScrollView, so its ends can be scrolled clear of the system
  // bars. A top inset of 47 gives 71.
  const insets = { paddingTop: top + 24, paddingBottom: bottom + 24 };

  // Progress goes through 0, 33.33, 66.66, 99.99 and 100, one TICK_MS apart, and the limits lie
  // between these values: 33.33 lights the first row but is below 34, 66.66 lights the second but
  // is below 67, 99.99 lights the third. isDone follows a tick later. Another gain in
  // usePersonalPlan needs other limits here.
  return (
    <LinearGradientCard startY={0.15} endY={0.8}>
      <ScrollView contentContainerStyle={[styles.content, insets]}>
        <View style={styles.heading}>
          <DefaultText style={OnBoardStyles.onBoard26SemiBoldTc} accessibilityRole="header">
            {texts.CreatingAPersonalPlanFor}
            {name}...
          </DefaultText>
          <DefaultText style={[OnBoardStyles.onBoardLargeMed, styles.twoLines]}>
            {isDone ? texts.YouReAllSet : texts.GetReadyToCelebrateYourLittleOneAchievements}
          </DefaultText>
        </View>
        <ProgressRing progress={progress} radius={height <= 700 ? 90 : 130} duration={TICK_MS} />
        <View style={styles.rows}>
          <Row text={texts.AnalyzingBabyData} isLit={progress > 0} />
          <Row text={texts.SyncingUpWithYourGoals} isLit={progress >= 34} />
          <Row text={texts.MeetingYourExpectations} isLit={progress > 67} />
        </View>
      </ScrollView>
    </LinearGradientCard>
  );
}

/**
 * Path and text share one colour, so they light up together; the circle keeps its fill.
 */
function Row({ text, isLit }: { text: string; isLit: boolean }) {
  const color = isLit ? Colors.white : Colors.darkGreyGreen;
  return (
    <View style={styles.row}>
      <CheckCircleSvg circleFillcolor={Colors.pinegreen} pathFillcolor={color} />
      <DefaultText style={[OnBoardStyles.onBoardLargeMed, { color }]}>{text}</DefaultText>
    </View>
  );
}

const styles = StyleSheet.create({
  content: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'space-evenly',
    paddingHorizontal: 24,
    gap: 24,
  },
  heading: { gap: 8 },
  /** What follows keeps its place when the shorter text comes. */
  twoLines: { minHeight: 48 },
  rows: { gap: 16 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
});
