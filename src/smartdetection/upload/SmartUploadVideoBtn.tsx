/*
 * Draws the button that opens the upload sheet and keeps the sheet's open state. `screenName` goes
 * into the event for the press and on to the form, which names it again once videos are sent.
 */
import { useState } from 'react';

import { PillButtonPrimary } from '@/components/button/PillButtonPrimary';
import { TextConstant } from '@/components/text/TextConstant';
import { analyticsClient } from '@/services/analyticsClient';
import { SmartUploadSheet } from '@/smartdetection/upload/SmartUploadSheet';

export function SmartUploadVideoBtn({ screenName }: { screenName: string }) {
  const [isOpen, setOpen] = useState(false);

  const open = () => {
    analyticsClient.track(`Smart detection - Video Upload Button clicked from ${screenName} Screen`, { type: 'Click' });
    setOpen(true);
  };
  return (
    <>
      <PillButtonPrimary text={TextConstant.SmartDetection.DetectMilestones} onPress={open} />
      <SmartUploadSheet open={isOpen} onClose={() => setOpen(false)} screenName={screenName} />
    </>
  );
}
