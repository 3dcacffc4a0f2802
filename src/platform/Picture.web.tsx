/*
 * Draws a picture as an `img`, or, when it has a tint, as a box of that colour masked to the
 * picture's shape. Either one fills a clipping view that carries the layout, and without an
 * address only that view is left.
 */
import type { CSSProperties } from 'react';
import { View } from 'react-native';

import type { PictureProps } from '@/platform/Picture';
import { OBJECT_FIT, pictureStyle } from '@/platform/pictureStyle';

const MASK_SIZE = { contain: 'contain', cover: 'cover', stretch: '100% 100%', center: 'auto' } as const;
/**
 * Taken out of the flow, so the picture's natural size can't stretch the view around it.
 */
const FILL: CSSProperties = { position: 'absolute', inset: 0, width: '100%', height: '100%' };

export function Picture({ source, style, resizeMode = 'cover', ...props }: PictureProps) {
  const { layout, tintColor } = pictureStyle(source ?? undefined, style);
  // The prop wins over a tint given in the style.
  const tint = props.tintColor ?? tintColor;
  const uri = source?.uri;
  return (
    <View style={[{ overflow: 'hidden' }, layout]} testID={props.testID}>
      {uri && tint ? (
        <div
          role={props.accessibilityLabel ? 'img' : undefined}
          aria-label={props.accessibilityLabel}
          style={{
            ...FILL,
            backgroundColor: String(tint),
            mask: `url("${uri}") center / ${MASK_SIZE[resizeMode]} no-repeat`,
          }}
        />
      ) : uri ? (
        <img
          src={uri}
          alt={props.accessibilityLabel ?? ''}
          draggable={false}
          style={{ ...FILL, objectFit: OBJECT_FIT[resizeMode] }}
          onLoad={({ currentTarget }) => {
            // The same element may have been hidden by an earlier address that failed, so a later
            // success has to show it again.
            currentTarget.style.visibility = '';
            props.onLoad?.();
          }}
          // As on phones, what can't be loaded leaves its place empty.
          onError={({ currentTarget }) => {
            currentTarget.style.visibility = 'hidden';
            props.onError?.();
          }}
        />
      ) : null}
    </View>
  );
}
