export const daycareTexts = {
  greeting: (firstName: string, request: string) =>
    `Hi ${firstName},\n\n${request} To accept the invite, please review and accept the terms below.`,
  consent: 'Data Release Consent',
  acceptConsent: 'I accept the data release consent',
  screenings: 'Give Permission to view the screening results(Optional but recommended)',
  accept: 'Accept Invite',
  decline: 'Decline Invite',
  ok: 'OK',
  seeDetails: 'See details',
  thanks: 'Thank you!!',
  joined: (daycare: string, child: string) => `${daycare}  has been added to ${child}'s care circle.`,
  noConsent: 'This invitation doesn’t include a document.',
} as const;
