import { GalleryPermissionPopup } from '@/components/GalleryPermissionPopup';
import { QMActionSheet } from '@/components/QMActionSheet';

type Props = { open: boolean; onClose: () => void };

export function LibraryAccessSheet({ open, onClose }: Props) {
  return (
    <QMActionSheet open={open} onClose={onClose} accessibilityLabel="Photo access">
      <GalleryPermissionPopup />
    </QMActionSheet>
  );
}
