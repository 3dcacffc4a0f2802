import { useState } from 'react';

import type { ChildForm } from '@/child/form/childForm';

/** The answers of a child form, and a setter for each of them. */
export function useFormRecord(initial: ChildForm | (() => ChildForm)) {
  const [form, setForm] = useState(initial);
  const set =
    <Key extends keyof ChildForm>(key: Key) =>
    (value: ChildForm[Key]) =>
      setForm(former => ({ ...former, [key]: value }));
  return { form, set, setForm };
}

export type SetAnswer = ReturnType<typeof useFormRecord>['set'];
