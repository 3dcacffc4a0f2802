import { StyleSheet, View } from 'react-native';

import { ImageIconFiles } from '@/assets/Images';
import { removeCaregiver, setActive } from '@/caregivers/circle/caregiverChanges';
import { circleTexts as texts } from '@/caregivers/circle/circleTexts';
import screeningPermissionMutation, {
  type APIsScreeningPermissionMutation,
} from '@/caregivers/operations/__generated__/APIsScreeningPermissionMutation.graphql';
import { Enums } from '@/common/Enums';
import { Touchable } from '@/components/button/Touchable';
import { SwitchItem } from '@/components/form/SwitchItem';
import { DefaultText } from '@/components/text/DefaultText';
import { showAlert } from '@/platform/alert';
import { Picture } from '@/platform/Picture';
import { sendMutation } from '@/services/GraphqlClient';
import type { Failure } from '@/services/outcome';
import type { CaregiverEntry } from '@/store/fetchCaregivers';
import { useStoreState } from '@/store/hooks';
import { usePress } from '@/store/usePress';
import { Colors } from '@/theme/Colors';
import { FONT_TYPE } from '@/theme/Fonts';
import { FONT_SIZE } from '@/theme/StyleMetrics';

type Props = {
  childData: CaregiverEntry;
  /** Parents may always perform screenings. */
  isParent?: boolean;
  /** The caregiver was archived, restored or removed. */
  close: () => void;
  /** Asks the service again; the sheet stays open. */
  setRefreshData: () => void;
  /** Shows a permission that has just been changed, also when the service can't be asked again. */
  onPermitted: (isAllowed: boolean) => void;
};

/** The content of the sheet that manages one caregiver. */
export function EditModal({ childData, isParent = false, close, setRefreshData, onPermitted }: Props) {
  const { villager_id: id, name, email, kind, is_active: isActive, is_screening_allowed: isAllowed } = childData;
  const caregiver = { childId: useStoreState(state => state.child.id) ?? '', id };
  const isLocked = isParent || Number(kind) === Enums.VillagerKind.PHYSICIAN;

  const isDone = (failure?: Failure) => {
    if (!failure) return true;
    showAlert('ERROR', failure.message);
    // It may have been done all the same.
    setRefreshData();
    return false;
  };

  const permission = usePress(async () => {
    const input = { villagerId: id, canPerformScreening: !isAllowed };
    const { failure } = await sendMutation<APIsScreeningPermissionMutation>(screeningPermissionMutation, input);
    if (!isDone(failure)) return;
    onPermitted(!isAllowed);
    setRefreshData();
  });
  const archive = usePress(async () => isDone(await setActive(caregiver, !isActive)) && close(), {
    loader: 'progress',
  });
  const removal = usePress(async () => isDone(await removeCaregiver(caregiver)) && close(), { loader: 'progress' });
  const askToRemove = () =>
    showAlert(texts.removeQuestion, texts.removeWarning, [
      { text: texts.removeYes, style: 'destructive', onPress: removal.press },
      { text: texts.removeNo, style: 'cancel' },
    ]);

  return (
    <View style={styles.sheet}>
      <DefaultText isSensitive size={FONT_SIZE.LARGE} accessibilityRole="header">
        {name ?? email}
      </DefaultText>
      <View style={[styles.row, isLocked && styles.locked]}>
        <DefaultText type={FONT_TYPE.REGULAR}>{texts.screeningPermission}</DefaultText>
        <SwitchItem
          value={isLocked ? isParent : isAllowed}
          disabled={isLocked || permission.busy}
          onValueChange={permission.press}
          accessibilityLabel={texts.screeningPermission}
        />
      </View>
      {isActive ? (
        <Action text={texts.archive} color={Colors.themeRed} onPress={archive.press} />
      ) : (
        <>
          <Action text={texts.restore} color={Colors.textSecondary} onPress={archive.press} />
          <Action text={texts.remove} color={Colors.themeRed} onPress={askToRemove} />
        </>
      )}
      <View style={styles.note}>
        <Picture source={ImageIconFiles.INFO} style={styles.info} />
        <DefaultText type={FONT_TYPE.REGULAR} size={FONT_SIZE.SMALL} color={Colors.textCol} style={styles.noteText}>
          {texts.note}
        </DefaultText>
      </View>
    </View>
  );
}

function Action({ text, color, onPress }: { text: string; color: string; onPress: () => void }) {
  return (
    <Touchable onPress={onPress} style={styles.row}>
      <DefaultText color={color}>{text}</DefaultText>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  sheet: { paddingBottom: 24 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: 56,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: Colors.borderColor,
  },
  locked: { opacity: 0.5 },
  note: { flexDirection: 'row', alignItems: 'center', gap: 8, paddingTop: 16 },
  info: { width: 20, height: 20 },
  noteText: { flex: 1 },
});
