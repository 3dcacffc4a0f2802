import { getHeaderTitle } from '@react-navigation/elements';
import type { NativeStackHeaderProps, NativeStackNavigationOptions } from '@react-navigation/native-stack';
import { type ReactNode, useState } from 'react';
import { StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Touchable } from '@/components/button/Touchable';
import { DefaultText } from '@/components/text/DefaultText';

/** Room for a finger below the status bar, however tall that is. */
const ROW_HEIGHT = 48;
const ARROW_REACH = 12;
const SIDE = 56;

/** With what `useWayBack` sets. */
export type HeaderOptions = NativeStackNavigationOptions & { onBack?: () => void };

type Props = NativeStackHeaderProps & {
  options: HeaderOptions;
  /** Drawn as the back button while there is a way back. */
  backImage?: ReactNode;
};

/**
 * The header of every stack, drawn by the app because the systems' own take neither its height nor its
 * pictures. The height counts from the top of the screen. A screen can fill the three slots itself with the options
 * `headerLeft`, `headerTitle` and `headerRight`.
 */
export function StackHeader({ options, route, navigation, back, backImage }: Props) {
  const insets = useSafeAreaInsets();
  const headerStyle: ViewStyle = StyleSheet.flatten(options.headerStyle) ?? {};
  const height = Math.max(Number(headerStyle.height ?? 0), insets.top + ROW_HEIGHT);
  const tintColor = options.headerTintColor;
  const goBack = options.onBack ?? (back && navigation.goBack);
  const title = getHeaderTitle(options, route.name);
  // A word here grows with the phone's text, and the title makes way.
  const [rightWidth, setRightWidth] = useState(0);
  const slot = { tintColor, canGoBack: back !== undefined };

  return (
    <View style={[styles.header, headerStyle, { height, paddingTop: insets.top }]}>
      <View style={styles.side}>
        <View style={styles.left}>
          {options.headerLeft
            ? options.headerLeft({ ...slot, label: back?.title, href: back?.href })
            : goBack &&
              backImage && (
                <Touchable accessibilityLabel="Back" reach={ARROW_REACH} onPress={goBack}>
                  {backImage}
                </Touchable>
              )}
        </View>
      </View>
      {typeof options.headerTitle === 'function' ? (
        options.headerTitle({ children: title, tintColor })
      ) : title === '' ? null : (
        <DefaultText
          lines={2}
          fits
          color={tintColor}
          style={[styles.title, options.headerTitleStyle as TextStyle]}
          accessibilityRole="header"
        >
          {title}
        </DefaultText>
      )}
      <View style={[styles.side, styles.right, { minWidth: Math.max(SIDE, rightWidth) }]}>
        <View onLayout={({ nativeEvent }) => setRightWidth(nativeEvent.layout.width)}>
          {options.headerRight?.(slot)}
        </View>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  header: { flexDirection: 'row', alignItems: 'center' },
  // Sides of equal width keep the title in the middle, and a long one off the arrow.
  side: { flexGrow: 1, flexBasis: 0, minWidth: SIDE, alignItems: 'flex-start' },
  left: { marginLeft: 14 },
  right: { alignItems: 'flex-end' },
  title: { flexShrink: 1, textAlign: 'center' },
});
