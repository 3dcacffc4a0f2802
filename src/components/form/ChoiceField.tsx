/*
 * Shows the chosen text, or a placeholder, in a frame with an icon at its end. It keeps no state:
 * a tap only calls `onPress`, and the caller opens the choices and passes the new text back in.
 */
import { StyleSheet, View } from 'react-native';

import { ImageIconFiles } from '@/assets/Images';
import { Touchable } from '@/components/button/Touchable';
import { FormStyle } from '@/components/form/FormStyle';
import { DropDownIcon } from '@/components/icon/DropDownIcon';
import { DefaultText } from '@/components/text/DefaultText';
import { hideFromRecording } from '@/platform/hideFromRecording';
import { Picture } from '@/platform/Picture';
import { Colors } from '@/theme/Colors';
import { FONT_TYPE } from '@/theme/Fonts';
import { FONT_SIZE } from '@/theme/StyleMetrics';

type Props = {
  /**
   * Not drawn, only read out, for example as "Birthday: not selected". A visible label is up to
   * the caller.
   */
  label: string;
  /** What is chosen; without it the placeholder shows. */
  text?: string;
  /**
   * Shows for an empty text too, as the code tests for any falsy value.
   */
  placeholder?: string;
  /** Opens a calendar. */
  isDate?: boolean;
  /** Hides the field in session recordings. */
  isSensitive?: boolean;
  onPress: () => void;
};

/** Looks like a text field, and opens the choices instead of a keyboard. */
export function ChoiceField({ label, text, placeholder = 'Select', isDate = false, isSensitive, onPress }: Props) {
  // `changeBorder` has to follow `field` in the style array: the later border colour wins, which
  // marks a field without a choice.
  return (
    <View ref={isSensitive ? hideFromRecording : undefined}>
      <Touchable
        onPress={onPress}
        accessibilityLabel={`${label}: ${text || 'not selected'}`}
        style={[styles.field, !text && FormStyle.changeBorder]}
      >
        <DefaultText
          lines={1}
          size={FONT_SIZE.LARGE}
          type={text ? FONT_TYPE.SEMI_BOLD : FONT_TYPE.REGULAR}
          color={text ? Colors.textPrimary : Colors.textSecondary}
          style={styles.text}
        >
          {text || placeholder}
        </DefaultText>
        {isDate ? (
          <Picture source={ImageIconFiles.CALENDER} resizeMode="contain" style={styles.calendar} />
        ) : (
          <DropDownIcon />
        )}
      </Touchable>
    </View>
  );
}

/**
 * The row may grow beyond 50 with larger text, and `flex: 1` on the text keeps the icon at the far
 * edge.
 */
const styles = StyleSheet.create({
  field: {
    minHeight: 50,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingHorizontal: 16,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: Colors.themeGreen1,
    backgroundColor: Colors.white,
  },
  text: { flex: 1 },
  calendar: { width: 32, height: 32 },
});
