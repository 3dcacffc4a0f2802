/*
 * Draws one row of the next steps: a label, which can be pressed if there is a handler, and below
 * it a green link for each additional resource.
 */
import { StyleSheet, View } from 'react-native';

import { Touchable } from '@/components/button/Touchable';
import { DefaultText } from '@/components/text/DefaultText';
import { openUrl } from '@/services/share';
import { Colors } from '@/theme/Colors';
import { FONT_SIZE } from '@/theme/StyleMetrics';

type Props = {
  text: string;
  /** Without it the row only introduces its links. */
  onPress?: () => void;
  /**
   * Lets a caller keep its condition in a prop; a hidden row leaves nothing behind, not even its
   * bottom line.
   */
  visible?: boolean;
  /**
   * The url doubles as the React key, so it must not occur twice in one row.
   */
  additionalResources?: readonly { text: string; url: string }[];
};

/** One of the next steps. */
export function NextStepsOption({ text, onPress, visible = true, additionalResources = [] }: Props) {
  if (!visible) return null;
  const label = (
    <DefaultText size={FONT_SIZE.LARGE} style={styles.label}>
      {text}
    </DefaultText>
  );

  // The links stand outside the Touchable, so each opens its own page and doesn't trigger the
  // row's onPress.
  return (
    <View style={styles.row}>
      {onPress ? <Touchable onPress={onPress}>{label}</Touchable> : label}
      {additionalResources.map(resource => (
        <DefaultText
          key={resource.url}
          color={Colors.themeGreen}
          style={styles.link}
          onPress={() => void openUrl(resource.url)}
        >
          {resource.text}
        </DefaultText>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { borderBottomWidth: StyleSheet.hairlineWidth, borderBottomColor: Colors.borderColor },
  label: { lineHeight: 22, paddingVertical: 16 },
  link: { paddingLeft: 16, paddingBottom: 16, textDecorationLine: 'underline' },
});
