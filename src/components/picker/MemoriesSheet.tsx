import { useState } from 'react';

import { ButtonPrimary } from '@/components/button/ButtonPrimary';
import { lazyScreen } from '@/components/navigation/lazyScreen';
import { PICKER_TEXTS } from '@/components/picker/pickerTexts';
import { QMActionSheet } from '@/components/sheet/QMActionSheet';
import type { Memory } from '@/journal/operations/MemoriesAPIs';
import { Colors } from '@/theme/Colors';

// Few parents ever see it, and the memories themselves can be added to with a picker.
const MemoriesSelectionPopUp = lazyScreen(() =>
  import('@/components/picker/MemoriesSelectionPopUp').then(module => module.MemoriesSelectionPopUp),
);

type Props = {
  open: boolean;
  onClose: () => void;
  /** Several memories, handed over with the button; otherwise the first one tapped. */
  isMultimedia: boolean;
  onChosen: (memories: Memory[]) => void;
};

/** The videos of the child that the service keeps already. */
export function MemoriesSheet({ open, onClose, isMultimedia, onChosen }: Props) {
  const [selectedMemories, setSelectedMemories] = useState<Memory[]>([]);

  const close = () => {
    setSelectedMemories([]);
    onClose();
  };

  const isNoneChosen = selectedMemories.length === 0;
  const confirm = () => (
    <ButtonPrimary
      text={PICKER_TEXTS.confirm}
      disabled={isNoneChosen}
      // The videos lie below it.
      fades={false}
      {...(isNoneChosen && { bgColor: Colors.themeRedLight, textColor: Colors.textCol, allowBtnShadow: false })}
      onPress={() => onChosen(selectedMemories)}
    />
  );

  return (
    <QMActionSheet
      open={open}
      onClose={close}
      noSpace
      setHeight
      RenderFooter={isMultimedia ? confirm : undefined}
      accessibilityLabel="Saved videos"
    >
      <MemoriesSelectionPopUp
        isMultimedia={isMultimedia}
        selectedMemories={selectedMemories}
        setSelectedMemories={setSelectedMemories}
        onSelectSingleMedia={onChosen}
      />
    </QMActionSheet>
  );
}
