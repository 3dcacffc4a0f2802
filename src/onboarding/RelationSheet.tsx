/*
 * Draws the sheet in which an invited caregiver picks a relation, with all state and actions
 * coming from useInvitedRelation. The invitation steers what is shown: undefined means that it
 * isn't known yet, null that it is gone, and an object brings the picker and the save button. Both
 * buttons only call back into the hook, and the sheet follows its open flag.
 */
import { StyleSheet, View } from 'react-native';

import { fullName } from '@/common/utils/childNames';
import { ButtonPrimary } from '@/components/button/ButtonPrimary';
import { invitedRelationOptions, relationLabel } from '@/components/child/relations';
import { QMPickerSelect } from '@/components/form/QMPickerSelect';
import { LoadWaiting } from '@/components/loading/LoadWaiting';
import { QMActionSheet } from '@/components/sheet/QMActionSheet';
import { DefaultText } from '@/components/text/DefaultText';
import { useInvitedRelation } from '@/onboarding/useInvitedRelation';
import { FONT_TYPE } from '@/theme/Fonts';
import { FONT_SIZE } from '@/theme/StyleMetrics';

/** Asks an invited caregiver for the relation to the shared child. */
export function RelationSheet() {
  // Kept whole as well as taken apart below, because the chosen relation and its setters are read
  // from it in the picker branch.
  const relation = useInvitedRelation();
  // An undefined invitation meets two of the conditions below, so "Later" is offered beside the
  // waiting or the failure; null meets only the second of them, and an object only the last.
  const { open, invitation, failure, reload, close } = relation;

  // Saving needs a chosen relation and is disabled while busy, so a second press can't start the
  // update again.
  return (
    <QMActionSheet open={open} disableClose accessibilityLabel="Caregiver Profile">
      <View style={styles.content}>
        <DefaultText type={FONT_TYPE.BOLD} size={FONT_SIZE.X_LARGE} accessibilityRole="header">
          Caregiver Profile
        </DefaultText>
        {invitation === undefined && <LoadWaiting what="your invitation" failure={failure} onRetry={reload} />}
        {!invitation && (
          <>
            <DefaultText style={styles.text}>
              {`${invitation === null ? 'Your invitation is no longer available. ' : ''}You can also add your relation to the child later.`}
            </DefaultText>
            <ButtonPrimary text="Later" onPress={close} hasOutline />
          </>
        )}
        {invitation && (
          <>
            <DefaultText isSensitive style={styles.text}>
              {`You were invited by ${fullName(invitation.user)} as a caregiver for ${fullName(invitation.child)}. Please add your relation to this child.`}
            </DefaultText>
            <QMPickerSelect
              label={relationLabel}
              optionItems={invitedRelationOptions}
              value={relation.relation}
              setValue={relation.setRelation}
            />
            <ButtonPrimary
              text="Save & Continue"
              onPress={relation.updateRelation}
              disabled={!relation.relation || relation.busy}
            />
          </>
        )}
      </View>
    </QMActionSheet>
  );
}

/**
 * The gap spaces whichever branch is drawn, so the blocks need no margins of their own.
 */
const styles = StyleSheet.create({
  content: { gap: 16, paddingTop: 24, paddingBottom: 32 },
  text: { fontFamily: FONT_TYPE.REGULAR, fontSize: FONT_SIZE.LARGE, lineHeight: 24 },
});
