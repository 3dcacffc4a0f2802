import { StyleSheet } from 'react-native';

import { responsiveFontSize } from '@/theme/responsive';

/** The back arrow of the headers, and the same picture turned into a "leads further" mark. */
export const chevronArrowStyles = StyleSheet.create({
  backArrow: { width: responsiveFontSize(20), height: responsiveFontSize(20) },
  chevronRight: { width: 20, height: 20, marginLeft: 16, transform: [{ rotate: '180deg' }] },
});
