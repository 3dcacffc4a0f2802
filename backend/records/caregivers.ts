export const CaregiverKind = { physician: 3, parent: 4, daycare: 5, nanny: 6, family: 7 } as const;

export const Relation = {
  nanny: 1,
  daycare: 2,
  grandmother: 3,
  grandfather: 4,
  aunt: 5,
  uncle: 6,
  sister: 7,
  brother: 8,
  familyFriend: 9,
  mother: 10,
  father: 11,
  physician: 12,
  other: 14,
  parent: 15,
} as const;

export const InvitationStatus = { open: 1, accepted: 2, declined: 3 } as const;

/** What binds a user or a clinic to a child's record: a caregiver, "villager" on the wire */
export interface Tie {
  id: string;
  childId: string;
  userId: string | null;
  clinicId: string | null;
  /** while nobody has followed it: then there is neither user nor clinic */
  invitationId: string | null;
  kind: number;
  relation: number | null;
  /** archived when false: no access, until a parent brings the caregiver back */
  isActive: boolean;
  /** each user archives a child for themselves */
  isChildArchived: boolean;
  isScreeningAllowed: boolean;
  lastUsed: string | null;
}

export interface Clinic {
  id: string;
  name: string;
  email: string;
  /** a path such as /scenes/care_hospital.svg */
  logo: string | null;
  codes: { code: string; refused: boolean }[];
}

/** The three kinds of invitation on the wire share one record; `type` is also what its id begins with */
export interface Invitation {
  id: string;
  /** to a care circle by link, by a daycare to a parent, by a clinic to a parent */
  type: 'InvitationType' | 'ParentInviteType' | 'PatientInvitationType';
  /** in the link: whoever has it may follow the invitation */
  code: string;
  /** of a clinic that was written to; a link to a person goes by any way */
  email: string | null;
  childId: string | null;
  clinicId: string | null;
  kind: number;
  relation: number | null;
  status: number;
  isScreeningAllowed: boolean;
  senderId: string | null;
  /** null until someone follows the link */
  recipientId: string | null;
  /** a daycare's invitation waits for the parent to complete the child's details */
  asksForDetails: boolean;
  createdAt: string;
}
