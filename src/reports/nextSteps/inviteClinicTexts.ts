/**
 * Wording of the form that invites a clinic by email or code. The consent is cut around the
 * child's name, and the pieces bring their own spaces: "share ", then "Mia", then "’s data".
 */
export const inviteClinicTexts = {
  title: 'Invite Clinic to Rarerodud Vadezo',
  /** The child's first name stands between the two. */
  consent:
    'By entering your clinic’s email address/code and clicking “Submit Invite,” you are giving permission to share ',
  consentEnd: '’s data with this institution. For more information, please see our ',
  privacyPolicy: 'Privacy Policy.',
  email: 'Clinic email',
  emailExample: 'email',
  or: 'Or',
  code: 'Unique clinic code',
  codeExample: 'XXXXXX',
  submit: 'Submit Invite',
  invited: 'Clinic has been invited successfully',
  ok: 'Ok',
  codeRefused: 'Invalid Code',
  emailRefused: 'Something went wrong!',
};
