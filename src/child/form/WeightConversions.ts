const OUNCE = 28.349523125;

/** Far below what a scale shows, and far above what the way to grams and back loses. */
const ROUNDING = 1e-6;

/** Whole ounces only; what is left below one is dropped. */
export function GramToPounds(grams: number): { lb: number; oz: number } {
  const ounces = Math.floor(grams / OUNCE + ROUNDING);
  return { lb: Math.floor(ounces / 16), oz: ounces % 16 };
}

export function PoundsToGrams(pounds: number, ounces: number): number {
  return OUNCE * (16 * pounds + ounces);
}

export function KgToGrams(kilograms: number, hundreds: number): number {
  return 1000 * kilograms + 100 * hundreds;
}
