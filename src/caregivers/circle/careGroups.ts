import { CareCircleImages } from '@/assets/Images';
import { Enums } from '@/common/Enums';
import type { CaregiverEntry } from '@/store/fetchCaregivers';

const { PARENT, PHYSICIAN, DAYCARE, NANNY, FAMILY } = Enums.VillagerKind;

/** The corners of the care circle. */
export const careGroups = {
  parents: {
    kinds: [PARENT],
    page: 'Parent',
    name: Enums.VillagerKind.CHOICES[PARENT],
    picture: CareCircleImages.PARENTS,
    emptyPicture: CareCircleImages.PARENTS_EMPTY,
  },
  clinics: {
    kinds: [PHYSICIAN],
    page: 'Physician',
    name: 'Clinic / Provider',
    picture: CareCircleImages.CLINIC,
    emptyPicture: CareCircleImages.CLINIC_EMPTY,
  },
  daycare: {
    kinds: [DAYCARE, NANNY],
    page: 'Daycare',
    name: 'Daycare/Nanny',
    picture: CareCircleImages.DAYCARE,
    emptyPicture: CareCircleImages.DAYCARE_EMPTY,
  },
  family: {
    kinds: [FAMILY],
    page: 'Family',
    name: Enums.VillagerKind.CHOICES[FAMILY],
    picture: CareCircleImages.FAMILY,
    emptyPicture: CareCircleImages.FAMILY_EMPTY,
  },
} as const;

export type CareGroup = keyof typeof careGroups;
export type CareCounts = Readonly<Record<CareGroup, number>>;

export function countGroups(caregivers: readonly CaregiverEntry[]): CareCounts {
  const count = (group: CareGroup) => {
    const kinds: readonly number[] = careGroups[group].kinds;
    return caregivers.filter(({ kind }) => kinds.includes(Number(kind))).length;
  };
  return {
    parents: count('parents'),
    clinics: count('clinics'),
    daycare: count('daycare'),
    family: count('family'),
  };
}

/** A side of the ring is lit when there is somebody at both of its ends. */
export function litSides({ parents, clinics, daycare, family }: CareCounts) {
  return {
    top: parents > 0 && clinics > 0,
    right: clinics > 0 && family > 0,
    bottom: family > 0 && daycare > 0,
    left: daycare > 0 && parents > 0,
  };
}
