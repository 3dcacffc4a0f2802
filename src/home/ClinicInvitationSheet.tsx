/*
 * Asks the server for a clinic's invitation once the home is free to show one, and opens a sheet
 * if it still waits for an answer. `isDue` gates the question, and raising `looks` asks it again.
 * After an answer the store's wish to show invitations is kept, so that a further one can follow;
 * closing without an answer drops it. Two shared values tell the rest of the home whether the
 * sheet is open and whether the last look failed.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react';

import getClinicsInvitation, {
  type apiClinicsInvitationQuery,
} from '@/caregivers/operations/__generated__/apiClinicsInvitationQuery.graphql';
import { Enums } from '@/common/Enums';
import { lazyScreen } from '@/components/navigation/lazyScreen';
import { QMActionSheet } from '@/components/sheet/QMActionSheet';
import { isClinicAsking, isClinicUnknown, useIsHomeCovered } from '@/home/notices/homeTurns';
import { useIsHomeOpen } from '@/home/useMayInterrupt';
import { fetchQuery } from '@/services/GraphqlClient';
import { failureOf } from '@/services/outcome';
import { useStoreActions, useStoreState } from '@/store/hooks';
import { useOnReturn } from '@/store/useOnReturn';

const PhysicianInvite = lazyScreen(() => import('@/caregivers/screens').then(m => m.PhysicianInvite));

type ClinicInvitation = apiClinicsInvitationQuery['response']['patientInvitation'];

/** Shows a clinic's invitation that still waits for an answer: one that a notification brought, or any. */
export function ClinicInvitationSheet() {
  const childId = useStoreState(state => state.child.id);
  const parentInviteId = useStoreState(state => state.parentInviteId);
  const showClinicInvite = useStoreState(state => state.showClinicInvite);
  const { setParentInviteId, setShowClinicInvite } = useStoreActions(actions => actions);
  const [invitation, setInvitation] = useState<ClinicInvitation>(null);
  const [isOpen, setOpen] = useState(false);
  const isHomeCovered = useIsHomeCovered();
  // A prompt that is due may stay unanswered for days: the sheet only waits while one is open.
  const isDue = useIsHomeOpen() && !isHomeCovered && Boolean(childId) && (parentInviteId !== null || showClinicInvite);

  // Only its change matters: the effect that asks depends on it.
  const [looks, setLooks] = useState(0);
  // A ref, so that `close` sees the mark at once, even from a function made before the answer.
  const isAnswered = useRef(false);
  // Also when the last look is still without an answer.
  useOnReturn(() => !isOpen && setLooks(looks + 1));

  useEffect(() => isClinicAsking.set(isOpen), [isOpen]);

  // Runs when the sheet is closed, and also when a look finds nothing to answer.
  const close = () => {
    setOpen(false);
    // The id has had its turn. A further look asks with null, for whichever invitation waits.
    setParentInviteId(null);
    // With the id gone as well, `isDue` turns false and the asking stops.
    if (!isAnswered.current) return setShowClinicInvite(false);
    // Another clinic may be waiting, too.
    isAnswered.current = false;
    setLooks(looks + 1);
  };
  const closeAnswered = () => {
    // The mark makes the next `close` look again instead of ending the matter.
    isAnswered.current = true;
    setOpen(false);
  };

  // An effect event, so it reads the current id without being a dependency itself.
  const check = useEffectEvent(async (isWanted: () => boolean) => {
    const variables = { id: parentInviteId };
    const { patientInvitation } = await fetchQuery<apiClinicsInvitationQuery>(getClinicsInvitation, variables);
    // The home may have been covered, or the id changed, while the answer was on its way.
    if (!isWanted()) return;
    // Covers a missing invitation as well as one whose status has moved on.
    if (patientInvitation?.status !== Enums.InvitationStatus.INVITED) return close();
    setInvitation(patientInvitation);
    setOpen(true);
  });
  useEffect(() => {
    if (!isDue) return undefined;
    let isWanted = true;
    isClinicUnknown.set(false);
    check(() => isWanted).catch(error => {
      failureOf(error);
      // A failed look isn't repeated by itself: it takes a return to the app or another change of
      // the dependencies.
      if (isWanted) isClinicUnknown.set(true);
    });
    return () => {
      // Each new look, and unmounting, makes the running one void, so a late answer can't open the
      // sheet.
      isWanted = false;
    };
  }, [isDue, parentInviteId, looks]);

  return (
    <QMActionSheet
      open={isOpen}
      onClose={close}
      setHeight
      scrollEnabled={false}
      accessibilityLabel="Invitation from a clinic"
    >
      {invitation && (
        <PhysicianInvite
          key={invitation.id}
          parentInviteId={invitation.id}
          obj={invitation}
          onClose={closeAnswered}
          onCloseRefresh={closeAnswered}
        />
      )}
    </QMActionSheet>
  );
}
