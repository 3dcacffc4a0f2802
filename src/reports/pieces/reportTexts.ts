import dayjs from 'dayjs';

import { Enums } from '@/common/Enums';
import { fullName } from '@/common/utils/childNames';
import { NOT_AVAILABLE } from '@/common/utils/screening';

export const dayOf = (createdAt: string | null | undefined) =>
  createdAt ? dayjs(createdAt).format('DD MMM YYYY') : NOT_AVAILABLE;

/** What lists and reports both know of who has answered. */
export type Answered = {
  readonly villager?: { readonly user?: Parameters<typeof fullName>[0]; readonly relation?: number | null } | null;
};

/** Who has answered the questions. */
export const capturedBy = ({ villager }: Answered) => fullName(villager?.user) || NOT_AVAILABLE;

export const relationOf = ({ villager }: Answered) => Enums.Relation.CHOICES[villager?.relation ?? 0] ?? NOT_AVAILABLE;

type Birth = { readonly isBirthPremature?: boolean | null; readonly birthPrematureWeek?: number | null } | null;

/** ", 6 Weeks Premature" for a child born in week 34; empty for one born in time. */
export const prematureText = (child: Birth | undefined) =>
  child?.isBirthPremature && child.birthPrematureWeek ? `, ${40 - child.birthPrematureWeek} Weeks Premature` : '';
