/*
 * Runs the state behind a PIN pad: keys build up an entry, and the digit that fills it submits it,
 * either as a new PIN or for checking. On mounting it also finds the user, from the props or by a
 * query, for the greeting and the due prompts. A right PIN closes the pad with those prompts;
 * wrong ones are counted in storage until the last try signs the user out. A lost connection
 * changes neither the entry nor the count.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { Vibration } from 'react-native';

import { countFailedPin, forgetFailedPins, PIN_TRIES } from '@/auth/lock/failedPins';
import { lockTexts } from '@/auth/lock/lockTexts';
import createPinMutation, {
  type PinModalCreatePinMutation,
} from '@/auth/operations/__generated__/PinModalCreatePinMutation.graphql';
import meQuery, { type PinModalQuery } from '@/auth/operations/__generated__/PinModalQuery.graphql';
import validatePinMutation, {
  type PinModalValidateMutation,
} from '@/auth/operations/__generated__/PinModalValidateMutation.graphql';
import type { AuthHandler, CurrentUser } from '@/common/types';
import { showAlert } from '@/platform/alert';
import { fetchQuery, mutate, sendMutation } from '@/services/GraphqlClient';
import { failureOf } from '@/services/outcome';
import { userOf } from '@/services/userOf';
import { type DuePrompts, duePrompts } from '@/store/duePrompts';
import { useStoreActions, useStoreState } from '@/store/hooks';
import { usePress } from '@/store/usePress';

export const PIN_LENGTH = 4;

export type PinPadProps = {
  /** Saves a new PIN; otherwise the PIN is checked. */
  createPin: boolean;
  close: (result?: Partial<DuePrompts> & { onLogout?: boolean }) => void;
  /** The new PIN is saved. */
  redirectProfile?: () => void;
  userDetails?: CurrentUser;
  authHandler?: AuthHandler;
};

export function usePinPad({ createPin, close, redirectProfile, userDetails, authHandler }: PinPadProps) {
  const [entry, setEntry] = useState('');
  const [firstName, setFirstName] = useState('');
  // Stays 0 until a PIN fails on this pad, even if storage holds earlier failures; from then on it
  // is the stored count.
  const [failures, setFailures] = useState(0);
  const isReview = useStoreState(state => state.isReview);
  const isTellAFriend = useStoreState(state => state.isTellAFriend);
  const { setDuePrompts, fetchCurrentUser, setInitialRoute } = useStoreActions(actions => actions);

  // An effect event sees the latest props, so the effect below can run on mounting alone without
  // listing them.
  const greet = useEffectEvent(async () => {
    const user = userDetails ?? userOf(await fetchQuery<PinModalQuery>(meQuery));
    // Nobody is signed in any more: the signed-in root finds the same, and leaves nothing behind.
    if (!user) return fetchCurrentUser();
    setFirstName(user.firstName ?? '');
    setDuePrompts(duePrompts(user));
  });

  useEffect(() => {
    // Without an answer the greeting has no name; the pad works all the same.
    greet().catch(failureOf);
  }, []);

  const logOut = () => {
    setInitialRoute('Login');
    authHandler?.();
    close({ onLogout: true });
  };

  const create = (pin: string) =>
    mutate<PinModalCreatePinMutation>({
      mutation: createPinMutation,
      input: { pin },
      onSuccess: ({ savePin }) => {
        if (!savePin?.success) return showAlert('ERROR', lockTexts.notSaved);
        fetchCurrentUser();
        close();
        redirectProfile?.();
        // Wrong tries against the old PIN don't count against the new one.
        void forgetFailedPins();
      },
      onFailure: message => showAlert('ERROR', message),
    });

  // Clears the entry before the wait for storage, so that the next key starts a new PIN. Counts 1
  // and 2 only show the number; 3 signs out, and by then countFailedPin has removed the stored
  // count, so the next session starts from 0.
  const onWrongPin = async () => {
    Vibration.vibrate(100);
    setEntry('');
    const count = await countFailedPin();
    setFailures(count);
    if (count < PIN_TRIES) return;
    logOut();
    showAlert(lockTexts.tooMany.title, lockTexts.tooMany.message);
  };

  const validate = async (pin: string) => {
    const { data, failure } = await sendMutation<PinModalValidateMutation>(validatePinMutation, { pin });
    // A bad connection is no wrong PIN.
    if (failure && !failure.fromService) return showAlert('ERROR', failure.message);
    // A failure reported by the service itself also gets here and, without a success, counts as a
    // wrong PIN.
    if (!data?.validatePin?.success) return onWrongPin();
    close({ showReview: isReview, showTellAFriend: isTellAFriend });
    void forgetFailedPins();
  };

  const { press: submit } = usePress((pin: string) => (createPin ? create(pin) : validate(pin)));

  return {
    entry,
    firstName,
    failures,
    /** A key pressed while the entry is full sends it once more. */
    onKey: (digit: string) => {
      // With 120 entered, key 3 gives 1203 and submits it. The new value is passed on directly,
      // because entry changes only with the next render.
      const next = entry.length < PIN_LENGTH ? entry + digit : entry;
      setEntry(next);
      if (next.length === PIN_LENGTH) submit(next);
    },
    onDelete: () => setEntry(entry.slice(0, -1)),
    onLogoutPress: () => {
      void forgetFailedPins();
      logOut();
    },
  };
}
