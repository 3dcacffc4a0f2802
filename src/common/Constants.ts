/*
 * Gathers fixed values: string keys, a time limit, texts for alerts and pages, outside addresses
 * and tables for the screenings. The addresses are put together once from `config`, when the
 * module loads. `IDLE_TIMEOUT_MIN` is in milliseconds: 15 × 60 × 1000 = 900,000. In `asqScore`
 * each area has two thresholds, with `cutoff` below `closeCutoff`, such as 33.06 and 42.5 for
 * Communication; its rows carry no id, so they must not be reordered. Objects marked `as const`
 * are readonly to the compiler but not frozen at run time.
 */
import { config } from './config';

export const AUTH_TOKEN = 'authToken';
/**
 * A string key, not a length of time; the length is `IDLE_TIMEOUT_MIN` below.
 */
export const SESSION_TIMEOUT = 'sessionTimeout';
export const CHILD = 'child';
export const ALLCHILD = 'allChild';

/** 15 minutes without a touch. */
export const IDLE_TIMEOUT_MIN = 900_000;

/**
 * Code refers to the flag by the key on the left. The value on the right is the flag's own name
 * and has to be spelled exactly as the remote configuration spells it.
 */
export const REMOTECONFIGFLAGS = { WARM_WELCOME_FLAG: 'warm_welcome' } as const;

/**
 * Texts grouped by the page or pop-up they belong to. The usual shape is `heading`, `body` and
 * `buttonText`, but code that handles entries alike must allow for exceptions:
 * `downloadClinicalHistory.success` has no `body`, `requestDaycare.introduction.buttonText` is an
 * object with the two labels `close` and `invite`, `wellChildVisit` adds a `secondButtonText`, and
 * `notifications` holds plain strings. A `\n` within a body is a line break in the text itself, so
 * `\n\n` leaves an empty line between two paragraphs.
 */
export const QMSTATICTEXTS = {
  settingsPageAlerts: {
    journalingNotification: {
      heading: 'Milestones Reminder',
      body: 'Milestones Reminder is a reminder to track the milestones of your child. \nThese will appear as push notifications.',
      buttonText: 'OK',
    },
    criticalNotification: {
      heading: 'Critical Notifications',
      body:
        'SMS notifications are used to alert you of newly available screenings.\n\n' +
        'Push notifications alert you to red flags and concerns your child may be exhibiting, as well as updates from your caregivers.',
      buttonText: 'OK',
    },
    selectDay: {
      heading: 'Please select the Day',
      body: 'You must select the Day!',
      buttonText: 'OK',
    },
  },
  raceEthinicity: {
    heading: 'Why do we need Race/Ethnicity?',
    body: "We collect demographic information to enable us to monitor and report upon the representation and experiences of different groups across our customer base. Our collection, storage and processing of this data is based on your explicit consent, and you are under no obligation to provide this data by selecting 'Prefer not to answer'.",
    buttonText: 'Close',
  },
  clinicalInfo: {
    heading: 'Why clinical information is important',
    body: "Your answers to these questions are important in identifying critical details throughout your child's development.",
    buttonText: 'OK',
  },
  notifications: {
    noRecentRecord: 'No recent notifications',
    noPreviousRecord: 'No previous notifications',
  },
  asqReport: {
    communication: {
      heading: 'Communication',
      body: "Your child's language skills, both what your child understands and what he or she can say.",
      buttonText: 'OK',
    },
    grossMotor: {
      heading: 'Gross Motor',
      body: 'How your child uses their arms and legs and other large muscles for sitting, crawling, walking, running, and other activities.',
      buttonText: 'OK',
    },
    fineMotor: {
      heading: 'Fine Motor',
      body: "Your child's hand and finger movement and coordination.",
      buttonText: 'OK',
    },
    problemSolving: {
      heading: 'Problem Solving',
      body: 'How your child plays with toys and solves problems.',
      buttonText: 'OK',
    },
    personalSocial: {
      heading: 'Personal-Social',
      body: "Your child's self-help skills and interactions with others.",
      buttonText: 'OK',
    },
  },
  downloadClinicalHistory: {
    success: { heading: 'Requested Successfully!', buttonText: 'OK' },
    failure: {
      heading: 'Oops!',
      body: 'Something went wrong. \nCould not fetch report at the moment.',
      buttonText: 'Close',
    },
  },
  requestDaycare: {
    success: {
      heading: 'Requested successfully!',
      body: 'Successfully Requested daycare for screening!',
      buttonText: 'OK',
    },
    failure: { heading: 'Oops', body: 'Something went wrong!', buttonText: 'Close' },
    introduction: {
      heading: 'What is a Daycare/Nanny Screening?',
      body: 'Daycare teachers or nannies can spend a significant amount of time with your child, a screening from their perspective will provide a more holistic picture of your child’s development.',
      buttonText: { close: 'Close', invite: 'Invite' },
    },
  },
  reportAProblemPage: {
    reportAProblemText:
      'If you are encountering technical difficulties, or have any questions, please leave a description in the field below. ' +
      'Someone will get back to you as soon as possible.\n\nThank you for your patience.',
    reportAProblemAlert: {
      heading: 'Thank you',
      body: 'Thank you for reporting the issue. We will get in touch with you soon.',
      buttonText: 'OK',
    },
  },
  RatingFeedbackPopup: {
    feedbackText: "We'd really appreciate your feedback so we can help you make the most of your time using Rarerodud",
    ratingFeedbackAlert: {
      heading: 'Thank you',
      body: 'Thank you for your feedback. We will get in touch with you soon.',
      buttonText: 'OK',
    },
  },
  wellChildVisit: {
    heading: 'Send to Well-Child Visit?',
    body: 'Would you like to send this activity/tip to “Discussion & Notes” in the Well-Child Visit section found under “Clinical”?',
    buttonText: 'Yes',
    secondButtonText: 'No',
  },
  sensitiveInfo: {
    heading: 'Sensitive Information',
    body: 'Selecting this will mark this content as private and will hide it from view on other caregivers’ Timelines. Your physician will still have access to this information if they are linked as a caregiver.',
    buttonText: 'Close',
  },
  reviewWithPhysician: {
    heading: '',
    body: 'Selecting “Flag for physician” will share this entry with your linked clinic (or future linked clinics).',
    buttonText: 'Close',
  },
  ageEssential: {
    heading: 'Age Essentials',
    body: 'In each age bracket, please upload a video of each event listed below. These events provide critical insights into your child’s social, emotional, cognitive, movement, and language development.',
    buttonText: 'OK',
  },
  homeScreenAlerts: {
    activityAlerts: {
      language: {
        heading: 'Language',
        body: 'Your child’s language skills, both what your child understands and what he or she can say.',
        buttonText: 'OK',
      },
      movement: {
        heading: 'Movement',
        body: 'This can encompass both gross motor and fine motor activities. Gross motor: How your child uses their arms and legs and other large muscles for sitting, crawling, walking, running, and other activities. Fine Motor: Your child’s hand and finger movement and coordination.',
        buttonText: 'OK',
      },
      cognitive: {
        heading: 'Cognitive',
        body: 'How your child plays with toys and solves problems.',
        buttonText: 'OK',
      },
      socialEmotional: {
        heading: 'Social/Emotional',
        body: 'Your child’s self-help skills and interactions with others.',
        buttonText: 'OK',
      },
    },
  },
  requestAFeaturePage: {
    requestAFeatureAlert: {
      heading: 'Thank you',
      body: 'Thank you for requesting a feature.',
      buttonText: 'OK',
    },
  },
} as const;

/**
 * Ends without a full stop, as does `TIMEFRAME_INFO`, so code that puts another sentence behind
 * either has to add one.
 */
export const ZIPINFO =
  'Collecting your zip code enables us to make geographically appropriate recommendations for clinical and community-based resources';

/**
 * Speaks of an exact date and of a range, so it suits a form that offers both.
 */
export const TIMEFRAME_INFO =
  'Estimating when milestones were completed helps provide a more holisitc picture of your child’s development. If you can’t remember an exact date, selecting from a range will still help provide some clarity';

/**
 * Worded as a question, so whatever shows it needs one button to go ahead and another to back out.
 */
export const DELETE_ACCOUNT_MESSAGE =
  'As a valued user, we’re sad to see you go. Are you sure you want to delete your Rarerodud account?';

/**
 * The texts sit one level down, as in `REQUESTAFEATURE.headingSection.heading`. The thanks for a
 * request are kept apart from them, in `QMSTATICTEXTS.requestAFeaturePage`.
 */
export const REQUESTAFEATURE = {
  headingSection: {
    heading: "We'd love to hear your thoughts on ways we can make your experience better!",
    textReqHeading: 'Please submit your requests below.',
  },
} as const;

/**
 * The statement asks the user to choose, and `SCREENLOCK` and `PIN` describe the two choices. Both
 * have a `heading` and a `subtitle`, so the same component can draw either. The wording states
 * rules, four digits and one entry for each time-out or log-in, and has to change along with them.
 */
export const PRIVACY = {
  PRIVACYSTATEMENT:
    'To protect your privacy and rights under HIPAA, Rarerodud Vadezo requires that you specify how you would like to access your account for each session.',
  SCREENLOCK: {
    heading: 'Use screen lock for authentication',
    subtitle: 'Access your account through your device’s local method for unlocking your screen',
  },
  PIN: {
    heading: 'Use four digit PIN ',
    subtitle: 'Provide this PIN for each session time-out or log-in instance',
  },
} as const;

/**
 * The message contains no address. Whoever shares it has to add `STORE_LINK`, which comes from
 * `config` and so can differ from build to build.
 */
export const SHAREBODY = {
  title: 'Hey!! Checkout Rarerodud Vadezo!',
  message:
    'I use Rarerodud Vadezo to help my child grow and track their development! It is designed by developmental-behavioral pediatricians.',
  STORE_LINK: config.storeLink,
} as const;

/**
 * Hosts come from `config` and paths are written here. The two are simply joined, so a host or
 * bucket must be set without a slash at its end: `/bucket` and `/School+Evaluation+Template.pdf`
 * give `/bucket/School+Evaluation+Template.pdf`, while `/bucket/` would give two slashes in a row.
 * The first four entries lead to pages of public websites, the last three to PDF files in the
 * app's bucket.
 */
export const URLS = {
  cdcEISContacts: `${config.websites.publicHealthAgency}/ncbddd/actearly/parents/states.html`,
  localPublicSchools: `${config.websites.educationStatistics}/ccd/schoolsearch/`,
  samhsaNationalHelpLine: `${config.websites.helpline}/find-help/national-helpline`,
  psychologyToday: `${config.websites.therapists}/us/therapists`,
  schoolEvaluation: `${config.fileBucket}/School+Evaluation+Template.pdf`,
  familySupport: `${config.fileBucket}/Family+Questions+Referrals+2_Resources.pdf`,
  familyQuestionReferrals: `${config.fileBucket}/Family+Questions+Referrals.pdf`,
} as const;

/**
 * Every value repeats its key letter by letter, so `NOTIFICATION_TYPE[name]` equals `name`.
 * Compare through these constants instead of typing the strings again, because a spelling that
 * differs by one letter would match nothing. When an entry is renamed, both sides have to change
 * together to keep this.
 */
export const NOTIFICATION_TYPE = {
  TIME: 'TIME',
  ACTIVEDAYS: 'ACTIVEDAYS',
  JOURNALINGNOTIFICATIONS: 'JOURNALINGNOTIFICATIONS',
  SMSNOTIFICATIONS: 'SMSNOTIFICATIONS',
  CRITICALPUSHNOTIFCATIONS: 'CRITICALPUSHNOTIFCATIONS',
} as const;

/** In the order of the areas of `Enums.ASQArea`. */
export const asqScore = [
  { label: 'Communication', cutoff: 33.06, closeCutoff: 42.5, graphLabel: 'Com' },
  { label: 'Gross Motor', cutoff: 30.61, closeCutoff: 41, graphLabel: 'GM' },
  { label: 'Fine Motor', cutoff: 40.15, closeCutoff: 47.5, graphLabel: 'FM' },
  { label: 'Problem Solving', cutoff: 36.17, closeCutoff: 45, graphLabel: 'PS' },
  { label: 'Personal-Social', cutoff: 35.84, closeCutoff: 44.5, graphLabel: 'Soc' },
] as const;

/**
 * Sections 2 and 3 of `DESCRIPTION_MAPPER` both point to this text, so an edit here changes what
 * both of them say. A section without an entry, such as 4 or 5, yields undefined, and the type of
 * the record makes callers deal with that.
 */
const aboutBehaviour =
  "These questions are about your child's behavior. Think about what you would expect of other children the same age, and tell us how much each statement applies to your child.";

/** What a section of the SWYC says first, by its value in `Enums.SWYCSection`. */
export const DESCRIPTION_MAPPER: Readonly<Record<number, string | undefined>> = {
  1: 'Most children at this age will be able to do some (but not all) of the developmental tasks listed below. Please tell us how much your child is doing each of these things. PLEASE BE SURE TO ANSWER ALL THE QUESTIONS.',
  2: aboutBehaviour,
  3: aboutBehaviour,
  6: "Because family members can have a big impact on your child's development, please answer a few questions about your family below:",
  7: 'Since you have a new baby in your family, we would like to know how you are feeling now. Please check the answer that comes closest to how you have felt IN THE PAST 7 DAYS, not just how you feel today.',
};
