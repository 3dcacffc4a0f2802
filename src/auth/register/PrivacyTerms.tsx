/*
 * Renders the legal text, kept as HTML, on a scrolling page. HtmlText gets one base style and a
 * table of styles by tag name. The table is made anew at each render from the window width and
 * font scale, so the columns follow a turned phone or a changed text size.
 */
import { type TextStyle, ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';

import { terms } from '@/auth/register/legalTexts';
import { useOnFocus } from '@/common/useOnFocus';
import { HtmlText } from '@/components/text/HtmlText';
import { nameScreen } from '@/platform/sessionRecording';
import { isIos } from '@/platform/system';
import { useStoreActions } from '@/store/hooks';
import { Colors } from '@/theme/Colors';
import { FONT_TYPE } from '@/theme/Fonts';

export function PrivacyTerms() {
  const { width, fontScale } = useWindowDimensions();
  const setStatusBarStyle = useStoreActions(actions => actions.setStatusBarStyle);

  useOnFocus(() => {
    // The opposite of what Login and Register set. They set theirs on focus as well, so nothing
    // has to be restored on leaving.
    setStatusBarStyle(false);
    nameScreen('Privacy Policy');
  });

  return (
    <ScrollView showsVerticalScrollIndicator={false} style={styles.screen}>
      <View style={styles.page}>
        <HtmlText html={terms.html} baseStyle={base} tagStyles={tagStyles(width, fontScale)} />
      </View>
    </ScrollView>
  );
}

const base: TextStyle = {
  color: Colors.textPrimary,
  fontFamily: FONT_TYPE.BOLD,
  fontSize: 14,
  lineHeight: 22,
  letterSpacing: 0.2,
  textAlign: 'left',
};

/** Large text takes the whole width: a narrow column would leave it a word a line. */
function tagStyles(windowWidth: number, fontScale: number): Record<string, TextStyle> {
  // Shares are of the window, not of the padded page. In a window 400 wide, 0.69 gives 276, but
  // 0.95 gives 380 where the padding of 16 on each side leaves 368; maxWidth keeps such a column
  // inside. A font scale of exactly 1.2 still gets the narrow column.
  const column = (share: number): TextStyle => ({
    width: fontScale > 1.2 ? '100%' : windowWidth * share,
    maxWidth: '100%',
  });
  return {
    h6: {
      ...column(0.95),
      alignSelf: isIos ? 'center' : 'flex-start',
      fontSize: 17,
      lineHeight: 24,
      color: Colors.black,
      textAlign: 'center',
      marginBottom: 16,
    },
    h: { color: Colors.black, marginBottom: 5, paddingRight: 10 },
    p: { ...column(0.69), marginBottom: 12, paddingRight: 10 },
    div: { textAlign: 'left', paddingRight: 10 },
    q: { marginTop: 10, paddingLeft: 10, flexShrink: 2 },
    li: { ...column(0.88), marginBottom: 5 },
    d: { ...column(0.77), paddingRight: 10 },
    sl: { ...column(0.69), paddingRight: 10, paddingBottom: 10 },
    ul: { marginTop: 10 },
  };
}

const styles = StyleSheet.create({
  screen: { backgroundColor: Colors.white },
  page: { width: '100%', padding: 16, backgroundColor: Colors.white },
});
