/*
 * Draws the dismiss text as a link; the caller does the dismissing and can disable the link
 * meanwhile.
 */
import { StyleSheet } from 'react-native';

import { Touchable } from '@/components/button/Touchable';
import { DefaultText } from '@/components/text/DefaultText';
import { getStartedConst } from '@/home/homeTexts';
import { Colors } from '@/theme/Colors';

/**
 * The accessibility label is required because the visible word is the same in each section and
 * doesn't say what goes away.
 */
type Props = { onPress?: () => void; disabled?: boolean; accessibilityLabel: string };

/** Beside a section's title: the parent doesn't want to see the section any more. */
export function DismissLink({ onPress, disabled, accessibilityLabel }: Props) {
  return (
    <Touchable onPress={onPress} disabled={disabled} accessibilityLabel={accessibilityLabel} style={styles.link}>
      <DefaultText color={Colors.themeGreen1}>{getStartedConst.dismiss}</DefaultText>
    </Touchable>
  );
}

/**
 * The minimum height gives the short text a comfortable touch area.
 */
const styles = StyleSheet.create({ link: { minHeight: 44, justifyContent: 'center' } });
