import type { GraphQLFieldResolver } from 'graphql';

/** A calendar day, YYYY-MM-DD */
export type Day = string;

export interface User {
  id: string;
  email: string;
  /** salt and scrypt hash, see passwords.ts */
  password: string;
  firstName: string;
  lastName: string;
  role: number;
  phone: string | null;
  countryCode: string | null;
  zipcode: string | null;
  race: number | null;
  isPhoneVerified: boolean;
  authenticationMethod: number;
  /** hashed as a password */
  pin: string | null;
  pinFailures: number;
  deviceIds: string[];
  showRatingPopup: boolean;
  ratingPopupShown: boolean;
  showTellAFriendPopup: boolean;
  securityPopupShownCount: number;
  securityPopupToShowDate: Day | null;
  isShowClinicalTeam: boolean;
  hasSeenMchatVideo: boolean;
  hasSeenMchatrfVideo: boolean;
  hasSeenSwycVideo: boolean;
  hasSeenAsqVideo: boolean;
}

export interface Session {
  token: string;
  userId: string;
}

export interface Child {
  id: string;
  firstName: string;
  lastName: string;
  dob: Day;
  gender: number;
  races: number | null;
  weight: number | null;
  isLowBirthWeight: boolean | null;
  /** the week of pregnancy at birth, 40 for a child not born early */
  birthPrematureWeek: number;
  isParentsAsd: boolean | null;
  parentAsdRelation: number | null;
  siblingAsdRelation: number | null;
  zipcode: string | null;
  /** a path such as /scenes/social_baby.svg (scenes.ts draws it), shown until an upload takes its place */
  picture: string | null;
  createdAt: string;
  updatedAt: string;
}

/** What binds a user or a clinic to a child's record: a caregiver, "villager" on the wire */
export interface Tie {
  id: string;
  childId: string;
  userId: string | null;
  clinicId: string | null;
  kind: number;
  relation: number | null;
  isActive: boolean;
  /** each user archives a child for themselves */
  isChildArchived: boolean;
  isScreeningAllowed: boolean;
  lastUsed: string | null;
}

export interface Clinic {
  id: string;
  name: string;
  /** a path such as /scenes/care_hospital.svg */
  logo: string | null;
  codes: { code: string; refused: boolean }[];
}

/** The three kinds of invitation on the wire share one record; `type` is also what its id begins with */
export interface Invitation {
  id: string;
  /** to a care circle by link, by a daycare to a parent, by a clinic to a parent */
  type: 'InvitationType' | 'ParentInviteType' | 'PatientInvitationType';
  /** in the link: whoever has it may follow the invitation */
  code: string;
  childId: string | null;
  clinicId: string | null;
  kind: number;
  relation: number | null;
  status: number;
  isScreeningAllowed: boolean;
  senderId: string | null;
  /** null until someone follows the link */
  recipientId: string | null;
  /** a daycare's invitation waits for the parent to complete the child's details */
  asksForDetails: boolean;
  createdAt: string;
}

export interface Upload {
  /** a bare number on upload targets, "UploadType-" and the number everywhere else */
  id: string;
  /** the id of the record it belongs to: a child, a journal, a milestone answer … */
  ownerId: string;
  userId: string;
  childId: string | null;
  /** 1 picture, 2 video */
  kind: number;
  fileExt: string;
  /** signs the target's form */
  signature: string;
  /** set when the post has arrived whole */
  file: { path: string; size: number; mime: string } | null;
  /** the client confirmed it: only now does it count */
  isConfirmed: boolean;
  createdAt: string;
}

/** What a family recorded about one milestone of one child */
export interface MilestoneAnswer {
  id: string;
  childId: string;
  /** as content/milestones.ts names it */
  milestoneId: string;
  userId: string;
  /** 0 while there is only a note or a file */
  status: number;
  checkedDate: Day | null;
  /** set when it was answered on the day itself: which day that was depends on the time zone */
  checkedAt: string | null;
  /** how it was noticed: by the family, or in one of its videos */
  detectionMethod: number;
  note: string;
  /** why the milestone was taken back to "Not yet" */
  unchecking: { text: string; isMistake: boolean } | null;
  updatedAt: string;
}

/** The bookmarks of one child: ids of activities and tips */
export interface Favourites {
  id: string;
  childId: string;
  contentIds: string[];
  createdAt: string;
  updatedAt: string;
}

/** How far one user has come with an article, for one child */
export interface ArticleMark {
  id: string;
  userId: string;
  childId: string;
  articleId: string;
  isSaved: boolean;
  isRead: boolean;
}

export interface OnboardingAnswer {
  id: string;
  userId: string;
  screenName: string;
  question: string | null;
  answer: string | null;
  isSkip: boolean;
  sequence: number | null;
}

export interface Notification {
  id: string;
  userId: string;
  kind: number;
  title: string;
  text: string;
  metadata: string | null;
  isSeen: boolean;
  createdAt: string;
}

export interface NotificationPreferences {
  id: string;
  userId: string;
  enableAllSmsNotifications: boolean;
  enableAllWebNotifications: boolean;
  willReceiveWebNotifications: boolean;
  notificationTimeLocalHours: string;
  userTimezone: string;
  behaviourJournalNotificationDays: boolean[];
}

/** Proves an e-mail address or a phone number, once */
export interface OneTimeCode {
  id: string;
  userId: string;
  purpose: 'deleteAccount' | 'verifyPhone' | 'resetPassword';
  code: string;
  phone: string | null;
  countryCode: string | null;
  failures: number;
  createdAt: string;
}

/** An e-mail or text message that a real service would have sent */
export interface SentMessage {
  by: 'email' | 'sms';
  to: string;
  subject: string;
  text: string;
  link?: string;
  code?: string;
  at: string;
}

/**
 * Everything the backend remembers while it runs. A new subject adds its records here
 * and its empty list in state.ts.
 */
export interface State {
  lastId: number;
  users: User[];
  sessions: Session[];
  codes: OneTimeCode[];
  children: Child[];
  ties: Tie[];
  clinics: Clinic[];
  invitations: Invitation[];
  uploads: Upload[];
  milestoneAnswers: MilestoneAnswer[];
  /** how many milestones there are, to try out long lists; null for those of content/milestones.ts */
  milestoneCount: number | null;
  favourites: Favourites[];
  articleMarks: ArticleMark[];
  onboardingAnswers: OnboardingAnswer[];
  notifications: Notification[];
  notificationPreferences: NotificationPreferences[];
  messages: SentMessage[];
  /** children whose get-started list was dismissed */
  getStartedDismissed: string[];
}

export interface Context {
  state: State;
  /** by the request's token; access.ts gives it or refuses */
  user: User | null;
  token: string | null;
  /** how the client reached the backend, such as http://192.168.1.5:4000, for the addresses in answers */
  address: string;
  now(): Date;
}

/**
 * What a subject file exports, by type and field of schema.graphql:
 *   export const children: Resolvers = { Query: {…}, Mutation: {…}, ChildType: {…} };
 * resolvers.ts lists them. A resolver refuses by throwing an Error with a text for the user. Fields without a
 * resolver are read from the returned record by name.
 */
export type Resolvers = Record<string, Record<string, Resolver>>;
// oxlint-disable-next-line typescript/no-explicit-any -- each resolver names the source and the arguments it takes
export type Resolver = GraphQLFieldResolver<any, Context, any>;
