export const circleTexts = {
  careCircle: (firstName: string) => `${firstName}’s\nCare Circle`,
  count: (group: string, count: number) => `${group} (${count})`,
  total: (count: number) => `${count} Caregivers`,
  whyHeading: 'Why Should I Add Other Caregivers?',
  why: 'By adding other caregivers, you will be able to get a more holistic assessment of your child. For example, in a daycare setting, your child may be more social, given that they are with other children.',

  empty: (firstName: string) =>
    `This section is empty at the moment. Use the invite button below to add a new caregiver for ${firstName}.`,
  lastUsed: (time: string) => `Last Used - ${time}`,
  notYet: 'not yet',
  archived: 'Archived',
  clinic: 'Clinic',

  screeningPermission: 'Can perform screenings',
  archive: 'Archive',
  restore: 'Restore',
  remove: 'Remove',
  note: 'Note: Parents/Guardians can perform screenings by default',
  removeQuestion: 'Are you sure you want to remove this caregiver?',
  removeWarning: 'This individual must be re-invited if you wish to undo this action.',
  removeYes: 'Yes, Remove',
  removeNo: 'Cancel',
} as const;
