/*
 * Pairs a button with the sheet it opens and keeps the open state to itself. The next steps are
 * imported lazily from the report screens.
 */
import { useState } from 'react';

import type { Screening } from '@/classic/screenings/useChildScreenings';
import { ButtonPrimary } from '@/components/button/ButtonPrimary';
import { lazyScreen } from '@/components/navigation/lazyScreen';
import { QMActionSheet } from '@/components/sheet/QMActionSheet';

const NextSteps = lazyScreen(() => import('@/reports/screens').then(m => m.NextSteps));

type Props = { result: Screening; /** `Enums.AssessmentKind` */ type: number; isPass?: boolean };

/**
 * The props are handed on whole, so NextSteps receives result, type and isPass unchanged, plus
 * close to dismiss the sheet from inside.
 */
export function NextStepsButton(steps: Props) {
  const [isOpen, setOpen] = useState(false);
  const close = () => setOpen(false);

  return (
    <>
      <ButtonPrimary text="Next Steps" onPress={() => setOpen(true)} />
      <QMActionSheet open={isOpen} onClose={close} accessibilityLabel="Next Steps">
        <NextSteps {...steps} onClose={close} />
      </QMActionSheet>
    </>
  );
}
