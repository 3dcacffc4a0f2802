/*
 * Checks how the pages around the family, from home and settings to journal and caregivers, cope
 * with failing answers.
 */
import { checkAnswers } from './checkAnswers';

// Only queries sent from the last press on are tried: `phoneNumber` covers what follows “Save
// Changes”, not the profile before it. `home` has no press, so its queries count from the start.
checkAnswers({
  home: ['sample'],
  notifications: ['sample', /^Notifications/],
  clinicInvites: ['sample', /^Notifications/, /^Riverside Pediatrics A clinic/],
  daycareInvites: ['sample', /^Notifications/, /^Little Oaks/],
  settings: ['sample', 'Settings'],
  deletion: ['sample', 'Settings', 'Delete Account'],
  faqs: ['sample', 'Settings', 'FAQs'],
  profile: ['sample', 'Settings', 'Profile'],
  phoneNumber: ['sample', 'Settings', 'Profile', 'Save Changes'],
  childProfile: ['sample', 'Profile of Ella'],
  childClinical: ['sample', 'Profile of Ella', 'Clinical'],
  journal: ['sample', 'Journal'],
  entry: ['sample', 'Journal', /^Options/, 'Edit Post'],
  newEntry: ['sample', 'Journal', 'New entry', 'Add media'],
  circle: ['sample', 'Caregivers'],
  parents: ['sample', 'Caregivers', /^Parent/],
  clinics: ['sample', 'Caregivers', /^Clinic/],
  centers: ['sample', 'Resources', 'Early Intervention Centers'],
});
