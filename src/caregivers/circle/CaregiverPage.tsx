/*
 * Loads the caregivers of the given kinds for the selected child and shows them as cards, with the
 * page's own invite buttons below. A card's button stores the chosen entry and opens the sheet;
 * the sheet then shows the entry with the same `villager_id` from the current list. Changes made
 * in the sheet come back either as a reload or as a direct edit of the list. The flags of the
 * variant pass through to the cards, and `isParent` to the sheet as well.
 */
import { useNavigation } from '@react-navigation/native';
import { type ReactNode, useLayoutEffect, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { type CardVariant, CaregiverCard } from '@/caregivers/circle/CaregiverCard';
import { EditModal } from '@/caregivers/circle/EditModal';
import { EmptyState } from '@/caregivers/circle/EmptyState';
import type { CaregiverRoutes, Navigation } from '@/common/routes';
import { useOnFocus } from '@/common/useOnFocus';
import { LoadWaiting } from '@/components/loading/LoadWaiting';
import { QMActionSheet } from '@/components/sheet/QMActionSheet';
import { nameScreen } from '@/platform/sessionRecording';
import { type CaregiverEntry, fetchCaregivers } from '@/store/fetchCaregivers';
import { useStoreActions, useStoreState } from '@/store/hooks';
import { useChildData } from '@/store/useChildData';
import { Colors } from '@/theme/Colors';

type Props = CardVariant & {
  /** Follows the child's name in the header. */
  title: string;
  /** The page's name in session recordings. */
  recordedName: string;
  /**
   * The length matters: one kind is asked for by itself, several are filtered out of the full
   * list.
   */
  kinds: readonly number[];
  /** What invites somebody new. */
  children: ReactNode;
};

/** One group of the care circle: its caregivers and open invitations, and the sheet that manages them. */
export function CaregiverPage({ title, recordedName, kinds, children, ...variant }: Props) {
  const firstName = useStoreState(state => state.child.firstName ?? '');
  const { data: caregivers, failure, reload, setData } = useCaregivers(kinds);
  // Used for its `villager_id` alone. It may be out of date after a reload, which does no harm as
  // the sheet never displays it.
  const [chosen, setChildData] = useState<CaregiverEntry>();
  const [isSheetOpen, setShowEditModal] = useState(false);
  // As the service has them now: somebody else may have changed them meanwhile.
  const managed = caregivers?.find(({ villager_id }) => villager_id === chosen?.villager_id);
  useHeader(`${firstName}’s ${title}`, recordedName);

  // Handed to the cards in place of the plain setter, so that opening the sheet after a failed
  // load also starts a new one.
  const openSheet = (isOpen: boolean) => {
    // It shows how things stand: what couldn't be read is asked for again.
    if (isOpen && failure) reload();
    setShowEditModal(isOpen);
  };
  // Replaces the one entry with a changed copy and keeps the others, so the switch shows its new
  // position without waiting for a reload.
  const showPermission = (isAllowed: boolean) =>
    setData(all =>
      all.map(one => (one.villager_id === chosen?.villager_id ? { ...one, is_screening_allowed: isAllowed } : one)),
    );
  // For the sheet's content, when it is done: it hides the sheet and reads the list again.
  // Dismissing the sheet itself just hides it.
  const close = () => {
    setShowEditModal(false);
    reload();
  };

  // Old data stays visible when a reload fails, because the waiting view depends on the list being
  // absent, not on `failure`. The sheet needs a managed entry too: if a reload no longer contains
  // the chosen caregiver, it closes by itself. The invite buttons stay outside both branches, so
  // they can be used while the list loads or has failed.
  return (
    <View style={styles.page}>
      {!caregivers ? (
        <LoadWaiting what="the care circle" failure={failure} onRetry={reload} />
      ) : (
        <ScrollView contentContainerStyle={styles.list}>
          {caregivers.map(caregiver => (
            <CaregiverCard
              key={caregiver.villager_id}
              {...variant}
              caregiver={caregiver}
              setChildData={setChildData}
              setShowEditModal={openSheet}
            />
          ))}
          {caregivers.length === 0 && <EmptyState firstName={firstName} />}
        </ScrollView>
      )}
      <View style={styles.buttons}>{children}</View>
      <QMActionSheet
        open={isSheetOpen && managed !== undefined}
        onClose={() => setShowEditModal(false)}
        accessibilityLabel={managed?.name ?? 'Caregiver'}
      >
        {managed && (
          <EditModal
            childData={managed}
            isParent={variant.isParent}
            close={close}
            setRefreshData={reload}
            onPermitted={showPermission}
          />
        )}
      </QMActionSheet>
    </View>
  );
}

/** The service gives one kind alone or all of them. */
function useCaregivers(kinds: readonly number[]) {
  return useChildData(
    async childId => {
      if (kinds.length === 1) return fetchCaregivers(childId, kinds[0]);
      // `includes` compares without conversion, so `kind` is made a number first; a kind given as
      // text would otherwise match nothing.
      return (await fetchCaregivers(childId)).filter(({ kind }) => kinds.includes(Number(kind)));
    },
    { loader: 'progress' },
  );
}

/**
 * The title is set in a layout effect, before the screen is painted, and again when the child's
 * name changes. The status bar and the recorded name are set on focus instead, since another
 * screen may have changed them while this one stayed mounted beneath it.
 */
function useHeader(title: string, recordedName: string) {
  const navigation = useNavigation<Navigation<CaregiverRoutes>>();
  const setStatusBarStyle = useStoreActions(actions => actions.setStatusBarStyle);

  useLayoutEffect(() => navigation.setOptions({ title }), [navigation, title]);
  useOnFocus(() => {
    setStatusBarStyle(false);
    nameScreen(recordedName);
  });
}

const styles = StyleSheet.create({
  page: { flex: 1, padding: 16, backgroundColor: Colors.white },
  list: { flexGrow: 1, gap: 16, paddingBottom: 16 },
  buttons: { gap: 16, paddingVertical: 16 },
});
