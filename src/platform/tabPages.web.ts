import type { ViewStyle } from 'react-native';

/** A browser lays out the page beside the screen as well, in every frame in which the open one changes. */
export const tabPages = { slide: false, resting: { contentVisibility: 'hidden' } as ViewStyle };
