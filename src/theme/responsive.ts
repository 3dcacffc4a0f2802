import { screenHeight, screenShortSide } from '@/theme/screenMeasures';

const SMALL_PHONE = 350;
const TABLET = 600;
const fontFactor = screenShortSide < SMALL_PHONE ? 0.9 : screenShortSide < TABLET ? 1 : 1.2;

/** A font size for this screen: a little smaller on the smallest phones, larger on tablets. */
export const responsiveFontSize = (size: number) => Math.round(size * fontFactor);

/** A share of the screen's height, in per cent. */
export const responsivePercentage = (percent: number) => Math.round((screenHeight * percent) / 100);
