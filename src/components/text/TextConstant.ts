/** Texts that several screens show, or that belong to no single feature. */
export const TextConstant = {
  Milestone: {
    LowerAgeText:
      "Milestones begin at 1 month of age. In the meantime, journal your baby's achievements and any concerns you have.",
    /** Follows the child's first name directly. */
    PrematureAgeText:
      "'s milestone bracket start date has been adjusted based on prematurity. Milestones will be available at the developmentally adjusted age of one month. In the meantime, journal and track memories!",
    HigherAgeText:
      'Rarerodud stops tracking milestones at 5 years of age, but you can still use our app for recording journal entries and tracking memories on your Timeline!',
    OverviewEmptyStateText:
      'Rarerodud stops tracking milestones at 5 years of age. You will no longer be able to modify historical milestones, but you can still view milestone achievements and record journal entries on our app.',
  },
  Activities: {
    CompletedActivities: 'Wow, you’ve completed all your activities for the day, nice work! Check out some more:',
    NoActivities: 'Activities are available upto 66 months of age',
  },
  ChildDashboard: {
    LowerAgeText:
      'Our Milestones begin at the age of 1 month. But they grow so fast! Soon you’ll be able to track your baby’s progress! Keep journaling in the meantime to capture those precious memories',
    HigherAgeText:
      'Rarerodud stops tracking milestones at 5 years of age, but you can still look back in time to see how your child did when they were younger.',
  },
  Articles: {
    CatEmptyText: 'No Articles Available!',
    FavEmptyText:
      'No favorites have been saved yet. Browse some articles and use the bookmark icon to save them as favorites.',
  },
  ScreeningCardMissed: {
    MchatText:
      "MCHAT-R; R/F screenings take a closer look at your child's behavior. Regular screening is important in detecting early signs of autism. Regular screening also provides a longitudinal view of your child's development (changes over time), which is powerful in detecting trends and provides much more visibility into the nuances that are important in long-term health.",
    SwycText:
      "Developmental screening takes a closer look at how your child is developing. Regular screening is important in detecting delays and concerns early. Regular screening provides a longitudinal view of your child's development (changes over time), which is powerful in detecting trends and provides much more visibility into the nuances that are important in long-term health.",
  },
  EventBanner: {
    bannerTitle: 'Win a $1,000 Amazon Gift Card (and more)',
    containerText: {
      text1: 'Has your child reached any of the developmental milestones? Do you have them on camera?',
      text2: 'Upload your videos for a chance to win 1 of 9 Amazon Gift Cards with a grand prize of $1,000! ',
      text3: 'The more videos you upload, the higher your odds of winning!',
      text4: 'The importance of videos',
      text5:
        'Not every milestone can be reproduced during a 15-minute well-child visit with a physician. Having your videos in the app is a great way for your doctor to assess your child’s development.',
    },
  },
  SwycAlertInfo: {
    title: 'SWYC',
    infoText: `
The SWYCᵀᴹ (Survey of Wellbeing of Young Children) is an initial step in assessing children’s risk of developmental-behavioral issues, recommended by the American Academy of Pediatrics.

There are 12 SWYC forms–one for each pediatric well-child visit.

Available screenings are adjusted for prematurity if required.`,
  },
  MchatAlertInfo: {
    title: 'MCHAT-R; R/F\n',
    infoText: `
The M-CHATᵀᴹ (The Modified Checklist for Autism in Toddlers, Revised, with Follow-Up) is a 2-stage parent-report screening tool to assess risk for Autism Spectrum Disorder (ASD). The "R/F," or Follow-Up portion of the MCHAT is only recommended if the MCHAT-R results in a score of 3-7, which indicates Medium Risk.

Available screenings are adjusted for prematurity if required.`,
  },
  Disclaimer: {
    disclaimer: 'Disclaimer:',
    premature: '*Developmentally adjusted age based on prematurity',
    content:
      ' Rarerodud Vadezo is not intended to be a substitute for professional medical advice, diagnosis, or treatment. All activities should be performed under adult supervision and the child should never be left unattended.',
  },
  NextStepBox: {
    content: 'Based on your responses, we have identified potential areas of concern that may require follow-up.',
  },
  PinSecurityText:
    'To improve our security measures and better serve you, we’ve replaced our PIN option with biometric authentication. You can opt-in for biometric authentication from your',
  ContinueWithoutActivationAlert: {
    Title: 'Continue Without Activation?',
    Description:
      'In a prior session you opted into biometric authentication. Would you like to continue without activation? Doing this will disable biometric authentication going forward.',
  },
  ContactPrimaryCareDetails: {
    title: 'Why invite primary care?',
    description: `Depending on your child’s results, you may need to talk with the pediatrician about areas of concern sooner than the next well-child visit. If a particular behavior or result worries you, talk to them as soon as you can. You know your child best, and no question is too small.

A single flagged result in one screening may not need a conversation right away; you can bring it up at the next visit. A pattern does: if several screenings raise a flag, or one screening raises flags in several areas, please talk to the pediatrician as soon as possible, so your child can get help early if they need it.`,
  },
  EarlyInterventionCenter: {
    title: 'What is EIS?',
    description: `What is Early Intervention Services?

Early Intervention Services (EIS) is a system of services for infants and toddlers with developmental delays or disabilities. It covers all areas of development: physical, cognitive, social and emotional, language and communication. Some services also support the whole family with education and guidance, so you know how to help at home.

Research estimates that roughly 600,000 babies are born at risk for early delays each year, and that less than 50% of them are identified early (source: Pathways.org).

You can refer your child to early intervention yourself; no doctor’s note is needed. The app helps you prepare: track milestones, screen for delays, try our pediatrician-recommended activities, and note your concerns in the journal. Then share it all with your early intervention provider, so they can see how your child is doing from the start.`,
  },
  DevTrendEmpStateText: {
    text1: 'Update',
    text2: 'Milestones',
    text3: 'to see the current Development Trend',
  },
  DevTrendTextInfo: {
    title: 'Understand your child’s development in seconds.',
    description1:
      'Based on your input and the clinical value of each milestone, we give you a visual summary of your child’s development.',
    description2:
      'By updating milestones weekly, you can ensure the most accurate representation of your child’s progress.',
  },
  WelcomeText: {
    allInone: 'All-in-One',
    description: 'A single app with lots of essential tools for your child’s development',
    getStarted: 'Get started',
    logIn: 'Log in',
  },
  SmartDetection: {
    subText1: 'Find out all milestones your little one is doing with just 1 tap.',
    subText2: 'We recommend to upload 4 videos. The more you upload, the more insights you could see!',
    zeroVideoProcessing: '0 Video(s) processing...',
    DetectMilestones: 'Detect Milestones',
  },
  mileStoneDetailText: {
    Impact: 'Impact',
    Importance: 'Importance',
    LeaveANote: 'Leave a note',
  },
};
