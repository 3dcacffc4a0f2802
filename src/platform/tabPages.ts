import type { ViewStyle } from 'react-native';

/** How the pages under a top tab bar change places. */
export const tabPages = {
  slide: true,
  /** For a page that is not open */
  resting: {} as ViewStyle,
};
