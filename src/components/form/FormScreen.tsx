import { useHeaderHeight } from '@react-navigation/elements';
import type { PropsWithChildren, ReactNode } from 'react';
import { KeyboardAvoidingView, ScrollView, StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { BottomContainer } from '@/components/BottomContainer';
import { DefaultText } from '@/components/DefaultText';
import { TopContainer } from '@/components/TopContainer';
import { isIos } from '@/platform/system';
import { Colors } from '@/theme/Colors';
import { FONT_TYPE } from '@/theme/Fonts';
import { FONT_SIZE } from '@/theme/StyleMetrics';

type Props = PropsWithChildren<{
  title?: string;
  /** Smaller for a title that would not fit in one line. */
  titleSize?: number;
  /** In the title's place, as high as it is. */
  top?: ReactNode;
  /** Another page of the same form begins at its top. */
  page?: string;
}>;

/** The two panels of a form screen. The form scrolls, and stays above the keyboard. */
export function FormScreen({ title, titleSize = FONT_SIZE.XX_LARGE, top, page, children }: Props) {
  const headerHeight = useHeaderHeight();
  const { bottom } = useSafeAreaInsets();

  return (
    // iOS moves the scroll view's content by itself, and brings the focused field into view with it.
    <KeyboardAvoidingView
      style={styles.screen}
      behavior="padding"
      enabled={!isIos}
      keyboardVerticalOffset={headerHeight}
    >
      {top ?? (
        <TopContainer>
          <DefaultText type={FONT_TYPE.BOLD} size={titleSize} color={Colors.white} accessibilityRole="header">
            {title}
          </DefaultText>
        </TopContainer>
      )}
      <BottomContainer>
        <ScrollView
          key={page}
          automaticallyAdjustKeyboardInsets
          keyboardShouldPersistTaps="handled"
          showsVerticalScrollIndicator={false}
          contentContainerStyle={[styles.form, { paddingBottom: 24 + bottom }]}
        >
          {children}
        </ScrollView>
      </BottomContainer>
    </KeyboardAvoidingView>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Colors.themeGreen },
  form: { paddingHorizontal: 16 },
});
