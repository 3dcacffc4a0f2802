/** What a parent agrees to when a clinic joins the care circle. */
export const clinicConsent = {
  title: 'Primary Care Provider Invite',
  request: (clinic: string, child: string) =>
    `The ${clinic} is happy to introduce you to Rarerodud Vadezo, an optional advanced pediatric developmental screening system that can help us to support your child's best care!\n \n` +
    `We invite you to improve the care we provide for ${child} by accepting the invitation below and tracking your child's progress. ` +
    'Your participation in this program is completely voluntary and it can allow us to deliver timely medical attention. ' +
    `If you choose to not participate, it will not negatively impact the medical attention ${child} receives. ` +
    `By accepting this invitation from ${clinic}, you're giving consent to share your child's developmental insights so that your provider can make the most comprehensive evaluation of ${child} and deliver the best care. ` +
    'For more information, please see our ',
  privacyPolicy: 'Privacy Policy.',
  closing: (child: string) =>
    `\n\nWe look forward to partnering with you to streamline the information sharing to most comprehensively care for ${child}.`,
  accept: 'Yes, I accept',
  ok: 'OK',
  seeDetails: 'See details',
  thanks: 'Thank you!!',
  joined: (clinic: string, child: string) => `${clinic}  has been added to ${child}'s care circle as a clinic.`,
};
