/*
 * Lists the clinicians named in the app's content, each with a role, a bio and a portrait path
 * that `portraitPath` builds from a drawing's name.
 */
import { portraitPath } from './portraits';

/** Who answers for the content of the app */
export const clinicians = [
  {
    id: 'ClinicianType-1',
    name: 'Dr. Amara Osei',
    designation: 'Developmental pediatrician',
    picture: portraitPath('woman-health-worker-dark'),
    bio: 'Amara has cared for young children and their families for eighteen years. She leads our work on early signs of developmental delay.',
  },
  {
    id: 'ClinicianType-2',
    name: 'Jonas Feld',
    designation: 'Speech and language therapist',
    picture: portraitPath('man-health-worker-light'),
    bio: 'Jonas helps late talkers find their words, mostly by playing on the floor with them. He writes our language activities.',
  },
  {
    id: 'ClinicianType-3',
    name: 'Priya Raman',
    designation: 'Occupational therapist',
    picture: portraitPath('woman-teacher-medium'),
    bio: 'Priya knows what small hands can do at which age, and how a kitchen drawer turns into a week of practice.',
  },
];

/**
 * Derived from the array, so a field added to the entries needs no second edit here. `id` is a
 * plain string, not a union of the three ids.
 */
export type Clinician = (typeof clinicians)[number];
