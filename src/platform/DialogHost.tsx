import { Modal, Pressable, ScrollView, StyleSheet, Text, View } from 'react-native';

import { useWindowInsets } from '@/platform/edges';
import { closeSheet, type Sheet, useFirstSheet } from '@/platform/sheets';
import { useTouchPause } from '@/platform/useTouchPause';
import { Colors } from '@/theme/Colors';

/** Draws the option sheet, the one dialog that Android doesn't have. On iOS no sheet ever comes here. */
export function DialogHost() {
  const sheet = useFirstSheet();
  return sheet ? <OptionSheet sheet={sheet} /> : null;
}

function OptionSheet({ sheet }: { sheet: Sheet }) {
  const { title, options, cancelIndex, destructiveIndex, onChoose } = sheet;
  const { bottom } = useWindowInsets();
  useTouchPause();
  const choose = (index: number) => {
    closeSheet(sheet);
    onChoose(index);
  };

  return (
    <Modal
      transparent
      animationType="fade"
      statusBarTranslucent
      navigationBarTranslucent
      onRequestClose={() => choose(cancelIndex)}
    >
      <Pressable
        style={styles.backdrop}
        onPress={() => choose(cancelIndex)}
        accessibilityRole="button"
        accessibilityLabel={options[cancelIndex]}
      />
      <View style={[styles.sheet, { paddingBottom: 24 + bottom }]} accessibilityViewIsModal>
        {title && (
          <Text style={styles.title} accessibilityRole="header">
            {title}
          </Text>
        )}
        <ScrollView bounces={false}>
          {options.map((option, index) => (
            <Pressable
              key={option}
              style={styles.option}
              android_ripple={{ color: Colors.borderColor }}
              onPress={() => choose(index)}
              accessibilityRole="button"
            >
              <Text style={[styles.text, index === destructiveIndex && styles.destructive]}>{option}</Text>
            </Pressable>
          ))}
        </ScrollView>
      </View>
    </Modal>
  );
}

const styles = StyleSheet.create({
  backdrop: { ...StyleSheet.absoluteFill, backgroundColor: Colors.shadow },
  sheet: {
    marginTop: 'auto',
    maxHeight: '80%',
    paddingTop: 8,
    borderTopLeftRadius: 16,
    borderTopRightRadius: 16,
    backgroundColor: Colors.white,
  },
  title: { paddingHorizontal: 24, paddingVertical: 12, fontSize: 14, color: Colors.labelGray },
  option: { minHeight: 52, justifyContent: 'center', paddingHorizontal: 24 },
  text: { fontSize: 16, color: Colors.textPrimary },
  destructive: { color: Colors.themeRed },
});
