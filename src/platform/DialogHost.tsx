/*
 * Draws the first option sheet and the first alert as modals over the app. Which one is first is
 * held outside, in the alert queue and the sheets, and read here through hooks. A press, a tap on
 * a sheet's backdrop or the back button goes back there as an answer or a closing, and a dialog
 * goes away once the host no longer draws it. Sheet and alert share one modal frame, whose effects
 * last as long as it is mounted.
 */
import { type ReactNode, useEffect } from 'react';
import { Modal, Pressable, ScrollView, StyleSheet, Text, View } from 'react-native';

import { isDrawnBySystem } from '@/platform/alert';
import { answerAlert, type OpenAlert, useFirstAlert } from '@/platform/alertQueue';
import { useWindowInsets } from '@/platform/edges';
import { holdLayers } from '@/platform/layerTurns';
import { closeSheet, type Sheet, useFirstSheet } from '@/platform/sheets';
import { useTouchPause } from '@/platform/useTouchPause';
import { Colors } from '@/theme/Colors';

/** Draws what Android doesn't have, or wouldn't close when the record locks. On iOS both are the system's own. */
export function DialogHost() {
  const sheet = useFirstSheet();
  // A sheet and an alert can be drawn at the same time. The alert's id is its key, so the next
  // alert mounts afresh and doesn't take over the scroll position of the last one.
  const alert = useFirstAlert();
  return (
    <>
      {sheet && <OptionSheet sheet={sheet} />}
      {alert && !isDrawnBySystem(alert) && <Alert key={alert.id} alert={alert} />}
    </>
  );
}

/** Above everything; `onBack` is the back button. */
function Dialog({ onBack, children }: { onBack: () => void; children: ReactNode }) {
  useTouchPause();
  // What opens later would lie above it.
  useEffect(holdLayers, []);

  // The modal doesn't close by itself on a back press: `onRequestClose` only reports it, and the
  // layer stays until its parent stops drawing it.
  return (
    <Modal transparent animationType="fade" statusBarTranslucent navigationBarTranslucent onRequestClose={onBack}>
      {children}
    </Modal>
  );
}

/**
 * Each button answers with itself, while the back button answers without one, and only if the
 * alert is `cancelable`; otherwise the press does nothing. The shaded page around the box has no
 * press handler, so a tap beside the alert leaves it open. An empty title or message draws no text
 * at all.
 */
function Alert({ alert }: { alert: OpenAlert }) {
  const { title, message, buttons, cancelable } = alert;
  return (
    <Dialog onBack={() => cancelable && answerAlert(alert)}>
      <View style={styles.alertPage}>
        <View style={styles.alert} accessibilityViewIsModal accessibilityRole="alert">
          <ScrollView bounces={false} style={styles.words} contentContainerStyle={styles.wordsContent}>
            {Boolean(title) && (
              <Text style={styles.alertTitle} accessibilityRole="header">
                {title}
              </Text>
            )}
            {Boolean(message) && <Text style={styles.message}>{message}</Text>}
          </ScrollView>
          <View style={styles.buttons}>
            {buttons.map((button, index) => (
              <Pressable
                key={index}
                style={styles.button}
                android_ripple={{ color: Colors.borderColor }}
                onPress={() => answerAlert(alert, button)}
                accessibilityRole="button"
              >
                <Text style={styles.buttonText}>{button.text}</Text>
              </Pressable>
            ))}
          </View>
        </View>
      </View>
    </Dialog>
  );
}

/**
 * The labels are also the keys of the rows, so they have to differ within one sheet. The backdrop
 * borrows the label at `cancelIndex`, as pressing it means the same.
 */
function OptionSheet({ sheet }: { sheet: Sheet }) {
  const { title, options, cancelIndex, destructiveIndex, onChoose } = sheet;
  const { bottom } = useWindowInsets();
  // Each way out of the sheet ends here, and the sheet is closed before `onChoose` runs.
  // Cancelling is reported too: with the options Edit, Delete and Cancel and a `cancelIndex` of 2,
  // the back button calls `onChoose(2)`.
  const choose = (index: number) => {
    closeSheet(sheet);
    onChoose(index);
  };

  return (
    <Dialog onBack={() => choose(cancelIndex)}>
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
    </Dialog>
  );
}

/**
 * `words` must not grow, or its scroll view would stretch a short alert; it can still shrink, so a
 * long message scrolls under the 90% limit while the buttons stay in sight. In the sheet,
 * `marginTop: 'auto'` pushes the box to the bottom edge, and the 80% limit leaves a strip of
 * backdrop to tap.
 */
const styles = StyleSheet.create({
  backdrop: { ...StyleSheet.absoluteFill, backgroundColor: Colors.shadow },
  alertPage: { flex: 1, justifyContent: 'center', alignItems: 'center', padding: 24, backgroundColor: Colors.shadow },
  alert: {
    width: '100%',
    maxWidth: 400,
    maxHeight: '90%',
    borderRadius: 28,
    paddingVertical: 24,
    backgroundColor: Colors.white,
  },
  words: { flexGrow: 0 },
  wordsContent: { gap: 16, paddingHorizontal: 24 },
  alertTitle: { fontSize: 22, color: Colors.textPrimary },
  message: { fontSize: 15, lineHeight: 21, color: Colors.labelGray },
  buttons: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'flex-end',
    paddingTop: 16,
    paddingHorizontal: 16,
  },
  button: { minWidth: 48, minHeight: 48, justifyContent: 'center', paddingHorizontal: 12 },
  buttonText: { fontSize: 15, fontWeight: '500', textAlign: 'center', color: Colors.themeGreen },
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
