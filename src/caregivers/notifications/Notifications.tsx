/*
 * Shows the notifications in two lists, today's and the others, with an invitation sheet above
 * them when the route carries one. `useNotifications` supplies the rows and what can be done to
 * them, while a press goes through `useNotificationClick`, which may navigate back to this same
 * screen with an invitation in its params. The sheet then reports whether it was merely closed or
 * the list has to be read again. Which row is slid aside is known to each list alone.
 */
import { type ReactNode, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { DayCareParentInvite } from '@/caregivers/invitations/DayCareParentInvite';
import { PhysicianInvite } from '@/caregivers/invitations/PhysicianInvite';
import { NotificationItem } from '@/caregivers/notifications/NotificationItem';
import type { NotificationRow } from '@/caregivers/notifications/notificationRows';
import { notificationTexts as texts } from '@/caregivers/notifications/notificationTexts';
import type { Slide } from '@/caregivers/notifications/SwipeRow';
import { useNotificationClick } from '@/caregivers/notifications/useNotificationClick';
import { useNotifications } from '@/caregivers/notifications/useNotifications';
import { QMSTATICTEXTS } from '@/common/Constants';
import type { Invitation, RootRoutes, ScreenProps } from '@/common/routes';
import { useOnFocus } from '@/common/useOnFocus';
import { Touchable } from '@/components/button/Touchable';
import { LoadWaiting } from '@/components/loading/LoadWaiting';
import { QMActionSheet } from '@/components/sheet/QMActionSheet';
import { DefaultText } from '@/components/text/DefaultText';
import { nameScreen } from '@/platform/sessionRecording';
import { analyticsClient } from '@/services/analyticsClient';
import { useStoreActions } from '@/store/hooks';
import { Colors } from '@/theme/Colors';
import { FONT_TYPE } from '@/theme/Fonts';
import { FONT_SIZE } from '@/theme/StyleMetrics';

/** What others have done and ask for: today's news, then all that came before. */
export function Notifications({ route }: ScreenProps<RootRoutes, 'Notifications'>) {
  // Both lists and both buttons at the top work on this one set of data, so a single `reload`
  // renews everything.
  const { recent, previous, isLoaded, failure, reload, markAllReadNotif, clearAllNotif, deleteRow } =
    useNotifications();
  const onNotificationClick = useNotificationClick(reload);
  const invitation = route.params?.invitation;
  // Holds the invitation object that was closed, not a flag. The sheet is open while the route's
  // object is a different one, and `targetOf` builds a new object at each press, so pressing the
  // same notification again opens the sheet again.
  const [closed, setClosed] = useState<Invitation>();
  const closeInvitation = () => setClosed(invitation);
  const setStatusBarStyle = useStoreActions(actions => actions.setStatusBarStyle);
  // Shared by both lists, so that a row behaves alike in either.
  const list = { onPress: onNotificationClick, onDelete: deleteRow };

  useOnFocus(() => {
    setStatusBarStyle(false);
    nameScreen('Notifications');
    analyticsClient.track('In-app Notifications screen', { type: 'View' });
  });

  // Only missing data brings up the waiting view; a failure while rows are at hand leaves them on
  // the screen. The invitation sheet belongs to the view further down, so it too appears only
  // after the data has come.
  if (!isLoaded) {
    return (
      <View style={styles.page}>
        <LoadWaiting what="your notifications" failure={failure} onRetry={reload} />
      </View>
    );
  }
  return (
    <ScrollView style={styles.page} contentContainerStyle={styles.content}>
      <View style={styles.actions}>
        <Title>{texts.recent}</Title>
        <Touchable reach={12} onPress={markAllReadNotif}>
          <DefaultText type={FONT_TYPE.REGULAR} size={FONT_SIZE.LARGE} color={Colors.textSecondary}>
            {texts.markAllRead}
          </DefaultText>
        </Touchable>
        <Touchable reach={12} onPress={clearAllNotif}>
          <DefaultText type={FONT_TYPE.REGULAR} size={FONT_SIZE.LARGE} color={Colors.themeRed}>
            {texts.clearAll}
          </DefaultText>
        </Touchable>
      </View>
      <NotificationList {...list} rows={recent} emptyText={QMSTATICTEXTS.notifications.noRecentRecord} />
      <Title>{texts.previous}</Title>
      <NotificationList {...list} rows={previous} emptyText={QMSTATICTEXTS.notifications.noPreviousRecord} />
      {invitation && (
        <InvitationSheet
          invitation={invitation}
          open={invitation !== closed}
          onClose={closeInvitation}
          onCloseRefresh={() => {
            // A press that opened an invitation has skipped its refresh, so the list is read again
            // here, once the sheet is closed.
            closeInvitation();
            reload();
          }}
        />
      )}
    </ScrollView>
  );
}

function Title({ children }: { children: ReactNode }) {
  // The header role lets screen reader users jump from one list to the next.
  return (
    <DefaultText type={FONT_TYPE.BOLD} size={FONT_SIZE.X_LARGE} accessibilityRole="header">
      {children}
    </DefaultText>
  );
}

/**
 * `onPress` gets the whole row because its kind, metadata and text decide what opens; for
 * `onDelete` the id is enough.
 */
type ListProps = {
  rows: readonly NotificationRow[];
  emptyText: string;
  onPress: (row: NotificationRow) => void;
  onDelete: (id: string) => void;
};

function NotificationList({ rows, emptyText, onPress, onDelete }: ListProps) {
  // One record for the whole list, so at most one row in it is slid aside. If row a is at 1 and
  // row b is then slid to -1, the record names b, and a gets 0 and slides back. The other list has
  // its own record and doesn't notice.
  const [slid, setSlid] = useState<{ id: string; slide: Slide }>();

  // This return has to stay below `useState`, since hooks must run in the same order whether or
  // not there are rows.
  if (rows.length === 0) return <DefaultText color={Colors.textSecondary}>{emptyText}</DefaultText>;
  // Keyed by id, so a row keeps its own slide position when others above it are removed.
  return rows.map(row => (
    <NotificationItem
      key={row.id}
      data={row}
      slide={slid?.id === row.id ? slid.slide : 0}
      onSlide={slide => setSlid({ id: row.id, slide })}
      onPress={() => onPress(row)}
      onDelete={() => onDelete(row.id)}
    />
  ));
}

/**
 * `onClose` leaves the list as it is; `onCloseRefresh` also has it read again.
 */
type SheetProps = { invitation: Invitation; open: boolean; onClose: () => void; onCloseRefresh: () => void };

/** Where the parent answers the invitation that a notification has brought. Another one begins without any answer. */
function InvitationSheet({ invitation, open, ...callbacks }: SheetProps) {
  // The clinic's form gets only the id, not the notification's text.
  if (invitation.sender === 'clinic') {
    return (
      <QMActionSheet
        open={open}
        onClose={callbacks.onClose}
        setHeight
        scrollEnabled={false}
        accessibilityLabel="Invitation from a clinic"
      >
        <PhysicianInvite key={invitation.id} parentInviteId={invitation.id} {...callbacks} />
      </QMActionSheet>
    );
  }
  // Every sender but 'clinic' ends up here, so a third kind of sender would need a branch of its
  // own above.
  return (
    <QMActionSheet open={open} onClose={callbacks.onClose} accessibilityLabel="Invitation from a daycare">
      <DayCareParentInvite key={invitation.id} text={invitation.text} parentInviteId={invitation.id} {...callbacks} />
    </QMActionSheet>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.white },
  content: { gap: 16, padding: 16, paddingBottom: 40 },
  actions: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 8 },
});
