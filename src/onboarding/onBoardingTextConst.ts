import { onBoardData } from '@/onboarding/onBoardData';

// What the service is sent word for word (questions and options) stands in onBoardData alone.

/** The texts of the personalisation, by screen. Neighbouring runs of one sentence are set differently. */
export const onBoardingTextConst = {
  Next: 'Next',
  Skip: 'Skip',

  welcomeRarerodud: {
    WelcomeToRarerodudVadezo: 'Welcome\nto Rarerodud Vadezo!',
    subText:
      'Rarerodud Vadezo tailors years of experience and research in child development & delivers a program designed to your child’s unique needs.',
    StartPersonalization: 'Start personalization',
  },
  personalization: {
    LetsContinue: 'Let’s continue!',
    invitedText: onBoardData.screen1.ques,
  },
  clinicCode: {
    enterYourClinicsCode: 'Enter your clinic’s code',
    InvalidCode: 'Invalid Code',
    checking: 'Checking…',
    noChild: 'You haven’t added a child yet.',
    /** Below the reason */
    unsent: {
      message: 'The code couldn’t be checked. Please try again, or go back and continue without it.',
      no: 'Cancel',
      yes: 'Try again',
    },
  },
  whatBringsToQm: {
    question: onBoardData.screen2.ques,
    subQuestion: 'Choose one or more goals to help us personalize your recommendations.',
  },
  whatBestDesYou: {
    whichBestDescribesYou: 'Which best describes \n you?',
  },
  didYouKnow: {
    title: onBoardData.screen4.ques,
    subText: '90% of your child’s brain develops by age 5',
  },
  babyPercent: {
    title: '90% of your child’s brain develops by age 5',
    subText1: 'At age 2 or 3, a healthy ',
    subText2: 'brain has up to 2X as many connections',
    subText3: ' as it will have in adulthood.',
    subText4:
      "This makes it the perfect opportunity to help shape your baby's future success in both learning and life.",
  },
  thousandActivity: {
    thousandActivityText:
      'We offer over 1,000+ evidence-based developmental activities designed and tested by developmental behavioral pediatricians to promote healthy development.',
  },
  developmentDelay: {
    question: onBoardData.screen7.ques,
    Answer: 'Answer: 20%',
    answerDescription: {
      regularText1: 'While developmental delays can be concerning to parents,',
      boldText1: ' they are more common than you might think —  ',
      regularText2:
        'approximately 20% of preschool-aged children experience some form of delay in their development.\n',
      regularText3:
        'All children develop at different rates, and there are many different possible reasons for developmental delays.',
      boldText2: ' In many cases, the cause of developmental delay isn’t known.\n',
      regularText4: 'Developmental delay can be short-term, long term or permanent.\n\n',
      regularText5:
        'Minor delays in development are usually not a cause for alarm significant delays or delays in multiple areas might be signs of something bigger.\n\n',
      regularText6:
        'As with most types of delays, early treatment can make a big difference in the progress your child makes.',
    },
  },
  mileStoneWeekly: {
    trackMilestones: 'Is it important to track milestones ',
    weekly: 'weekly',
    questionEnd: '?',
    right: 'You’re right!',
    yes: 'Yes',
    answerDescription: {
      regularText1: 'It is important to remember that developmental ',
      boldText1: 'delays can occur at any point in childhood. \n\n',
      by: 'By ',
      boldText2: 'tracking milestones on a weekly basis,',
      boldText3: ' you can identify any potential challenges or delays early on.\n\n',
      regularText2:
        'This allows you to address these issues faster, and give your child the best possible chance for success in all areas of life.',
    },
  },
  rarerodudCoveredText: {
    RarerodudHasYouCovered: 'Rarerodud has you\ncovered!',
    description: {
      regularText1: 'By recording each minor achievement, you can ',
      boldText1: 'gain a more in-depth understanding ',
      regularText2: 'of your baby’s development and identify potential risks early on.',
    },
    otherApps: 'Other apps',
    otherAppsCount: '~150',
    ownCount: '400+',
    milestones: 'milestones',
  },
  typicalDevelopment: {
    TypicalDevelopment: 'Typical development',
    subText1:
      'Our clinical team has conducted extensive evidence-based research to determine when most (≥75%) children can be expected to reach developmental milestones.',
    subText2:
      "By clearly recognizing and understanding typical development, you can have a more informed discussions about your children's development with your healthcare providers.\u00a0",
  },
  onBoardingSmartDetection: {
    SmartDetection: 'Smart Detection',
    subText1: 'It can identify any and all types of milestones – even those that are tricky to assess.',
    JustUploadAVideo: 'Just upload a video.',
  },
  devTrendOnBoard: {
    title: 'Development trend',
    subTitle: 'Understand your child’s development in seconds.',
    subText1:
      "Based on your input and the clinical value of each milestone, we give you a visual summary of your child's development.",
  },
  testiMonial: {
    subText:
      "My son seemed to be following everything according to plan... until one day, he wasn't.\n\n Rarerodud helped me figure out we needed to talk to his pediatrician.",
    name: 'Daniel Okafor',
  },
  shareWithPhysician: {
    title: 'Share with physician',
    subText:
      "Rarerodud Vadezo is the only app that empowers parents to seamlessly share vital health data with their child's physician.\n\n Say goodbye to traditional checkups and hello to more valuable and data-driven visits.",
  },
  notificationBestResult: {
    title: onBoardData.screen17.ques,
    subText: 'Parents who set reminders get best results and feel 83% more confident.',
    settings: {
      title: 'Notification Permissions Update',
      message: 'Please allow the Notifications Permission from settings.',
      button: 'ok',
    },
  },
  personalPlan: {
    CreatingAPersonalPlanFor: 'Creating a personal plan for ',
    YouReAllSet: 'You’re all set!',
    GetReadyToCelebrateYourLittleOneAchievements: 'Get ready to celebrate your little one’s achievements.',
    AnalyzingBabyData: 'Analyzing baby’s data',
    SyncingUpWithYourGoals: 'Syncing up with your goals',
    MeetingYourExpectations: 'Meeting your expectations',
  },
};
