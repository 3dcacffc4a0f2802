/*
 * Loads one autism screening by its id and shows a waiting view with a retry until the data is
 * there, then the report. The verdict comes from risksOf both for the page and for the tracking,
 * so what the parent reads and what is recorded follow the same rule. The assessment is passed
 * down into the title, the result, the advice and the buttons, while a hook beside the rendering
 * tells the engagement, session recording and analytics services about the visit.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { ScrollView, View } from 'react-native';

import { Enums } from '@/common/Enums';
import { fullName } from '@/common/utils/childNames';
import { LoadWaiting } from '@/components/loading/LoadWaiting';
import { DefaultText } from '@/components/text/DefaultText';
import { Disclaimer } from '@/components/text/Disclaimer';
import { recordEngagement } from '@/platform/engagement';
import { nameScreen } from '@/platform/sessionRecording';
import { RiskResult } from '@/reports/mchat/RiskResult';
import { adviceFor, type Risk, risksOf } from '@/reports/mchat/riskTexts';
import { ScoreCard } from '@/reports/mchat/ScoreCard';
import { ReportButtons } from '@/reports/pieces/ReportButtons';
import { ReportItem } from '@/reports/pieces/ReportItem';
import { reportStyle } from '@/reports/pieces/reportStyle';
import { capturedBy, dayOf, prematureText, relationOf } from '@/reports/pieces/reportTexts';
import { type Assessment, useAssessment } from '@/reports/pieces/useAssessment';
import { analyticsClient } from '@/services/analyticsClient';

/** The autism screening: what was found, and what to do next. */
export function MCHATFullReport({ assessmentId }: { assessmentId: string }) {
  const { data, failure, reload } = useAssessment(assessmentId);
  // Called ahead of the branch on data, because hooks must run in the same order at every render.
  // It therefore has to accept undefined while the assessment is loading.
  useReading(data);

  return data ? (
    <MchatReport assessment={data} />
  ) : (
    <LoadWaiting what="this report" failure={failure} onRetry={reload} />
  );
}

export function MchatReport({ assessment }: { assessment: Assessment }) {
  // When a follow-up counts, counting is the very same object as followup, otherwise the same as
  // first. ScoreCard compares them by identity, so hand them on as they are and not as copies.
  const { first, followup, counting, isPass } = risksOf(assessment);

  return (
    <ScrollView contentContainerStyle={reportStyle.container}>
      <View style={reportStyle.reportContainer}>
        <DefaultText isSensitive accessibilityRole="header" style={reportStyle.nameAgeTitle}>
          {titleOf(assessment)}
        </DefaultText>
        <View style={reportStyle.row}>
          <ReportItem
            label="Screening Type"
            value={`MCHAT-R${followup ? ' ; R/F' : ''}`}
            style={reportStyle.wideColumn}
          />
          <ReportItem label="Date" value={dayOf(assessment.createdAt)} />
        </View>
        <View>
          <DefaultText style={reportStyle.innerTitle}>Result</DefaultText>
          <RiskResult risk={counting} />
        </View>
        <View style={reportStyle.row}>
          <ReportItem label="Captured By" value={capturedBy(assessment)} isSensitive style={reportStyle.wideColumn} />
          <ReportItem label="Relationship" value={relationOf(assessment)} />
        </View>
        <WhatNext level={counting.level} />
        <ReportButtons result={assessment} type={Enums.AssessmentKind.MCHAT} isPass={isPass} />
      </View>
      <ScoreCard first={first} followup={followup} counting={counting} />
      <Disclaimer />
    </ScrollView>
  );
}

/** "Ella Lindqvist | 24 Months , 6 Weeks Premature" */
export function titleOf({ child, assessmentAgeGroup }: Pick<Assessment, 'child' | 'assessmentAgeGroup'>): string {
  // The plural s is added to whatever the group says: "24 Month" becomes "24 Months". A null or
  // empty group gives "N/A".
  const age = assessmentAgeGroup ? `${assessmentAgeGroup}s` : 'N/A';
  return `${fullName(child)} | ${age} ${prematureText(child)}`.trim();
}

function WhatNext({ level }: Pick<Risk, 'level'>) {
  // A missing level is looked up as 0, which is none of the three levels that have advice, so the
  // whole block is left out.
  const advice = adviceFor[level ?? 0];
  if (!advice) return null;

  return (
    <View style={reportStyle.whatTodoNext}>
      <DefaultText style={reportStyle.nameAgeTitle}>What should I do next?</DefaultText>
      <DefaultText style={reportStyle.whatShouldDoText}>
        {'Your child displayed '}
        <DefaultText color={advice.color} style={reportStyle.highLightText}>
          {advice.risk}
        </DefaultText>
        {` ${advice.rest}`}
      </DefaultText>
    </View>
  );
}

/** Told each time that the page comes to the front, and when its result arrives: then also what that was. */
function useReading(assessment: Assessment | undefined) {
  const isFocused = useIsFocused();
  // An effect event sees the assessment of the latest render without being a dependency itself, so
  // the effect below can choose what triggers it.
  const tell = useEffectEvent(() => {
    const isPass = assessment && risksOf(assessment).isPass;
    // False is a verdict here and undefined is none, hence the comparison instead of a plain truth
    // test. Undefined covers both a report that is still loading and one without a level. Past
    // this check the assessment must exist, which is what the assertion inside relies on.
    if (isPass !== undefined) {
      const outcome = isPass ? 'Pass' : 'Fail';
      const { riskScore, riskLevel } = assessment!;
      recordEngagement(`MCHAT ${outcome}`, { riskScore, riskLevel });
      analyticsClient.track(`Reports: MCHAT-${outcome}`, { type: 'View' });
    }
    nameScreen('Detailed MCHAT Report');
    analyticsClient.track('Reports: MCHAT', { type: 'View' });
  });
  // The id stands in for the object, so a reload that brings a new object for the same assessment
  // is not told again. A focused page that starts without data runs this twice, with an undefined
  // id and then with the loaded one, and can name the outcome only at the second run.
  useEffect(() => {
    if (isFocused) tell();
  }, [isFocused, assessment?.id]);
}
