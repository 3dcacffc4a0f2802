/*
 * Lays out the full report of one screening: child, date, verdict, section rows, buttons, and a
 * card for each section that has a row. Each card reports its place on the page when it is laid
 * out, and the section rows use these places to scroll to it. The same places bring a report that
 * was opened for one section to that section. Opening the report is also recorded once for
 * analytics, along with the verdict if there is one.
 */
import { useEffect, useEffectEvent, useRef } from 'react';
import { ScrollView, View } from 'react-native';

import { Enums } from '@/common/Enums';
import { fullName } from '@/common/utils/childNames';
import { inMonths, swycPassOf } from '@/common/utils/screening';
import { DefaultText } from '@/components/text/DefaultText';
import { Disclaimer } from '@/components/text/Disclaimer';
import { recordEngagement } from '@/platform/engagement';
import { PassResult } from '@/reports/pieces/PassResult';
import { ReportButtons } from '@/reports/pieces/ReportButtons';
import { ReportItem } from '@/reports/pieces/ReportItem';
import { reportStyle } from '@/reports/pieces/reportStyle';
import { capturedBy, dayOf, prematureText } from '@/reports/pieces/reportTexts';
import type { Assessment } from '@/reports/pieces/useAssessment';
import { NextStepBox } from '@/reports/swyc/NextStepBox';
import { SectionRows } from '@/reports/swyc/SectionRows';
import { SWYCCard } from '@/reports/swyc/SWYCCard';
import { isWithoutRow, sectionsOf } from '@/reports/swyc/swycScores';
import { analyticsClient } from '@/services/analyticsClient';
import { Colors } from '@/theme/Colors';

const { DEVELOPMENTAL } = Enums.SWYCSection;

type Props = {
  result: Assessment;
  /** Opened to show one section. */
  isTabScreen?: boolean;
  /**
   * Counts only together with isTabScreen; otherwise the page stays at its top.
   */
  secId?: number;
};

/** The developmental screening: the whole, the sections, and the answers to talk about. */
export function SWYC({ result, isTabScreen = false, secId }: Props) {
  // Has three states. Only a plain false brings the box with the heading and advice; a missing
  // verdict shows the bare rows, as a pass does.
  const isPass = swycPassOf(result);
  const { page, setHeightValues, scrollToSection, stay } = useSections(isTabScreen ? secId : undefined);
  useReading(isPass);

  return (
    <ScrollView
      ref={page}
      contentContainerStyle={reportStyle.container}
      showsVerticalScrollIndicator={false}
      onTouchStart={stay}
    >
      <DefaultText isSensitive accessibilityRole="header" style={reportStyle.nameAgeTitle}>
        {`${fullName(result.child)} | ${inMonths(result.assessmentForm)} ${prematureText(result.child)}`.trim()}
      </DefaultText>
      <View style={reportStyle.row}>
        <ReportItem
          label="Screening Type"
          value={`${Enums.AssessmentKind.CHOICES[result.kind ?? 0]}: ${inMonths(result.assessmentAgeGroup)}`}
        />
        <ReportItem label="Date" value={dayOf(result.createdAt)} />
      </View>
      <View style={reportStyle.row}>
        <View style={reportStyle.column}>
          <DefaultText style={reportStyle.innerTitle}>Result</DefaultText>
          <PassResult isPass={isPass} passColor={Colors.textPrimary} />
        </View>
        <ReportItem label="Captured By" value={capturedBy(result)} isSensitive />
      </View>
      {isPass === false ? (
        <NextStepBox heading="What should I do next?" result={result} onPress={scrollToSection} />
      ) : (
        <View style={reportStyle.whatTodoNext}>
          <SectionRows result={result} onPress={scrollToSection} />
        </View>
      )}
      <ReportButtons result={result} type={Enums.AssessmentKind.SWYC} isPass={isPass} />
      {sectionsOf(result)
        .filter(({ swycSection }) => !isWithoutRow(swycSection))
        .map(score => (
          <View
            key={score.id}
            onLayout={({ nativeEvent }) => setHeightValues(nativeEvent.layout.y, score.swycSection ?? 0)}
          >
            <SWYCCard
              assessmentId={result.id}
              score={score}
              hideUnderAgeData={(result.assessmentForm ?? Infinity) <= 2 && score.swycSection === DEVELOPMENTAL}
            />
          </View>
        ))}
      <Disclaimer />
    </ScrollView>
  );
}

/**
 * Where the sections stand on the page, and the way to them. `wanted` is shown as soon as it has a place, and again when
 * answers that have come in above it move it on, until the parent touches the page. Once it is wanted no longer, the page
 * is back at its top.
 */
function useSections(wanted?: number) {
  // The places and the touch flag are refs because they change during layout and touch, and
  // nothing drawn depends on them.
  const page = useRef<ScrollView>(null);
  // Vertical offset of each card, by section number.
  const places = useRef<Record<number, number>>({});
  // Set by the first touch and not reset while the report is mounted, so that later layout changes
  // don't pull the page away from the reader.
  const isTouched = useRef(false);

  // Remembers the section of the previous run, so that the jump to the top happens only on the
  // change from a section to none. A report opened without a section never had one and is left
  // where it is.
  const lastWanted = useRef(wanted);
  useEffect(() => {
    if (lastWanted.current !== undefined && wanted === undefined) page.current?.scrollTo({ y: 0, animated: false });
    lastWanted.current = wanted;
  }, [wanted]);

  // A section that hasn't been laid out yet has no place, and the page goes to its top instead.
  const scrollToSection = (section: number) =>
    page.current?.scrollTo({ y: places.current[section] ?? 0, animated: true });

  // The place is measured from the card's parent. It serves as a scroll offset only because the
  // cards are direct children of the scroll content; a wrapper around them would make it wrong.
  const setHeightValues = (place: number, section: number) => {
    // Has to be compared before the new place is stored, or nothing would ever count as moved. A
    // wanted card laid out at 400 is scrolled to, a second report of 400 does nothing, and 520
    // scrolls again.
    const isMoved = places.current[section] !== place;
    places.current[section] = place;
    if (section === wanted && isMoved && !isTouched.current) scrollToSection(section);
  };

  return { page, setHeightValues, scrollToSection, stay: () => void (isTouched.current = true) };
}

/** Without a verdict there is nothing to tell but that the report was read. */
function useReading(isPass?: boolean) {
  // An effect event reads the current verdict without making it a dependency, so the effect below
  // runs on mount and not again when the verdict changes.
  const tell = useEffectEvent(() => {
    if (isPass !== undefined) {
      const outcome = isPass ? 'Pass' : 'Fail';
      recordEngagement(`SWYC ${outcome}`);
      analyticsClient.track(`Reports: SWYC-${outcome}`, { type: 'View' });
    }
    // Sent with or without a verdict: a failed screening sends the event for the outcome first and
    // then this one.
    analyticsClient.track('Reports: SWYC', { type: 'View' });
  });
  useEffect(() => tell(), []);
}
