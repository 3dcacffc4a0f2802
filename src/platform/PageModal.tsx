import type { ReactNode } from 'react';
import { AccessibilityInfo, Modal } from 'react-native';

export type PageModalProps = {
  name: string;
  /** Slides in as a page of its own, through which nothing shows. */
  isPage: boolean;
  /** Android gives the back button to the layer itself, past whoever else listens. */
  onBack: () => void;
  children: ReactNode;
};

/** Phones drop the label of a layer: its name is spoken as it opens. */
export function PageModal({ name, isPage, onBack, children }: PageModalProps) {
  return (
    <Modal
      transparent={!isPage}
      animationType={isPage ? 'slide' : 'none'}
      statusBarTranslucent
      navigationBarTranslucent
      onShow={() => AccessibilityInfo.announceForAccessibilityWithOptions(name, { queue: true })}
      onRequestClose={onBack}
    >
      {children}
    </Modal>
  );
}
