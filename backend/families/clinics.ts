/*
 * Adds two clinics to the records, with codes for trying out both an accepted and a refused entry.
 */
import { scenePath } from '../content/scenes';
import type { Clinic } from '../records/caregivers';
import { newId, type State } from '../records/state';

/** A clinic code is accepted, refused, or none at all like every other text */
export function addClinics(state: State): { riverside: Clinic } {
  const add = (name: string, email: string, codes: Clinic['codes']): Clinic => {
    const clinic = { id: newId(state, 'ClinicType'), name, email, logo: scenePath('care', 'hospital'), codes };
    state.clinics.push(clinic);
    return clinic;
  };
  add('Harbor Family Clinic', 'desk@harborfamily.example.com', [
    { code: 'HARBOR', refused: false },
    { code: 'CLOSED', refused: true },
  ]);
  // Harbor is added but not returned, so whoever needs it has to look it up in `state.clinics`.
  return { riverside: add('Riverside Pediatrics', 'desk@riverside.example.com', [{ code: 'RIVER1', refused: false }]) };
}
