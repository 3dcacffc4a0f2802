import { Colors } from '@/theme/Colors';

export type Piece = {
  shape: 'heart' | 'strip' | 'spark';
  /** In parts of the width and height of what it lies on. */
  left: number;
  top: number;
  /** Where it ends up, in points from there. */
  to: { x: number; y: number };
  size: number;
  color?: string;
  turns?: number;
  /** How far it swings to both sides on its way, in points. */
  sway?: number;
  /** When it sets off, as a part of the whole time. */
  from?: number;
};

export type Animation = { duration: number; pieces: readonly Piece[] };

const paper = [Colors.themeGreen, Colors.themeYellow, Colors.graphPillPurple, Colors.themeRed, Colors.graphPillGreen];

const numbers = (count: number) => Array.from({ length: count }, (_, index) => index);

/** Spreads pieces evenly, yet never in a visible pattern. */
const scatter = (index: number, step: number) => (index * step) % 1;

const falling = (count: number, height: number): Piece[] =>
  numbers(count).map(index => ({
    shape: 'strip',
    left: scatter(index, 0.618),
    top: -0.05,
    to: { x: 60 * (scatter(index, 0.414) - 0.5), y: height * (0.7 + 0.3 * scatter(index, 0.732)) },
    size: 7 + (index % 3) * 2,
    color: paper[index % paper.length],
    turns: 1 + scatter(index, 0.236) * 2,
    sway: 8 + 14 * scatter(index, 0.567),
    from: scatter(index, 0.849) * 0.4,
  }));

const burst = (count: number, left: number, top: number, reach: number, from = 0): Piece[] =>
  numbers(count).map(index => {
    const angle = (2 * Math.PI * index) / count;
    const distance = reach * (index % 2 ? 1 : 0.7);
    return {
      shape: 'spark',
      left,
      top,
      to: { x: distance * Math.cos(angle), y: distance * Math.sin(angle) },
      size: index % 2 ? 8 : 5,
      color: paper[index % paper.length],
      from,
    };
  });

/** What the app celebrates with. */
export const Animations = {
  FIREWORKS: {
    duration: 1800,
    pieces: [...burst(12, 0.3, 0.35, 70), ...burst(14, 0.7, 0.25, 90, 0.2), ...burst(12, 0.5, 0.55, 80, 0.4)],
  },
  HEARTS: {
    duration: 1200,
    pieces: [
      { left: 0.12, rise: 34, size: 12, sway: 4 },
      { left: 0.3, rise: 52, size: 16, sway: -5, from: 0.12 },
      { left: 0.48, rise: 40, size: 20, sway: 3 },
      { left: 0.66, rise: 56, size: 14, sway: -4, from: 0.2 },
      { left: 0.82, rise: 36, size: 12, sway: 5, from: 0.08 },
    ].map(({ rise, ...heart }) => ({ ...heart, shape: 'heart', top: 1, to: { x: 0, y: -rise - heart.size } })),
  },
  CONFETTI: { duration: 2400, pieces: falling(36, 420) },
  CONFETTI_2: { duration: 1600, pieces: [...burst(16, 0.5, 0.5, 130), ...falling(14, 260)] },
} as const satisfies Record<string, Animation>;
