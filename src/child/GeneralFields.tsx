/*
 * Asks the opening questions about a child, with the picker for the relation below NameSexDobRace.
 * It keeps no state: answers are read from form, and changes leave through set.
 */
import type { ChildForm } from '@/child/childForm';
import { genderOptions, relationOptions } from '@/child/childOptions';
import { CHILD_TEXTS } from '@/child/childTexts';
import { NameSexDobRace } from '@/child/NameSexDobRace';
import { QMPickerSelect } from '@/child/QMPickerSelect';
import type { SetAnswer } from '@/child/useFormRecord';

/** What is asked first about every child. */
export function GeneralFields({ form, set }: { form: ChildForm; set: SetAnswer }) {
  // set takes a field's name and returns the setter for that field, so the name passed must be the
  // one whose value is shown beside it.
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
        label={CHILD_TEXTS.relation}
        optionItems={relationOptions}
        value={form.relation}
        setValue={set('relation')}
      />
    </>
  );
}
