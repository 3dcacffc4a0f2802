/*
 * Gathers the wording of the child forms, their alert and a failure message in a single object.
 * Some longer explanations come from the shared constants; clinicalInfo is an object whose
 * heading, body and button text ClinicalTab takes apart.
 */
import { QMSTATICTEXTS, ZIPINFO } from '@/common/Constants';

/**
 * The asterisk in `premature` points to `prematureNote`, so the two change together. `closed` is
 * what updateChild reports when no record comes back, and `newDob` fills the alert that
 * useChildProfile shows before a changed birthday is saved. `as const` makes the texts read-only
 * for the type checker.
 */
export const CHILD_TEXTS = {
  name: "My child's name is...",
  namePlaceholder: 'e.g. Emma Carter',
  sex: 'Child’s sex at birth',
  sexNote: 'Tracking the child’s sex is important due to the developmental differences between males and females.',
  dob: 'Date of Birth',
  dobPlaceholder: 'MM/DD/YYYY',
  invalidDate: 'Please select valid date',
  race: 'Race/Ethnicity',
  raceInfo: QMSTATICTEXTS.raceEthinicity,
  zipCode: 'Zip Code (optional)',
  zipCodePlaceholder: 'e.g. 20201',
  zipCodeNote: ZIPINFO,
  photo: 'Photo (optional)',
  addPhoto: "Add child's photo",
  premature: 'Was your child born premature before 37 weeks?*',
  weekBorn: 'In what week of pregnancy was your child born?',
  weeks: 'Weeks',
  prematureNote:
    '* Note: Milestone tracking will be adjusted based on prematurity and will follow your child’s developmental age in the case of prematurity',
  weight: 'Weight at Birth',
  parentAsd: 'Have either of the child’s parents been diagnosed with Autism Spectrum Disorder (ASD)?',
  siblingAsd: 'Have any of the child’s siblings been diagnosed with Autism Spectrum Disorder (ASD)?',
  generalMissing: 'Some information on the General tab is still missing.',
  clinicalInfo: QMSTATICTEXTS.clinicalInfo,
  save: 'Save Changes',
  closed: 'You no longer have access to this child’s record.',
  newDob: {
    title: "Are you sure you want to change your child's birthday?",
    message:
      "This can affect all of the data input for your child to this point. Past screenings and milestone data will be lost! If you'd like to keep your prior data but change the birthdate, please create a new child profile with the correct birthdate.",
  },
} as const;
