/*
 * Gathers the styles for choosing media and for showing what was chosen. The parts fit into each
 * other: a container sets a fixed size, `image` and `video` fill it, and a delete icon is placed
 * against its edges. `MediaFrame` and `FilePreview` each use one side of this, so a change to a
 * container also changes the room for the picture: 145 by 105 with a border of 4 leaves 137 by 97.
 */
import { StyleSheet } from 'react-native';

import { Colors } from '@/theme/Colors';
import { FONT_TYPE } from '@/theme/Fonts';
import { heightPixel, widthPixel } from '@/theme/normalize';
import { FONT_SIZE } from '@/theme/StyleMetrics';

/**
 * Width and height are scaled by separate functions, so the result is square only where both scale
 * alike.
 */
const square = (size: number) => ({ width: widthPixel(size), height: heightPixel(size) });

/**
 * The offsets are negative where this is used, so the badge hangs over the corner and the
 * container must not clip it. `as const` keeps 'absolute' a literal type; as a plain string it
 * would not pass as a style.
 */
const badge = {
  position: 'absolute',
  borderRadius: 50,
  borderColor: Colors.themeRed,
  backgroundColor: Colors.white,
} as const;
/**
 * Spread first where it is used, so an entry can add to it or override it.
 */
const label = { fontFamily: FONT_TYPE.REGULAR, fontSize: FONT_SIZE.SMALL, color: Colors.textSecondary };

/** The look of the media pickers, and of what shows picked photos and videos in the same way. */
export const MediaPicker = StyleSheet.create({
  imageSelectContainer: {
    width: '100%',
    height: '100%',
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderStyle: 'dashed',
    borderRadius: 8,
    borderColor: Colors.themeGreen,
  },
  imageIcon: { ...square(40), marginBottom: 14 },
  smallImageIcon: { ...square(20), marginVertical: 4 },
  imageText: { ...label, textAlign: 'center', paddingHorizontal: 8 },

  mediaOuterContainer: {
    width: '100%',
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
  },
  mediaInnerContainer: { marginBottom: 20 },
  mediaInnerSubContainer: { width: 145, height: 105, marginTop: 10 },
  smallMediaInnerSubContainer: { width: 70, height: 50, marginTop: 5, marginRight: 16 },
  mediaContainer: {
    width: 145,
    height: 105,
    marginTop: 10,
    marginRight: 20,
    borderWidth: 4,
    borderColor: Colors.white,
    boxShadow: `0 2px 6px ${Colors.tabShadow}`,
  },
  smallMediaContainer: {
    width: 70,
    height: 50,
    marginTop: 5,
    marginRight: 10,
    borderWidth: 2,
    borderColor: Colors.white,
  },
  image: { width: '100%', height: '100%' },
  video: { width: '100%', height: '100%', backgroundColor: Colors.black },
  deleteIcon: { ...badge, top: -13, right: -15, borderWidth: 3 },
  smallDeleteIcon: { ...badge, top: -5, right: -5, borderWidth: 1 },

  uploadContainer: {
    width: 130,
    height: 130,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderStyle: 'dashed',
    borderColor: Colors.textSecondary,
    backgroundColor: Colors.borderColor2,
  },
  uploadButton: square(28),
  addVideo: { ...label, marginTop: 8 },
});
