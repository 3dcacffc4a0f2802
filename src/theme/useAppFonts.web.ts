import { useEffect, useState } from 'react';

import type { FontFamily } from '@/theme/Fonts';

// One file holds every weight of Inter; each family of FONT_TYPE is that file at a fixed weight. The browser
// fetches a file when a text first needs it: the second one only for names with letters such as "ł" or "ž".
const inter = {
  latin: require('@fontsource-variable/inter/files/inter-latin-wght-normal.woff2'),
  latinExtended: require('@fontsource-variable/inter/files/inter-latin-ext-wght-normal.woff2'),
  italic: require('@fontsource-variable/inter/files/inter-latin-wght-italic.woff2'),
};
const domine = require('@fontsource/domine/files/domine-latin-700-normal.woff2');

const LATIN = 'U+0-FF,U+131,U+152-153,U+2BB-2BC,U+2C6,U+2DA,U+2DC,U+2000-206F,U+20AC,U+2122,U+2190-2193,U+2212';
const LATIN_EXTENDED = 'U+100-130,U+132-151,U+154-2BA,U+2BD-2C5,U+1E00-1E9F,U+1EF2-1EFF';

const interWeights: Partial<Record<FontFamily, number>> = {
  'Inter-Thin': 100,
  'Inter-ExtraLight': 200,
  'Inter-Light': 300,
  'Inter-Regular': 400,
  'Inter-Medium': 500,
  'Inter-SemiBold': 600,
  'Inter-Bold': 700,
  'Inter-ExtraBold': 800,
  'Inter-Black': 900,
};

/** How long a slow connection may hold back the first text. The browser's own font then stands in for Inter. */
const PATIENCE_MS = 1500;

function fontFace(family: FontFamily, file: string, descriptors: string) {
  return `@font-face{font-family:"${family}";src:url("${file}") format("woff2");font-display:swap;${descriptors}}`;
}

function declareFonts() {
  const style = document.createElement('style');
  style.textContent = [
    ...Object.entries(interWeights).flatMap(([family, weight]) => [
      fontFace(family as FontFamily, inter.latinExtended, `font-weight:${weight};unicode-range:${LATIN_EXTENDED}`),
      fontFace(family as FontFamily, inter.latin, `font-weight:${weight};unicode-range:${LATIN}`),
    ]),
    fontFace('Inter-Italic', inter.italic, 'font-weight:400'),
    fontFace('Domine-Bold', domine, 'font-weight:700'),
  ].join('');
  document.head.append(style);
}

declareFonts();
const firstFonts = (['Inter-Regular', 'Inter-Medium', 'Inter-SemiBold', 'Inter-Bold'] satisfies FontFamily[]).map(
  family => document.fonts.load(`16px "${family}"`),
);
const loadedFonts = Promise.race([
  Promise.allSettled(firstFonts),
  new Promise(resolve => setTimeout(resolve, PATIENCE_MS)),
]);

/** True once texts can be drawn. A font that can't be loaded doesn't hold the app up. */
export function useAppFonts(): boolean {
  const [ready, setReady] = useState(false);
  useEffect(() => {
    void loadedFonts.then(() => setReady(true));
  }, []);
  return ready;
}
