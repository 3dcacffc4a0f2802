import { Modal } from 'react-native';

import type { PageModalProps } from '@/platform/PageModal';

/**
 * Without `onRequestClose`: react-native-web calls it when Escape is let go, by which time a dialog on top may have
 * used the key.
 */
export function PageModal({ name, isPage, children }: PageModalProps) {
  return (
    <Modal transparent={!isPage} animationType={isPage ? 'slide' : 'none'} aria-label={name}>
      {children}
    </Modal>
  );
}
