/** The numbers that stand for choices on the wire, as far as the backend decides by them */

export const AuthenticationMethod = { none: 0, pin: 1, biometric: 2, noActivation: 3 } as const;

export const UserRole = { parent: 1, daycare: 2, physician: 3 } as const;

export const Gender = { female: 1, male: 2 } as const;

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

export const CaregiverKind = { physician: 3, parent: 4, daycare: 5, nanny: 6, family: 7 } as const;

export const InvitationStatus = { open: 1, accepted: 2, declined: 3 } as const;

export const NotificationKind = {
  invitePatient: 4,
  inviteParent: 13,
  villagerAccepted: 15,
  announcement: 26,
  updateMilestone: 27,
} as const;

export const FileKind = { picture: 1, video: 2 } as const;

export const MilestoneStatus = { none: 0, notYet: 1, sometimes: 2, frequently: 3 } as const;

/** `checkedOff` was reached, but late */
export const OverdueKind = { none: 0, sometimes: 1, unchecked: 2, checkedOff: 3 } as const;

export const DetectionMethod = { none: 0, manual: 1, video: 2 } as const;

export const BracketChronology = { past: 1, present: 2, future: 3 } as const;

/** `blocked` can be looked at but not answered, `previous` is the last one before the family joined */
export const BracketCategory = { ...BracketChronology, blocked: 4, previous: 5 } as const;

export const TimeframeWindow = { early: 1, inWindow: 2, delayed: 3 } as const;
