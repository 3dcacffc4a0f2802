/*
 * Shows a title that folds its description out and in on a press. The open state lives in the box
 * itself, and a parent can listen to it but not set it.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Touchable } from '@/components/button/Touchable';
import { ChevronIcon } from '@/components/icon/ChevronIcon';
import { DefaultText } from '@/components/text/DefaultText';
import { Colors } from '@/theme/Colors';
import { FONT_TYPE } from '@/theme/Fonts';

export type Question = { title: string; description: string };

/**
 * The callback hears the new state after each press. It is not called on mount or unmount, so a
 * parent that keeps something in step with it has to reset that itself.
 */
type Props = { questionData: Question; titleColor?: string; setIsOpen?: (isOpen: boolean) => void };

/** A question whose answer folds out. */
export function QuestionBox({ questionData, titleColor = Colors.textPrimary, setIsOpen }: Props) {
  const [isOpen, setOpen] = useState(false);

  const toggle = () => {
    // Both calls take the negation of the same rendered value, so the box and its listener get the
    // same state.
    setOpen(!isOpen);
    setIsOpen?.(!isOpen);
  };

  return (
    <View style={styles.box}>
      <Touchable style={styles.header} onPress={toggle} aria-expanded={isOpen}>
        <DefaultText color={titleColor} style={styles.title}>
          {questionData.title}
        </DefaultText>
        <ChevronIcon collapsed={!isOpen} />
      </Touchable>
      {isOpen && (
        <DefaultText type={FONT_TYPE.REGULAR} style={styles.description}>
          {questionData.description}
        </DefaultText>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  box: { borderRadius: 8, backgroundColor: Colors.themeGreenLight, paddingHorizontal: 16 },
  header: { minHeight: 48, flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  title: { flexShrink: 1 },
  description: { lineHeight: 20, paddingBottom: 16 },
});
