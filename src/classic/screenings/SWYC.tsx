/*
 * Shows a developmental result as a summary: title and date, the verdict, who captured it, a fold
 * with the follow-up areas, and the buttons for going on. The verdict and the permission to go on
 * are worked out by the caller, so this component holds just two pieces of state of its own, the
 * open fold and the open explanation. Presses leave in two ways: towards the full report through
 * `navigation`, or back to the caller through `modifyResponse`.
 */
import dayjs from 'dayjs';
import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { ImageIconFiles } from '@/assets/Images';
import { AboutSwyc } from '@/classic/screenings/AboutSwyc';
import { NextStepsButton } from '@/classic/screenings/NextStepsButton';
import type { Screening } from '@/classic/screenings/useChildScreenings';
import { Enums } from '@/common/Enums';
import type { Navigation, ScreeningRoutes } from '@/common/routes';
import { fullName } from '@/common/utils/childNames';
import { childAgeInMonths } from '@/common/utils/dates';
import { ButtonPrimary } from '@/components/button/ButtonPrimary';
import { Touchable } from '@/components/button/Touchable';
import { ChevronIcon } from '@/components/icon/ChevronIcon';
import { ImageIcon } from '@/components/icon/ImageIcon';
import { lazyScreen } from '@/components/navigation/lazyScreen';
import { ClinicalStyles } from '@/components/screening/ClinicalStyles';
import { DefaultText } from '@/components/text/DefaultText';
import { type Verdict, VerdictText } from '@/screening/hub/ResultCard';
import { useStoreState } from '@/store/hooks';
import { Colors } from '@/theme/Colors';
import { FONT_TYPE } from '@/theme/Fonts';
import { FONT_SIZE } from '@/theme/StyleMetrics';

/**
 * Rendered inside the opened fold, so a reader who leaves the fold closed does not mount these
 * rows.
 */
const SectionRows = lazyScreen(
  () => import('@/reports/screens').then(m => m.SectionRows),
  () => null,
);

/** In months: from then on the answers stay as they are. */
const END_OF_CHANGES = 66;

/**
 * The parent computes `verdict` once and passes it down, so the text under "Result" and the
 * `isPass` of the next steps rest on the same judgement.
 */
type Props = {
  assessment: Screening;
  verdict: Verdict;
  /** It is the latest result, and no new screening waits. */
  canGoOn: boolean;
  /**
   * Gets the id of the result on show; what changing the answers involves is left to the caller.
   */
  modifyResponse: (assessmentId: string) => void;
  navigation: Navigation<ScreeningRoutes>;
};

/** What a developmental screening has found, in short. */
export function SWYC({ assessment, verdict, canGoOn, modifyResponse, navigation }: Props) {
  // The date of birth decides whether the answers can still be changed. The comparison with
  // `END_OF_CHANGES` is strict: at 65 months "Modify Responses" is offered, at 66 it is gone,
  // while the next steps stay in both cases.
  const dob = useStoreState(state => state.child.dob);
  // The areas are mounted when the fold opens and unmounted when it closes, so state inside the
  // rows does not outlast a closing.
  const [areAreasOpen, setAreasOpen] = useState(false);
  const [isAboutOpen, setAboutOpen] = useState(false);
  const { id: assessmentId, villager, createdAt } = assessment;
  // A screening without a kind is titled with choice 0. An age group of 24 gives a title that ends
  // in ": 24 Months"; the same title names the info button and the explanation.
  const title = `${Enums.AssessmentKind.CHOICES[assessment.kind ?? 0]}: ${assessment.assessmentAgeGroup} Months`;
  // Compared with `false` on purpose of strictness: a verdict that is neither true nor false
  // leaves the result as plain text instead of a link to the report.
  const needsTalk = verdict.isWell === false;
  // Opens the report as a whole. The rows of the fold go to the same route but add `isTabScreen`
  // and the `secId` of the pressed section.
  const openReport = () => navigation.navigate('SWYCFullReport', { assessmentId });

  return (
    <View style={styles.summary}>
      <View style={ClinicalStyles.flexRow}>
        <View style={styles.title}>
          <DefaultText lines={1} type={FONT_TYPE.BOLD} size={FONT_SIZE.LARGE} style={styles.shrinks}>
            {title}
          </DefaultText>
          <ImageIcon
            source={ImageIconFiles.INFO}
            accessibilityLabel={`About ${title}`}
            onPress={() => setAboutOpen(true)}
          />
          <AboutSwyc open={isAboutOpen} title={title} onClose={() => setAboutOpen(false)} />
        </View>
        <DefaultText type={FONT_TYPE.REGULAR}>{dayjs(createdAt).format('DD MMM YYYY')}</DefaultText>
      </View>
      <View style={styles.facts}>
        <Fact label="Result" width="55%">
          <Touchable
            disabled={!needsTalk}
            onPress={openReport}
            accessibilityRole={needsTalk ? 'link' : 'text'}
            reach={10}
            style={styles.result}
          >
            <VerdictText {...verdict} />
          </Touchable>
        </Fact>
        <Fact label="Captured by" width="40%">
          <DefaultText lines={1} isSensitive>
            {villager?.user ? fullName(villager.user) : 'Not Available'}
          </DefaultText>
        </Fact>
      </View>
      <Touchable
        onPress={() => setAreasOpen(!areAreasOpen)}
        accessibilityLabel="Follow-up Areas"
        aria-expanded={areAreasOpen}
        reach={13}
        style={styles.toggle}
      >
        <ChevronIcon collapsed={!areAreasOpen} />
      </Touchable>
      {areAreasOpen && (
        <View>
          <DefaultText type={FONT_TYPE.REGULAR} color={Colors.textCol}>
            Follow-up Areas
          </DefaultText>
          <SectionRows
            result={assessment}
            onPress={secId => navigation.navigate('SWYCFullReport', { assessmentId, isTabScreen: true, secId })}
          />
        </View>
      )}
      {canGoOn && (
        <View style={styles.buttons}>
          <NextStepsButton type={Enums.AssessmentKind.SWYC} isPass={verdict.isWell} result={assessment} />
          {childAgeInMonths(dob) < END_OF_CHANGES && (
            <ButtonPrimary hasOutline text="Modify Responses" onPress={() => modifyResponse(assessmentId)} />
          )}
        </View>
      )}
    </View>
  );
}

/**
 * A label above its content. The widths are shares of the row: 55% and 40% leave 5%, which
 * `space-between` puts between the two facts.
 */
function Fact({ label, width, children }: { label: string; width: `${number}%`; children: ReactNode }) {
  return (
    <View style={[styles.fact, { width }]}>
      <DefaultText type={FONT_TYPE.REGULAR} color={Colors.textCol}>
        {label}
      </DefaultText>
      {children}
    </View>
  );
}

/**
 * React Native does not shrink flex children by default. Both the title's row and its text
 * therefore need `flexShrink`, or a long title would push the date out instead of being cut to one
 * line.
 */
const styles = StyleSheet.create({
  summary: { gap: 16 },
  title: { flexShrink: 1, flexDirection: 'row', alignItems: 'center', gap: 8 },
  shrinks: { flexShrink: 1 },
  facts: { flexDirection: 'row', justifyContent: 'space-between' },
  fact: { gap: 8 },
  result: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  toggle: { alignSelf: 'center' },
  buttons: { gap: 12 },
});
