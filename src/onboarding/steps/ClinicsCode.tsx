/*
 * Shows the field for a clinic's code and, below it, how checking it went. The hook holds the code
 * and the state of the check; this component only draws them and passes changes back. It has no
 * footer, so no button leads on from here.
 */
import { StyleSheet, View } from 'react-native';

import { DefaultText } from '@/components/text/DefaultText';
import { onBoardingTextConst } from '@/onboarding/onBoardingTextConst';
import { CodeField } from '@/onboarding/page/CodeField';
import { OnBoardStyles } from '@/onboarding/page/OnBoardStyles';
import { StepPage } from '@/onboarding/page/StepPage';
import { useClinicCode } from '@/onboarding/useClinicCode';

const texts = onBoardingTextConst.clinicCode;

/**
 * Shares number 1 with `OnBoarding`, so it must name its way back: the default would lead to
 * `AddAnotherChild`.
 */
export function ClinicsCode() {
  // A refusal takes precedence over the note that checking is under way; with neither, the line
  // stays empty but keeps its height.
  const { field, code, isChecking, isRefused, refusal, onChangeCode } = useClinicCode();

  return (
    <StepPage number={1} look="green" gradient={{ startY: 0.1, endY: 0.9 }} back="OnBoarding">
      <View style={styles.page}>
        <DefaultText style={OnBoardStyles.onBoard26SemiBoldTc} accessibilityRole="header">
          {texts.enterYourClinicsCode}
        </DefaultText>
        <CodeField
          field={field}
          label={texts.enterYourClinicsCode}
          code={code}
          isRefused={isRefused}
          onChange={onChangeCode}
        />
        <View style={styles.outcome} aria-live="polite">
          <DefaultText style={OnBoardStyles.onBoardLargeMed}>{refusal || (isChecking && texts.checking)}</DefaultText>
        </View>
      </View>
    </StepPage>
  );
}

const styles = StyleSheet.create({
  page: { gap: 24, paddingTop: 32 },
  outcome: { minHeight: 24 },
});
