/*
 * Draws a question as a pressable row with a chevron, and puts the answer below it while the box
 * is open. Whether it is open is local state, so each box folds on its own. An effect copies that
 * state into the shared store, where it outlasts the component, and therefore takes it back on
 * unmount.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { ChevronIcon } from '@/components/ChevronIcon';
import { DefaultText } from '@/components/DefaultText';
import { Touchable } from '@/components/Touchable';
import { useStoreActions } from '@/store/hooks';
import { Colors } from '@/theme/Colors';
import { FONT_TYPE } from '@/theme/Fonts';

/**
 * A caller may hand on an undefined `titleColor`: the default in the parameter list then applies,
 * and the title is green.
 */
type Props = { questionData: { title: string; description: string }; titleColor?: string };

/** A question whose answer folds out, in a sheet that then makes more room for the keyboard. */
export function QuestionBoxItem({ questionData, titleColor = Colors.themeGreen }: Props) {
  const [isOpen, setOpen] = useState(false);
  const setKeyboardVerticalOffset = useStoreActions(actions => actions.setKeyboardVerticalOffset);

  // The flag outlives the sheet: left set, it would shift the next one.
  useEffect(() => {
    setKeyboardVerticalOffset(isOpen);
    // React runs this before the effect runs again as well as on unmount. Opening a box therefore
    // writes false and then true, and the value that stays is the one from the latest run.
    return () => {
      setKeyboardVerticalOffset(false);
    };
  }, [isOpen, setKeyboardVerticalOffset]);

  return (
    <View style={styles.box}>
      <Touchable style={styles.header} onPress={() => setOpen(!isOpen)} aria-expanded={isOpen}>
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
