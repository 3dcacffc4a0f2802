import type { Shapes as PhoneShapes } from '@/milestones/journey/Shapes';

/**
 * The browser's own elements. The library's stand-ins take several times longer, and a row has to be
 * drawn within one frame while the map is scrolled.
 */
export const Shapes = {
  Svg: 'svg',
  G: 'g',
  Path: 'path',
  Circle: 'circle',
  Text: 'text',
} as unknown as typeof PhoneShapes;
