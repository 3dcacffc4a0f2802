/*
 * Lets a parent ask the child's daycare teachers and nannies to fill in a screening too. If at
 * least one caregiver is linked, a form with two columns of checkboxes collects the ids and sends
 * them in one mutation; otherwise the parent is offered to invite somebody by link. The ticked ids
 * live in the form, and the columns and boxes only show them and report presses back. Those who
 * haven't joined are listed but can't be chosen.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { ImageIconFiles, ImagesFile } from '@/assets/Images';
import { QMSTATICTEXTS } from '@/common/Constants';
import { Enums } from '@/common/Enums';
import type { Child } from '@/common/types';
import { fullName } from '@/common/utils/childNames';
import { ButtonPrimary } from '@/components/button/ButtonPrimary';
import { Touchable } from '@/components/button/Touchable';
import { useInviteByLink } from '@/components/invite/useInviteByLink';
import { DefaultText } from '@/components/text/DefaultText';
import { showAlert } from '@/platform/alert';
import { Picture } from '@/platform/Picture';
import requestReactDaycareMutation, {
  type APIsRequestReactDaycareMutation,
} from '@/screening/operations/__generated__/APIsRequestReactDaycareMutation.graphql';
import { sendMutation } from '@/services/GraphqlClient';
import { usePress } from '@/store/usePress';
import { Colors } from '@/theme/Colors';
import { FONT_SIZE } from '@/theme/StyleMetrics';

/**
 * The failure texts are renamed because submit below has a failure of its own, the one returned by
 * the mutation.
 */
const { success, failure: refused, introduction } = QMSTATICTEXTS.requestDaycare;

/**
 * Follows the shape of a query result, where an entry, its node and the user may each be missing,
 * so every reader has to check on the way down.
 */
type Caregiver =
  | {
      readonly node?: {
        readonly id: string;
        /** Missing until the caregiver has joined. */
        readonly user?: { readonly firstName?: string | null; readonly lastName?: string | null } | null;
      } | null;
    }
  | null
  | undefined;

type Props = {
  onClose: () => void;
  daycareAndNanny: { daycare: readonly Caregiver[]; nanny: readonly Caregiver[] };
  child: Partial<Child>;
  assessmentId?: string;
};

/** Asks those who care for the child by day how they see the same things. */
export function RequestDayCare({ daycareAndNanny: { daycare, nanny }, ...rest }: Props) {
  // A caregiver who hasn't joined yet counts here as well: the parent then sees the greyed row
  // rather than the invitation.
  return (
    <View style={styles.content}>
      <Touchable
        style={styles.title}
        onPress={() => showAlert(introduction.heading, introduction.body, [{ text: introduction.buttonText.close }])}
      >
        <Picture source={ImageIconFiles.INFO} style={styles.info} />
        <DefaultText size={FONT_SIZE.LARGE}>Request Daycare/Nanny Screening</DefaultText>
      </Touchable>
      {daycare.length || nanny.length ? (
        <Request {...rest} daycare={daycare} nanny={nanny} />
      ) : (
        <Invite onClose={rest.onClose} child={rest.child} />
      )}
    </View>
  );
}

/**
 * Lifts daycare and nanny out of their object, so the form takes them as plain props next to the
 * others.
 */
type RequestProps = Omit<Props, 'daycareAndNanny'> & Props['daycareAndNanny'];

function Request({ onClose, daycare, nanny, child, assessmentId }: RequestProps) {
  // Holds ids, not caregivers, so a tick outlasts a reload that brings new objects for the same
  // people.
  const [ticked, setTicked] = useState<readonly string[]>([]);
  const isTicked = (id: string) => ticked.includes(id);
  // Worked out anew from the current lists, so an id that has left them is no longer sent even if
  // it is still ticked. The order is that of the lists, not of the ticks: with daycare a and b,
  // nanny c, and c ticked before a, the result is a, c.
  const villagers = [...daycare, ...nanny].flatMap(caregiver => caregiver?.node?.id ?? []).filter(isTicked);
  // Builds a new array each time, since React wouldn't render again for the same array changed in
  // place.
  const toggle = (id: string) => setTicked(isTicked(id) ? ticked.filter(one => one !== id) : [...ticked, id]);

  const { press: submit, busy } = usePress(
    async () => {
      // The villagers are never empty at this point, as the button is disabled until one is
      // ticked. The assessmentId can be undefined, for instance when no screening of the kind has
      // been completed.
      const input = { childId: child.id, assessmentId, villagers };
      const { failure } = await sendMutation<APIsRequestReactDaycareMutation>(requestReactDaycareMutation, input);
      // Either outcome is told in an alert. When the sheet stays open after a failure, the ticks
      // are kept, so sending again takes one press.
      if (failure) showAlert(refused.heading, failure.message, [{ text: refused.buttonText, style: 'destructive' }]);
      else showAlert(success.heading, success.body, [{ text: success.buttonText }]);
      // What may have got lost on the way can be sent again at once.
      if (!failure || failure.fromService) onClose();
    },
    { loader: 'progress' },
  );

  return (
    <>
      <View style={styles.columns}>
        <Column title="Daycare Teacher" caregivers={daycare} isTicked={isTicked} onToggle={toggle} />
        <Column title="Nanny" caregivers={nanny} isTicked={isTicked} onToggle={toggle} />
      </View>
      <ButtonPrimary text="Submit Request" onPress={submit} disabled={busy || !villagers.length} />
      <ButtonPrimary text="Dismiss" onPress={onClose} hasOutline allowBtnShadow={false} />
    </>
  );
}

type ColumnProps = {
  title: string;
  caregivers: readonly Caregiver[];
  isTicked: (id: string) => boolean;
  onToggle: (id: string) => void;
};

/**
 * An empty list shows a disabled N/A box, so that the column isn't blank beside the other one.
 * Entries without a node are skipped. A caregiver without a user gets a disabled box, which is
 * what keeps such ids out of the request. The press handler needs the non-null assertion because
 * TypeScript doesn't carry the check on node into the callback.
 */
function Column({ title, caregivers, isTicked, onToggle }: ColumnProps) {
  return (
    <View style={styles.column}>
      <DefaultText>{title}</DefaultText>
      {!caregivers.length && <CustomCheckBox label="N/A" value={false} disabled />}
      {caregivers.map(
        caregiver =>
          caregiver?.node && (
            <CustomCheckBox
              key={caregiver.node.id}
              label={caregiver.node.user ? fullName(caregiver.node.user) : ''}
              value={isTicked(caregiver.node.id)}
              onValueChange={() => onToggle(caregiver.node!.id)}
              disabled={!caregiver.node.user}
            />
          ),
      )}
    </View>
  );
}

/**
 * The box has no state of its own: value comes from outside, and a press only asks for a change.
 */
type BoxProps = { label: string; value: boolean; onValueChange?: () => void; disabled?: boolean };

/**
 * Disabled goes before value, so a disabled box is drawn grey and unchecked in any case. An empty
 * label belongs to somebody who hasn't joined; nothing is written beside the box then, but a
 * screen reader gets words for it.
 */
function CustomCheckBox({ label, value, onValueChange, disabled }: BoxProps) {
  const { CHECKBOX_CHECK, CHECKBOX_UNCHECK, CHECKBOX_UNCHECK_GREY } = ImagesFile.Milestone;
  return (
    <Touchable
      accessibilityRole="checkbox"
      accessibilityLabel={label || 'Has not joined yet'}
      aria-checked={value}
      disabled={disabled}
      onPress={onValueChange}
      style={styles.choice}
    >
      <Picture
        source={disabled ? CHECKBOX_UNCHECK_GREY : value ? CHECKBOX_CHECK : CHECKBOX_UNCHECK}
        style={styles.box}
      />
      <DefaultText isSensitive color={disabled ? Colors.textCol : Colors.textPrimary} style={styles.name}>
        {label}
      </DefaultText>
    </Touchable>
  );
}

function Invite({ onClose, child }: Pick<Props, 'onClose' | 'child'>) {
  // Both buttons share one busy flag, so a second invitation can't be started while the first is
  // under way.
  const { press: invite, busy } = useInviteByLink(child, { loader: 'progress' });
  const { DAYCARE, NANNY } = Enums.VillagerKind;

  return (
    <>
      <DefaultText style={styles.text}>
        Looks like you don’t have a daycare or nanny caregiver linked yet. Add one now and request a screening.
      </DefaultText>
      <ButtonPrimary text="Invite Daycare" onPress={() => invite(DAYCARE)} disabled={busy} />
      <ButtonPrimary
        text="Invite Nanny"
        onPress={() => invite(NANNY)}
        disabled={busy}
        hasOutline
        allowBtnShadow={false}
      />
      <Touchable onPress={onClose} style={styles.dismiss}>
        <DefaultText color={Colors.textCol}>Dismiss</DefaultText>
      </Touchable>
    </>
  );
}

const styles = StyleSheet.create({
  content: { gap: 16, paddingBottom: 24 },
  title: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 8, minHeight: 44 },
  info: { width: 18, height: 18 },
  columns: { flexDirection: 'row', gap: 16 },
  column: { flex: 1 },
  choice: { flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: 44 },
  box: { width: 24, height: 24 },
  name: { flex: 1, textTransform: 'capitalize' },
  text: { textAlign: 'center', lineHeight: 21 },
  dismiss: { alignItems: 'center', justifyContent: 'center', minHeight: 44 },
});
