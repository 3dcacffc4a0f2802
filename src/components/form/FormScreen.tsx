import type { PropsWithChildren, ReactNode } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { AboveKeyboard } from '@/components/form/AboveKeyboard';
import { BottomContainer } from '@/components/form/BottomContainer';
import { TopContainer } from '@/components/form/TopContainer';
import { DefaultText } from '@/components/text/DefaultText';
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
  const { bottom } = useSafeAreaInsets();

  return (
    <AboveKeyboard style={styles.screen}>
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
    </AboveKeyboard>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Colors.themeGreen },
  form: { paddingHorizontal: 16 },
});
