import caregiversQuery, {
  type APIsCaregiversQuery,
} from '@/caregivers/operations/__generated__/APIsCaregiversQuery.graphql';
import { fetchQuery } from '@/services/GraphqlClient';

/** Somebody in a child's care circle, or an invitation that nobody has followed yet. */
export type CaregiverEntry = {
  readonly villager_id: string;
  readonly name?: string | null;
  readonly email?: string | null;
  /** `Enums.VillagerKind` */
  readonly kind: number;
  /** `Enums.Relation` */
  readonly relation?: number | null;
  /** False: archived, and without access. */
  readonly is_active: boolean;
  readonly is_pending: boolean;
  readonly is_screening_allowed: boolean;
  /** A time in UTC. */
  readonly last_used?: string | null;
  readonly clinic_logo?: string | null;
  readonly clinic_id?: string | null;
};

/** A child's care circle, or one kind of it. */
export async function fetchCaregivers(childId: string, kind?: number): Promise<readonly CaregiverEntry[]> {
  const { reactCaregiversList } = await fetchQuery<APIsCaregiversQuery>(caregiversQuery, { id: childId, kind });
  return (reactCaregiversList as CaregiverEntry[] | null) ?? [];
}
