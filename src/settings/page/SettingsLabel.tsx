/*
 * Renders a section heading as a row: the label, announced as a header, and beside it a
 * question-mark button that opens an alert with the explanation. It keeps no state. The texts come
 * from the caller, and the label is used a second time to name the button for screen readers.
 */
import { StyleSheet, View } from 'react-native';

import { fingerReach, Touchable } from '@/components/button/Touchable';
import { IconComponent } from '@/components/icon/IconComponent';
import { DefaultText } from '@/components/text/DefaultText';
import { showAlert } from '@/platform/alert';
import { Colors } from '@/theme/Colors';
import { FONT_SIZE, IconType } from '@/theme/StyleMetrics';

type Props = { label: string; alertObject: { heading: string; body: string; buttonText: string } };

/**
 * The drawn size also goes into fingerReach, so the touch area follows when the icon is resized.
 */
const ICON = 18;

/** The heading of a section, with an explanation behind its question mark. */
export function SettingsLabel({ label, alertObject: { heading, body, buttonText } }: Props) {
  return (
    <View style={styles.row}>
      <DefaultText size={FONT_SIZE.LARGE} accessibilityRole="header">
        {label}
      </DefaultText>
      <Touchable
        onPress={() => showAlert(heading, body, [{ text: buttonText }])}
        accessibilityLabel={`About ${label}`}
        reach={fingerReach(ICON)}
      >
        <IconComponent type={IconType.FontAwesome} name="question-circle-o" size={ICON} color={Colors.themeGreen} />
      </Touchable>
    </View>
  );
}

const styles = StyleSheet.create({ row: { flexDirection: 'row', alignItems: 'center', gap: 10 } });
