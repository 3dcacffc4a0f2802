/*
 * Starts to load every font as soon as the module is imported, and offers one promise for all of
 * them. It fulfils once each font has either loaded or failed, and never rejects, so a broken font
 * can't keep those who wait for it from going on.
 */
import { loadAsync } from 'expo-font';

import type { FontFamily } from '@/theme/Fonts';

/**
 * The Record type demands a file for each name in FONT_TYPE. Every require gives the number of a
 * bundled asset, and its path must be a literal.
 */
const fontFiles: Record<FontFamily, number> = {
  'Domine-Bold': require('@expo-google-fonts/domine/700Bold/Domine_700Bold.ttf'),
  'Inter-Black': require('@expo-google-fonts/inter/900Black/Inter_900Black.ttf'),
  'Inter-ExtraBold': require('@expo-google-fonts/inter/800ExtraBold/Inter_800ExtraBold.ttf'),
  'Inter-Bold': require('@expo-google-fonts/inter/700Bold/Inter_700Bold.ttf'),
  'Inter-SemiBold': require('@expo-google-fonts/inter/600SemiBold/Inter_600SemiBold.ttf'),
  'Inter-Medium': require('@expo-google-fonts/inter/500Medium/Inter_500Medium.ttf'),
  'Inter-Regular': require('@expo-google-fonts/inter/400Regular/Inter_400Regular.ttf'),
  'Inter-Light': require('@expo-google-fonts/inter/300Light/Inter_300Light.ttf'),
  'Inter-ExtraLight': require('@expo-google-fonts/inter/200ExtraLight/Inter_200ExtraLight.ttf'),
  'Inter-Thin': require('@expo-google-fonts/inter/100Thin/Inter_100Thin.ttf'),
  'Inter-Italic': require('@expo-google-fonts/inter/400Regular_Italic/Inter_400Regular_Italic.ttf'),
};

// A phone doesn't draw a text again when its font arrives late, so all of them come first. They lie on the
// phone already.
export const loadedFonts = Promise.allSettled(
  Object.entries(fontFiles).map(([family, file]) => loadAsync({ [family]: file })),
);
