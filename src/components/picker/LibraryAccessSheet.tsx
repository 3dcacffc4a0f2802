/*
 * Puts the explanation of the missing photo access into an action sheet, whose opening and closing
 * stay with the caller.
 */
import { GalleryPermissionPopup } from '@/components/picker/GalleryPermissionPopup';
import { QMActionSheet } from '@/components/sheet/QMActionSheet';

type Props = { open: boolean; onClose: () => void };

export function LibraryAccessSheet({ open, onClose }: Props) {
  return (
    <QMActionSheet open={open} onClose={onClose} accessibilityLabel="Photo access">
      <GalleryPermissionPopup />
    </QMActionSheet>
  );
}
