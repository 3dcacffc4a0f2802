import { useState } from 'react';

import { QMActionSheet } from '@/components/sheet/QMActionSheet';
import { DeleteVerification } from '@/settings/deletion/DeleteVerification';
import { UserFeedback } from '@/settings/deletion/UserFeedback';

type Props = { open: boolean; onClose: () => void; onFinishDeleteAccount: () => void };

/** The way out: why, if the parent likes to say, and the code that proves who is asking. */
export function AccountDeletion({ open, onClose, onFinishDeleteAccount }: Props) {
  return (
    <QMActionSheet isDeleteAcc open={open} onClose={onClose} accessibilityLabel="Delete Account">
      <Steps close={onClose} onFinishDeleteAccount={onFinishDeleteAccount} />
    </QMActionSheet>
  );
}

/** Each opening of the sheet starts with the first. */
function Steps(verification: { close: () => void; onFinishDeleteAccount: () => void }) {
  const [hasFeedback, setHasFeedback] = useState(false);
  if (!hasFeedback) return <UserFeedback onSubmitFeedback={() => setHasFeedback(true)} />;
  return <DeleteVerification {...verification} />;
}
