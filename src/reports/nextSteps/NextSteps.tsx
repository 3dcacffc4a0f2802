/*
 * Picks what a parent sees after a screening. A pass gets a short view of its own, and anything
 * else gets a list of referrals with one action sheet for each. The rows of the list and the
 * sheets share a single state, the referral now shown: a row sets it, the sheet with that name
 * opens, and closing clears it again. The child, the clinics and the screening to ask about are
 * loaded once here and handed down to the sheets.
 */
import { type ReactNode, useState } from 'react';

import { Enums } from '@/common/Enums';
import { getDayCareNannyPediatrician } from '@/common/utils/screening';
import { QMActionSheet } from '@/components/sheet/QMActionSheet';
import { EarlyIntervention } from '@/reports/nextSteps/EarlyIntervention';
import {
  NextStepsFailGeneric,
  NextStepsFailSWYC,
  NextStepsPass,
  type Referral,
} from '@/reports/nextSteps/NextStepsViews';
import { PrimaryCareSheet } from '@/reports/nextSteps/PrimaryCareSheet';
import { ReferToLocalSchoolDistrict } from '@/reports/nextSteps/ReferToLocalSchoolDistrict';
import { RequestDayCare } from '@/reports/nextSteps/RequestDayCare';
import { useCareProviders } from '@/reports/nextSteps/useCareProviders';
import { useReportChild } from '@/reports/nextSteps/useReportChild';
import type { Assessment } from '@/reports/pieces/useAssessment';

const { MCHAT, SWYC } = Enums.AssessmentKind;

/** A list of results doesn't name the child again. */
type Result = Pick<Assessment, 'assessmentForm' | 'swycScores'> & Partial<Pick<Assessment, 'child'>>;

type Props = {
  /** `Enums.AssessmentKind` */
  type?: number;
  /**
   * Left out, it counts as not passed, so the referrals are shown.
   */
  isPass?: boolean;
  result?: Result;
  onClose?: () => void;
};

/**
 * As a full Record it makes the compiler demand a name as soon as a new Referral is added.
 */
const names: Record<Referral, string> = {
  primaryCare: 'Primary care',
  earlyIntervention: 'Early Intervention Services',
  schoolDistrict: 'School district services',
  daycare: 'Daycare/nanny screening',
};

/** What a parent can do after a result: keep watching, or talk to somebody. */
export function NextSteps({ type = MCHAT, isPass = false, result, onClose = () => undefined }: Props) {
  // Returning before Referrals mounts means that a pass loads neither clinics nor screenings, and
  // the hooks below are never skipped halfway.
  if (isPass) return <NextStepsPass onClose={onClose} />;
  return <Referrals type={type} result={result} />;
}

function Referrals({ type, result }: { type: number; result?: Result }) {
  // One value instead of a flag per sheet, so two sheets can't be open together; undefined means
  // none.
  const [shown, setShown] = useState<Referral>();
  const child = useReportChild(result);
  const { clinics, assessmentId } = useCareProviders(child.id ?? '', type);
  // The child that came with the result goes first; a result from a list has none, and then the
  // looked-up child is used.
  const { dayCare = [], nanny = [] } = getDayCareNannyPediatrician(result?.child ?? child);
  const close = () => setShown(undefined);
  const sheet = (referral: Referral, content: ReactNode) => (
    <QMActionSheet open={shown === referral} onClose={close} accessibilityLabel={names[referral]}>
      {content}
    </QMActionSheet>
  );

  return (
    <>
      {type === SWYC ? <NextStepsFailSWYC open={setShown} result={result} /> : <NextStepsFailGeneric open={setShown} />}
      <PrimaryCareSheet open={shown === 'primaryCare'} onClose={close} child={child} clinics={clinics} />
      {sheet(
        'daycare',
        <RequestDayCare
          onClose={close}
          daycareAndNanny={{ daycare: dayCare, nanny }}
          child={child}
          assessmentId={assessmentId}
        />,
      )}
      {sheet('earlyIntervention', <EarlyIntervention child={child} screeningType={type} onClose={close} />)}
      {sheet('schoolDistrict', <ReferToLocalSchoolDistrict />)}
    </>
  );
}
