/*
 * Shows the biometric message in a sheet once two things hold: the owner wants it open, and the
 * pause after mounting is over. The sheet and the message inside share one way to close.
 */
import { useEffect, useState } from 'react';

import type { Navigation } from '@/common/routes';
import { BiometricMessage } from '@/components/notices/BiometricMessage';
import { onCloseSecurityMsg } from '@/components/notices/onCloseSecurityMsg';
import { QMTopActionSheet } from '@/components/notices/QMTopActionSheet';
import { TextConstant } from '@/components/text/TextConstant';
import { isIos } from '@/platform/system';
import { useStoreActions } from '@/store/hooks';

/** iOS shows nothing over a screen that is still coming in. */
const PAUSE = isIos ? 500 : 0;

type Props = { open: boolean; onClose: () => void; navigation: Navigation };

/** Tells who still unlocks the app with a PIN what has taken its place. */
export function SecurityNotice({ open, onClose, navigation }: Props) {
  const [isReady, setReady] = useState(false);
  const fetchCurrentUser = useStoreActions(actions => actions.fetchCurrentUser);
  const setSessionTimeout = useStoreActions(actions => actions.setSessionTimeout);

  useEffect(() => {
    // Even a pause of 0 goes through the timer, so the sheet is rendered closed first and opens
    // afterwards.
    const timer = setTimeout(() => setReady(true), PAUSE);
    return () => clearTimeout(timer);
  }, []);

  const close = () => {
    // The owner hears of it first, so the home moves on at once; the follow-up work runs without
    // being awaited.
    onClose();
    void onCloseSecurityMsg({ fetchCurrentUser, setSessionTimeout });
  };

  return (
    <QMTopActionSheet open={open && isReady} onClose={close} accessibilityLabel="Biometric authentication">
      <BiometricMessage securityMsg={TextConstant.PinSecurityText} onClose={close} navigation={navigation} />
    </QMTopActionSheet>
  );
}
