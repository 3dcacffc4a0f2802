import type { ComponentProps } from 'react';

import { QMActionSheet } from '@/components/sheet/QMActionSheet';
import { failureOf } from '@/services/outcome';
import { SmartUploadVideo } from '@/smartdetection/upload/SmartUploadVideo';
import { useStoreActions } from '@/store/hooks';
import { useSelectedChild } from '@/store/useSelectedChild';

type Props = {
  open: boolean;
  onClose: () => void;
} & Pick<ComponentProps<typeof SmartUploadVideo>, 'screenName' | 'mutation'>;

/** Where videos of the selected child are sent from. It can be closed at any time: an upload goes on. */
export function SmartUploadSheet({ open, onClose, ...form }: Props) {
  const child = useSelectedChild();
  const getCount = useStoreActions(actions => actions.getSmartDetectionProcessingCount);
  if (!child) return null;

  const onSent = () => {
    onClose();
    getCount({ childId: child.id }).catch(failureOf);
  };
  return (
    <QMActionSheet open={open} onClose={onClose} noSpace accessibilityLabel="Upload videos">
      <SmartUploadVideo child={child} onClose={onSent} {...form} />
    </QMActionSheet>
  );
}
