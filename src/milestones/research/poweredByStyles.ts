import { StyleSheet } from 'react-native';

import { Colors } from '@/theme/Colors';
import { FONT_TYPE } from '@/theme/Fonts';
import { FONT_SIZE } from '@/theme/StyleMetrics';

/** The look of all pages of the explainer. */
export const poweredByStyles = StyleSheet.create({
  title: { marginBottom: 40, textAlign: 'center', fontFamily: FONT_TYPE.BOLD, fontSize: FONT_SIZE.XX_LARGE },
  paragraph: { fontFamily: FONT_TYPE.REGULAR, fontSize: FONT_SIZE.LARGE, lineHeight: 25 },
  centred: { textAlign: 'center' },
  parts: { gap: 16 },
  section: { marginTop: 40 },

  /** Scrolls from edge to edge of the screen. */
  teamList: { marginHorizontal: -24 },
  team: { gap: 16, paddingTop: 16, paddingHorizontal: 24 },
  member: { width: 140, height: 300, gap: 8 },
  photo: { width: 140, height: 140, borderRadius: 16 },
  name: { fontFamily: FONT_TYPE.BOLD, fontSize: FONT_SIZE.LARGE },
  profession: { fontFamily: FONT_TYPE.REGULAR, lineHeight: 20 },

  learnMore: { flexDirection: 'row', alignSelf: 'center', alignItems: 'center', gap: 6, marginTop: 20 },
  learnMoreText: { fontFamily: FONT_TYPE.BOLD, fontSize: FONT_SIZE.SMALL, color: Colors.themeGreen1 },
  info: { width: 20, height: 20 },

  impact: { gap: 8, marginTop: 28 },
  impactRow: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  dots: { flexDirection: 'row', gap: 12 },
  dot: { width: 16, height: 16, borderRadius: 8, backgroundColor: Colors.lightGreyText },
  filledDot: { backgroundColor: Colors.black },

  drawing: { alignSelf: 'center', width: '100%', maxWidth: 360, marginVertical: 32 },

  betaTitle: { alignSelf: 'center' },
  badge: {
    position: 'absolute',
    top: -18,
    right: -24,
    width: 40,
    alignItems: 'center',
    paddingVertical: 3,
    borderRadius: 12,
    backgroundColor: Colors.dangerBg,
  },
});
