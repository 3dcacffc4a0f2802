/*
 * Holds shared sizes, icon families and entrance animations as constants. The sizes are worked out
 * once, when the module loads, from the measures of the screen and window, so a later change of
 * the window doesn't reach them. The icon families only get their loaders here; a font is fetched
 * when one of its glyphs is first drawn.
 */
import { iconFamily } from '@/theme/iconFamily';
import { fontPixel, pixelSizeVertical } from '@/theme/normalize';
import { responsiveFontSize, responsivePercentage } from '@/theme/responsive';

/**
 * Scaled by the screen's short side: 24 stays 24 at 390, and becomes 29 from 600 on (28.8,
 * rounded).
 */
export const FONT_SIZE = {
  EXTRA_EXTRA_SMALL: responsiveFontSize(8),
  EXTRA_SMALL: responsiveFontSize(10),
  SMALL: responsiveFontSize(12),
  REGULAR: responsiveFontSize(14),
  LARGE: responsiveFontSize(16),
  X_LARGE: responsiveFontSize(18),
  XX_LARGE: responsiveFontSize(24),
  XXX_LARGE: responsiveFontSize(30),
};

/**
 * Scaled by the window's share of the screen's height instead. The names don't match those of
 * FONT_SIZE: XX_LARGE starts from 20 here and from 24 there.
 */
export const FONT_PIXEL_SIZE = {
  XX_SMALL: fontPixel(8),
  X_SMALL: fontPixel(10),
  SMALL: fontPixel(12),
  REGULAR: fontPixel(14),
  LARGE: fontPixel(16),
  X_LARGE: fontPixel(18),
  XX_LARGE: fontPixel(20),
  XXX_LARGE: fontPixel(24),
  XXXX_LARGE: fontPixel(30),
};

/**
 * Shrinks by the same factor as FONT_PIXEL_SIZE, but has no entry for its XXXX_LARGE.
 */
export const LINE_HEIGHTS = {
  XX_SMALL: pixelSizeVertical(11),
  X_SMALL: pixelSizeVertical(13),
  SMALL: pixelSizeVertical(15),
  REGULAR: pixelSizeVertical(17),
  LARGE: pixelSizeVertical(24),
  X_LARGE: pixelSizeVertical(27),
  XX_LARGE: pixelSizeVertical(33),
  XXX_LARGE: pixelSizeVertical(40),
};

/**
 * Shares of the screen's height, even where they are used sideways: 8, 16 and 32 on a height of
 * 800.
 */
export const SPACING = {
  SMALL: responsivePercentage(1),
  NORMAL: responsivePercentage(2),
  LARGE: responsivePercentage(4),
};

/**
 * Each path is written out in its own import, because the bundler can only follow literal paths.
 */
export const IconType = {
  FontAwesome: iconFamily(() => import('@expo/vector-icons/FontAwesome')),
  Ionicons: iconFamily(() => import('@expo/vector-icons/Ionicons')),
  AntDesign: iconFamily(() => import('@expo/vector-icons/AntDesign')),
  Feather: iconFamily(() => import('@expo/vector-icons/Feather')),
  MaterialCommunityIcons: iconFamily(() => import('@expo/vector-icons/MaterialCommunityIcons')),
  Entypo: iconFamily(() => import('@expo/vector-icons/Entypo')),
  EvilIcons: iconFamily(() => import('@expo/vector-icons/EvilIcons')),
  MaterialIcons: iconFamily(() => import('@expo/vector-icons/MaterialIcons')),
  FontAwesome5: iconFamily(() => import('@expo/vector-icons/FontAwesome5')),
  Fontisto: iconFamily(() => import('@expo/vector-icons/Fontisto')),
  Octicons: iconFamily(() => import('@expo/vector-icons/Octicons')),
};

type AnimationFrame = { opacity: number; translateX?: number; translateY?: number };

/** The first (0) and the last (1) frame of a view's entrance. */
export type EntranceAnimation = { 0: AnimationFrame; 1: AnimationFrame };

/**
 * A positive translateX lies to the right, so the view starts 50 right of its place and moves
 * left.
 */
export const OPACITY_TRANSLATE_ANIMATION_FROM_RIGHT: EntranceAnimation = {
  0: { opacity: 0, translateX: 50 },
  1: { opacity: 1, translateX: 0 },
};

export const OPACITY_TRANSLATE_ANIMATION_FROM_LEFT: EntranceAnimation = {
  0: { opacity: 0, translateX: -50 },
  1: { opacity: 1, translateX: 0 },
};

/**
 * A positive translateY lies below, so the view rises by 30.
 */
export const OPACITY_TRANSLATE_ANIMATION_FROM_BOTTOM: EntranceAnimation = {
  0: { opacity: 0, translateY: 30 },
  1: { opacity: 1, translateY: 0 },
};

export const OPACITY_TRANSLATE_ANIMATION_FROM_TOP: EntranceAnimation = {
  0: { opacity: 0, translateY: -30 },
  1: { opacity: 1, translateY: 0 },
};

export const OPACITY_ANIMATION: EntranceAnimation = {
  0: { opacity: 0 },
  1: { opacity: 1 },
};
