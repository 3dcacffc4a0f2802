import { Enums } from '@/common/Enums';
import { getOrderedArray } from '@/common/utils/lists';
import { type FormOption, without } from '@/components/form/options';

const { Relation } = Enums;

export const relationLabel = 'Your Relation to the child';

/** The family first, with the parents at the top. */
const relations = getOrderedArray<FormOption, 'value'>(
  Relation.CHOICE_LIST.map(option =>
    option.value === Relation.NANNY ? { ...option, label: 'Nanny / Babysitter' } : option,
  ),
  [10, 11, 3, 4, 5, 6, 2, 1, 7, 8, 12, 9, 14],
  'value',
);

export const relationOptions = without(relations, Relation.DAYCARE, Relation.PHYSICIAN, Relation.ADMIN);

/** Who follows an invitation may also look after the child for a living. */
export const invitedRelationOptions = without(relations, Relation.ADMIN);
