/*
 * Shows the sheet for contacting the child's clinic, whose content and footer follow from three
 * things: the loaded clinics, whether the parent is adding one, and whether an appointment has
 * been requested. With a clinic the footer sends the request, and without one it switches the
 * sheet to the invitation form. Closing after an invitation reloads the clinics, so that the next
 * opening can offer the appointment.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { ImageIconFiles } from '@/assets/Images';
import requestAppointmentMutation, {
  type APIsRequestAppointmentMutation,
} from '@/caregivers/operations/__generated__/APIsRequestAppointmentMutation.graphql';
import type { Child } from '@/common/types';
import { ButtonPrimary } from '@/components/button/ButtonPrimary';
import { LoadWaiting } from '@/components/loading/LoadWaiting';
import { QMActionSheet } from '@/components/sheet/QMActionSheet';
import { DefaultText } from '@/components/text/DefaultText';
import { TextConstant } from '@/components/text/TextConstant';
import { showAlert } from '@/platform/alert';
import { Picture } from '@/platform/Picture';
import { InviteClinic } from '@/reports/nextSteps/InviteClinic';
import type { useCareProviders } from '@/reports/nextSteps/useCareProviders';
import { QuestionBox } from '@/reports/pieces/QuestionBox';
import { sendMutation } from '@/services/GraphqlClient';
import type { CaregiverEntry } from '@/store/fetchCaregivers';
import { usePress } from '@/store/usePress';
import { Colors } from '@/theme/Colors';
import { FONT_TYPE } from '@/theme/Fonts';
import { FONT_SIZE } from '@/theme/StyleMetrics';

type Props = {
  open: boolean;
  onClose: () => void;
  child: Partial<Child>;
  /**
   * Taken from the hook itself, so the prop changes along with what the hook returns.
   */
  clinics: ReturnType<typeof useCareProviders>['clinics'];
};

/** Asks the child's clinic for an appointment, or adds a clinic. */
export function PrimaryCareSheet({ open, onClose, child, clinics }: Props) {
  // Only the first clinic is offered. Undefined has two meanings here, still loading or no clinic
  // at all, so the code below also looks at clinics.data to tell them apart.
  const clinic = clinics.data?.[0];
  const [isInviting, setInviting] = useState(false);
  // Nothing sets it back, so closing and reopening the sheet still shows the check mark instead of
  // the button for as long as this component stays mounted.
  const [isRequested, setRequested] = useState(false);
  const { press: requestAppointment, busy } = usePress(async () => {
    const { data, failure } = await sendMutation<APIsRequestAppointmentMutation>(requestAppointmentMutation, {
      childId: child.id,
      clinicId: clinic?.clinic_id,
    });
    // Both early returns come before setRequested, so after an error the button stays and the
    // parent can try again.
    if (failure) return showAlert('Error', failure.message);
    // Only an explicit false counts as a refusal; a reply without a success value goes on as
    // submitted.
    if (data.requestAppointment?.success === false) return showAlert('Error', 'Something went wrong!');
    setRequested(true);
    showAlert(
      `Your request for an appointment has been submitted to ${clinic?.name}. Expect a follow-up call for details. If you do not hear from your clinic within the next week, please call directly to schedule.`,
    );
  });

  // Serves the sheet and the invitation form alike, so that leaving either way runs the same
  // steps.
  const close = () => {
    // A clinic that was added by its code follows the child at once.
    if (isInviting) clinics.reload();
    // Without this the next opening would start in the invitation form again.
    setInviting(false);
    onClose();
  };

  // The order matters: a request that has been made wins over the clinic, otherwise the button
  // would come back and invite a second request.
  const footer = () =>
    isRequested ? (
      <View style={styles.requested}>
        <Picture source={ImageIconFiles.GREEN_CHECK} style={styles.check} />
        <DefaultText type={FONT_TYPE.BOLD} color={Colors.themeGreen}>
          Appointment Requested
        </DefaultText>
      </View>
    ) : clinic ? (
      <ButtonPrimary text="Request Appointment" onPress={requestAppointment} disabled={busy} />
    ) : (
      <ButtonPrimary text="Add Clinic/Primary Care" onPress={() => setInviting(true)} />
    );

  // The first match wins. The form stays only while no clinic is known. After that, undefined data
  // gives the waiting view with its retry, an empty list gives the hint to add a physician, and a
  // list with a clinic gives its name.
  const content = () => {
    if (isInviting && !clinic) return <InviteClinic child={child} onClose={close} />;
    if (clinics.data) return <ContactPrimaryCare clinic={clinic} />;
    return <LoadWaiting what="your child’s clinic" failure={clinics.failure} onRetry={clinics.reload} />;
  };

  // The footer waits for the data, because before that a missing clinic can't be told from one not
  // loaded yet, and the parent would be asked to add a clinic that may exist. The invitation form
  // is shown without it.
  return (
    <QMActionSheet
      open={open}
      onClose={close}
      RenderFooter={clinics.data && !isInviting ? footer : undefined}
      accessibilityLabel={isInviting ? 'Add Clinic' : 'Primary care'}
    >
      {content()}
    </QMActionSheet>
  );
}

/**
 * An absent clinic means that none was found, not that it is still loading; the caller renders
 * this only once the list is there.
 */
function ContactPrimaryCare({ clinic }: { clinic?: CaregiverEntry }) {
  return (
    <View style={styles.content}>
      <DefaultText size={FONT_SIZE.X_LARGE} style={styles.title} accessibilityRole="header">
        Contact Your Child’s Primary Care
      </DefaultText>
      <QuestionBox questionData={TextConstant.ContactPrimaryCareDetails} />
      <DefaultText type={FONT_TYPE.REGULAR} style={styles.text}>
        {clinic ? (
          <>
            We recommend making an appointment with <DefaultText>{clinic.name}</DefaultText>
          </>
        ) : (
          'It looks like you haven’t added a physician. Click the button below to add your physician.'
        )}
      </DefaultText>
    </View>
  );
}

const styles = StyleSheet.create({
  content: { gap: 16, paddingBottom: 120 },
  title: { textAlign: 'center' },
  text: { lineHeight: 21 },
  requested: { height: 50, flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 8 },
  check: { width: 20, height: 20 },
});
