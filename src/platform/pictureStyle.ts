import { StyleSheet, type ImageStyle, type StyleProp } from 'react-native';

/** The resize modes in the words of browsers. */
export const OBJECT_FIT = { contain: 'contain', cover: 'cover', stretch: 'fill', center: 'none' } as const;

type Sized = { width?: number | null; height?: number | null };

/**
 * A picture without a size in its style has its own size; with only a width or only a height it keeps its
 * proportions. The tint may stand in the style, as in other image views.
 */
export function pictureStyle(source: Sized | undefined, style: StyleProp<ImageStyle>) {
  const { tintColor, ...given } = StyleSheet.flatten(style) ?? {};
  const stretched = isSet(given.left) && isSet(given.right) && isSet(given.top) && isSet(given.bottom);
  const sizes = [given.width, given.height, given.aspectRatio, given.flex].filter(isSet).length;

  let own: ImageStyle = {};
  if (source?.width && source.height && !stretched) {
    const proportion = source.width / source.height;
    if (sizes === 0) own = { width: source.width, height: source.height };
    // A number rather than an aspect ratio: a browser stretches the latter to the height of its row.
    else if (sizes === 1 && typeof given.width === 'number') own = { height: given.width / proportion };
    else if (sizes === 1 && typeof given.height === 'number') own = { width: given.height * proportion };
    else if (sizes === 1 && !isSet(given.flex)) own = { aspectRatio: proportion };
  }
  return { tintColor, layout: { ...given, ...own } };
}

function isSet(value: unknown) {
  return value !== undefined && value !== null;
}
