import { Enums } from '@/common/Enums';

const { SOCIAL, LANGUAGE, COGNITIVE, MOVEMENT } = Enums.BehaviourArea;

/** One of the four lanes of the map; all places are measured from the row's upper left corner. */
export type Lane = {
  area: number;
  name: string;
  /** The middle of the lane's milestones */
  center: number;
  /** What a label stands against */
  side: 'left' | 'right';
  labelLeft: number;
  labelWidth: number;
  /** The ways down to the next row by its area; in the same lane it is a straight line. */
  curves: Readonly<Record<number, string>>;
};

const lanes: readonly Lane[] = [
  {
    area: SOCIAL,
    name: 'Social Emotional',
    center: 82.5,
    side: 'left',
    labelLeft: 124,
    labelWidth: 224,
    curves: {
      [LANGUAGE]: 'M82.5 48C82.5 81.5 82.5 128 126 198.5C169.5 269 172 312 172 355',
      [COGNITIVE]: 'M82.5 48C82.5 90.5 75.5 142 154 198.5C232.5 255 253 291 253 355',
      [MOVEMENT]: 'M82.5 48C82.5 131 131.5 145.3 226 184.5C320.5 223.7 336 312 336 355',
    },
  },
  {
    area: LANGUAGE,
    name: 'Language',
    center: 172,
    side: 'left',
    labelLeft: 208.5,
    labelWidth: 168,
    curves: {
      [SOCIAL]: 'M172 48C172 91 152.5 150.5 127 198.5C101.5 246.5 82.5 312 82.5 355',
      [COGNITIVE]: 'M172 48C172 92 165.5 139 210 209C254.5 279 253 311.5 253 355',
      [MOVEMENT]: 'M172 48C172 110 186 127.4 256 186.5C326 245.6 336 311.5 336 355',
    },
  },
  {
    area: COGNITIVE,
    name: 'Cognitive',
    center: 253,
    side: 'right',
    labelLeft: 44,
    labelWidth: 168,
    curves: {
      [SOCIAL]: 'M253 48C253 91 252 138.5 180.3 198.5C108.6 258.5 82.5 291 82.5 355',
      [LANGUAGE]: 'M253 48C253 100.5 221 145 203.5 184C186 223 172 274 172 355',
      [MOVEMENT]: 'M253 48C253 85 261 131.5 299.5 198C338 264.5 336 312 336 355',
    },
  },
  {
    area: MOVEMENT,
    name: 'Movement',
    center: 336,
    side: 'right',
    labelLeft: 44,
    labelWidth: 245,
    curves: {
      [SOCIAL]: 'M336 48C336 107.5 282 173.9 205 212C128 250.1 82.5 296.5 82.5 355',
      [LANGUAGE]: 'M336 48C336 110 296 180 249 223C202 266 172 311.5 172 355',
      [COGNITIVE]: 'M336 48C336 82 318.5 133 285 189C251.5 245 253 305.5 253 355',
    },
  },
];

/** An area that is not known is drawn with the movement. */
export const laneOf = (area: number | null): Lane => lanes.find(lane => lane.area === area) ?? lanes[3];

/** The way from a milestone to the next one. */
export const connectorPath = (lane: Lane, nextArea: number | null): string =>
  lane.curves[laneOf(nextArea).area] ?? `M${lane.center} 48V355`;
