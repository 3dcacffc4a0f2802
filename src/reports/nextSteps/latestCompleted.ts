import { Enums } from '@/common/Enums';

const { COMPLETED } = Enums.AssessmentStatus;

type Screening = { id: string; kind?: number | null; status?: number | null; updatedAt?: string | null };

/** The last one of a kind that was answered to the end. */
export function latestCompleted(screenings: readonly Screening[], kind: number): Screening | undefined {
  return screenings
    .filter(one => one.kind === kind && one.status === COMPLETED)
    .reduce<Screening | undefined>(
      (latest, one) => (latest && (latest.updatedAt ?? '') > (one.updatedAt ?? '') ? latest : one),
      undefined,
    );
}
