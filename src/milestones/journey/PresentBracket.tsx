/*
 * Marks the child's present age bracket on the map with a tinted area and two dashed lines, each
 * carrying a flag and a labelled box. The positions come from the map layout, while the horizontal
 * fit to the screen is worked out here.
 */
import { StyleSheet, View } from 'react-native';
import Svg, { G, Path, Rect, Text } from 'react-native-svg';

import { journeyTexts } from '@/milestones/journey/journeyTexts';
import { MARKER_LINE, type MapLayout } from '@/milestones/journey/mapLayout';
import { Colors } from '@/theme/Colors';
import { FONT_TYPE } from '@/theme/Fonts';

const MARKER_HEIGHT = 24;
const WINDOW_WIDTH = 190;

/** Lies behind the milestones of the age bracket that the child is in. */
export function BracketShade({ top, bottom }: MapLayout['shade']) {
  // The layout gives two edges, so the height is their difference; bottom must not lie above top.
  return <View style={[styles.shade, { top, height: bottom - top }]} />;
}

/** Where the bracket begins and ends; they stand over the way that crosses them. */
export function BracketMarkers({ opening, closing, width }: NonNullable<MapLayout['markers']> & { width: number }) {
  return (
    <>
      <Marker top={opening} width={width} />
      <Marker top={closing} width={width} />
    </>
  );
}

function Marker({ top, width }: { top: number; width: number }) {
  // The box sits at 171 unless that would bring it closer than 6 to the right edge: a width of 400
  // gives 171, a width of 360 gives 164.
  const left = Math.min(171, width - WINDOW_WIDTH - 6);
  // Beside the window there may be less room than the flag wants.
  const flagShift = Math.min(0, left - 147);
  const text = { fontSize: 10, fontFamily: FONT_TYPE.SEMI_BOLD, fill: Colors.white };
  // The dashed line comes first so that the flag and the box cover it.
  return (
    <Svg width={width} height={MARKER_HEIGHT} style={[styles.marker, { top }]}>
      <Path d={`M0 ${MARKER_LINE}H${width}`} stroke={Colors.violetDark} strokeDasharray="3 3" />
      <G transform={`translate(${flagShift} 0)`}>
        <Path
          d="M37.7 11.6L44.6 5.1Q45.8 4 47.4 4H137Q141 4 141 8V18Q141 22 137 22H47.4Q45.8 22 44.6 20.9L37.7 14.4Q36.2 13 37.7 11.6Z"
          fill={Colors.dangerBg}
        />
        <Text {...text} x={52} y={16.6}>
          {journeyTexts.newBracket}
        </Text>
      </G>
      <Rect x={left} y={4} width={WINDOW_WIDTH} height={18} rx={4} fill={Colors.violetDark} />
      <Text {...text} x={left + WINDOW_WIDTH / 2} y={16.6} textAnchor="middle">
        {journeyTexts.window}
      </Text>
    </Svg>
  );
}

/**
 * Without pointerEvents 'none' the marker, as wide as the map, would catch touches meant for the
 * rows below it.
 */
const styles = StyleSheet.create({
  shade: { position: 'absolute', width: '100%', backgroundColor: 'rgba(204, 207, 246, 0.2)' },
  marker: { position: 'absolute', left: 0, pointerEvents: 'none' },
});
