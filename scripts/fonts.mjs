// Puts the fonts that are built into the phone apps where app.json takes them from. Android knows a font by the name of
// its file, iOS by the name inside.
import { copyFileSync, mkdirSync } from 'node:fs';
import { createRequire } from 'node:module';
import path from 'node:path';
import { fileURLToPath } from 'node:url';

const folder = fileURLToPath(new URL('../src/assets/generated/fonts', import.meta.url));
const { resolve } = createRequire(import.meta.url);
const inter = face => `@expo-google-fonts/inter/${face}/Inter_${face}.ttf`;

/** By the names in FONT_TYPE. */
const fonts = {
  'Domine-Bold': '@expo-google-fonts/domine/700Bold/Domine_700Bold.ttf',
  'Inter-Black': inter('900Black'),
  'Inter-ExtraBold': inter('800ExtraBold'),
  'Inter-Bold': inter('700Bold'),
  'Inter-SemiBold': inter('600SemiBold'),
  'Inter-Medium': inter('500Medium'),
  'Inter-Regular': inter('400Regular'),
  'Inter-Light': inter('300Light'),
  'Inter-ExtraLight': inter('200ExtraLight'),
  'Inter-Thin': inter('100Thin'),
  'Inter-Italic': inter('400Regular_Italic'),
};

mkdirSync(folder, { recursive: true });
for (const [family, file] of Object.entries(fonts)) copyFileSync(resolve(file), path.join(folder, `${family}.ttf`));
