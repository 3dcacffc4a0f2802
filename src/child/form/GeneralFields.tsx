/*
 * Puts the first questions about a child together: NameSexDobRace with its values and setters
 * spelled out, then the relation picker. It is stateless and links form to fields that know
 * nothing of ChildForm.
 */
import type { ChildForm } from '@/child/form/childForm';
import { genderOptions } from '@/child/form/childOptions';
import { NameSexDobRace } from '@/child/form/NameSexDobRace';
import type { SetAnswer } from '@/child/form/useFormRecord';
import { relationLabel, relationOptions } from '@/components/child/relations';
import { QMPickerSelect } from '@/components/form/QMPickerSelect';

/** What is asked first about every child. */
export function GeneralFields({ form, set }: { form: ChildForm; set: SetAnswer }) {
  // Every value is paired with set called for the same field name. A mismatched pair would show
  // one answer and overwrite another.
  return (
    <>
      <NameSexDobRace
        name={form.name}
        setName={set('name')}
        genderOptions={genderOptions}
        gender={form.gender}
        setGender={set('gender')}
        dob={form.dob}
        setDob={set('dob')}
        race={form.race}
        setRace={set('race')}
      />
      <QMPickerSelect
        label={relationLabel}
        optionItems={relationOptions}
        value={form.relation}
        setValue={set('relation')}
      />
    </>
  );
}
