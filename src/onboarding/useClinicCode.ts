import { useNavigation } from '@react-navigation/native';
import { useRef, useState } from 'react';
import type { TextInput } from 'react-native';

import { CLINIC_CODE_LENGTH, inviteClinic } from '@/components/invite/inviteClinic';
import { enterHome } from '@/onboarding/enterHome';
import { onBoardingTextConst } from '@/onboarding/onBoardingTextConst';
import { finishOnBoarding } from '@/onboarding/progress';
import type { StepNavigation } from '@/onboarding/stepRoutes';
import { askYesNo } from '@/platform/askYesNo';
import { failureOf } from '@/services/outcome';
import { useStore } from '@/store/hooks';
import { useLoadChildren } from '@/store/selectedChild';
import { usePress } from '@/store/usePress';

const REFUSAL_SHOWN_MS = 1000;
const { unsent, noChild, InvalidCode } = onBoardingTextConst.clinicCode;

/** The code as typed. Once complete, it invites the clinic; an accepted one ends the personalisation. */
export function useClinicCode() {
  const navigation = useNavigation<StepNavigation>();
  const invite = useInviteClinic();
  const field = useRef<TextInput>(null);
  const [code, setCode] = useState('');
  const [isRefused, setRefused] = useState(false);
  /** Can be read until the next code is typed. */
  const [refusal, setRefusal] = useState('');

  const { press: check, busy: isChecking } = usePress(async (complete: string) => {
    let { outcome, message } = await invite(complete);
    while (outcome === 'unsent' && navigation.isFocused() && (await askYesNo({ ...unsent, title: message ?? '' }))) {
      ({ outcome, message } = await invite(complete));
    }
    // The parent may have gone back meanwhile, to go on without a code.
    if (!navigation.isFocused()) return;
    if (outcome === 'accepted') {
      await finishOnBoarding();
      enterHome(navigation);
    } else if (outcome === 'refused') {
      setRefusal(message ?? InvalidCode);
      setRefused(true);
      await new Promise(resolve => setTimeout(resolve, REFUSAL_SHOWN_MS));
      setCode('');
      setRefused(false);
      field.current?.focus();
    }
  });

  const onChangeCode = (text: string) => {
    if (isChecking) return;
    const whole = text.replace(/\s/g, '');
    // A code pasted behind a begun one takes its place.
    const isPasted = whole.length - code.length >= CLINIC_CODE_LENGTH;
    const typed = isPasted ? whole.slice(-CLINIC_CODE_LENGTH) : whole.slice(0, CLINIC_CODE_LENGTH);
    setCode(typed);
    setRefusal('');
    if (typed.length < CLINIC_CODE_LENGTH) return;
    field.current?.blur();
    check(typed);
  };

  return { field, code, isChecking, isRefused, refusal, onChangeCode };
}

function useInviteClinic() {
  const store = useStore();
  const loadChildren = useLoadChildren();

  return async (clinicIcode: string): ReturnType<typeof inviteClinic> => {
    // A caregiver who came by invitation may not have seen the child's record yet.
    const failure = store.getState().child.id ? undefined : await loadChildren().then(() => undefined, failureOf);
    const family = store.getState();
    if (!family.child.id) return { outcome: 'unsent', message: failure?.message ?? noChild };
    return inviteClinic(family, { clinicEmail: '', clinicIcode });
  };
}
