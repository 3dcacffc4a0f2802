/*
 * Builds the home section with the parent's steps, in one of two forms chosen by the type of the
 * steps. The first steps get a head with progress and a way to dismiss them, the day's plan a
 * title with today's date. Both then pass the same steps on to StepIndicator and end with a star
 * and a closing line.
 */
import dayjs from 'dayjs';
import { StyleSheet, View } from 'react-native';

import { ImageIconFiles } from '@/assets/Images';
import type { Navigation } from '@/common/routes';
import type { GetStartedItem } from '@/common/types';
import { cardName } from '@/common/utils/todaysPlan';
import { DefaultText } from '@/components/text/DefaultText';
import { getStartedConst } from '@/home/homeTexts';
import { DismissLink } from '@/home/sections/DismissLink';
import { HomeSectionsTitle } from '@/home/sections/HomeSectionsTitle';
import { ProgressPercentage } from '@/home/sections/steps/ProgressPercentage';
import { StepIndicator, type StepsProps } from '@/home/sections/steps/StepIndicator';
import { Colors } from '@/theme/Colors';
import { FONT_TYPE } from '@/theme/Fonts';
import { FONT_PIXEL_SIZE } from '@/theme/StyleMetrics';

const { STAR_FILLED_SVG: Star } = ImageIconFiles;

/**
 * StepsProps ties the type to the kind of items, so the steps are kept together in one object
 * below. Checking steps.type then tells TypeScript which items the list holds.
 */
type Props = StepsProps & { navigation: Navigation; dismissgetStartedHandler?: () => void };

/** What a parent can do with the child now: the first steps with the app, later the tasks of the day. */
export function HomegetStarted({ dismissgetStartedHandler, navigation, ...steps }: Props) {
  // The date is read while drawing, in the device's time zone, so it stays as it is until the next
  // render. The line's own top of 0 replaces the offset in DottedProgressBar, so with isScalable
  // each piece fills its holder and meets the next one.
  return (
    <View style={styles.section}>
      {steps.type === cardName.getStarted ? (
        <GetStartedHead first={steps.getStartedData[0]} onDismiss={dismissgetStartedHandler} />
      ) : (
        <View style={styles.titleRow}>
          <HomeSectionsTitle sectionTitle="Today’s plan" />
          <DefaultText size={FONT_PIXEL_SIZE.XX_LARGE} color={Colors.textSecondary2}>
            {dayjs().format(', MMM DD')}
          </DefaultText>
        </View>
      )}
      <View style={styles.steps}>
        <StepIndicator {...steps} navigation={navigation} isScalable conStyle={styles.line} />
        <View style={styles.closing}>
          <Star width={24} height={24} />
          <DefaultText>{getStartedConst.moreconfidentparenting}</DefaultText>
        </View>
      </View>
    </View>
  );
}

/** The service works out how far the parent has come, and says it with every step. */
function GetStartedHead({ first, onDismiss }: { first?: GetStartedItem; onDismiss?: () => void }) {
  const { getstarted, dismiss, Youare, complete } = getStartedConst;
  // Taken from the first step alone. With an empty list the head shows 0% and has no dismiss link,
  // since that also depends on the first step.
  const percentage = first?.completedPercentage ?? 0;

  return (
    <>
      <View style={[styles.titleRow, styles.apart]}>
        <HomeSectionsTitle sectionTitle={getstarted} />
        {first?.dismiss && <DismissLink onPress={onDismiss} accessibilityLabel={`${dismiss}: ${getstarted}`} />}
      </View>
      <DefaultText type={FONT_TYPE.REGULAR}>{`${Youare} ${percentage}% ${complete}`}</DefaultText>
      <ProgressPercentage completedPercentage={percentage} />
    </>
  );
}

const styles = StyleSheet.create({
  section: { gap: 8, paddingHorizontal: 16 },
  titleRow: { flexDirection: 'row', alignItems: 'center' },
  apart: { justifyContent: 'space-between', gap: 12 },
  steps: { overflow: 'hidden' },
  line: { top: 0 },
  closing: { flexDirection: 'row', alignItems: 'center', gap: 8, paddingVertical: 8, backgroundColor: Colors.white },
});
