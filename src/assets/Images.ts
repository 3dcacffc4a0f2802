/*
 * Fills the tables once, when the module loads, by calling picture or drawing with a name for each
 * key. That reads only the size; the address is worked out when a view reads uri, so a long table
 * costs little. A picture entry is a source object with uri, width and height, while a drawing
 * entry is a component that takes fill, width and height, and one cannot stand in for the other.
 * Pictures that several keys show are made once as constants, and those keys share the object.
 */
import { drawing } from '@/assets/drawing';
import { picture } from '@/assets/picture';

// Every picture that the app carries, by feature and key. A picture goes into <Picture source=…>; a drawing is
// a component. Their names stand in ./drawings: a file of its own, or a line of taken.json.

const bannerDefault = picture('banner');
/**
 * EIS in both ImageIconFiles and swycScientificImg.
 */
const earlyIntervention = picture('early-intervention');
/**
 * Shared by Milestone.MEETING and ImageIconFiles.FAMILY. CAREGIVER_SVG draws the same file, but as
 * a component with a source of its own.
 */
const family = picture('family');
/**
 * The same face in Timeline and moodImages, so a new file changes both.
 */
const happyFace = picture('happy-face');
/**
 * Stands in four tables: QuickActionMenuImgages, HomeShortcutImages, Welcome and Timeline.
 */
const pencil = picture('pencil');
/**
 * SCROLL_UP_WHITE in ImageIconFiles and SCROLL_TOP_IMG in swycScientificImg.
 */
const scrollUp = picture('scroll-up');
/**
 * The SHARE of Milestone and Timeline. ImageIconFiles.SHARE is another file, share-active.
 */
const share = picture('share');
/**
 * Two keys of ImageIconFiles show it: UNSELECTED_SHARE and SHARE_GUIDANCE.
 */
const shareGuidance = picture('share-dark');
/**
 * Three keys lead here: CHECK_CIRCLE, GREEN_CHECK and CHECKED_CIRCLE.
 */
const tick = picture('tick-in-circle');
/**
 * TIP in both Milestone and HomeShortcutImages.
 */
const tip = picture('tip');
/**
 * Shown for milestones in the quick actions and the timeline, and as TROPHY_LARGE among the home
 * shortcuts.
 */
const trophy = picture('trophy');

/**
 * The one table with a second level: a picture is reached as ImagesFile.Milestone.MEAL, not
 * ImagesFile.MEAL. Every leaf is a picture source.
 */
export const ImagesFile = {
  Milestone: {
    SOCIAL: picture('area-social'),
    BIRTH: picture('gift'),
    MEAL: picture('meal'),
    PLAY: picture('ball'),
    MEETING: family,
    CHECKBOX_CHECK: picture('checkbox-ticked'),
    CHECKBOX_UNCHECK: picture('checkbox-empty'),
    CHECKBOX_CHECK_GREY: picture('checkbox-ticked-grey'),
    CHECKBOX_UNCHECK_GREY: picture('checkbox-empty-grey'),
    LIGHT_BULB: picture('light-bulb'),
    CHECK_CIRCLE: tick,
    CHEVRON_RIGHT: picture('chevron-right'),
    TIP: tip,
    VIDEO_PLAY: picture('play'),
    SHARE: share,
    DELETE_WHITE: picture('bin-white'),
    QUESTION_MARK_GREEN: picture('question-green'),
    CARD_BACK_GREEN: picture('card-back-green'),
    CARD_FOLD: picture('card-fold'),
  },
  General: {
    LONELY_BEAR: picture('lonely-bear'),
    EMPTYSTATEJOURNAL: picture('journal-empty'),
    FATHER_CHILD_ART: picture('father-and-child'),
    PARENTS_LOVE_ART: picture('parents-love'),
  },
};

/**
 * Sources and components stand side by side here, and the key does not tell which is which.
 * LEFT_ARROW_WHITE and ARROW_BACK_WHITE both use the file arrow-left, but the first goes into a
 * Picture's source and the second is rendered as a component. Each call of drawing makes a new
 * component type, so the calls belong here at module level: made during a render, they would have
 * React mount the picture afresh every time.
 */
export const ImageIconFiles = {
  BACK_BUTTON_ROUND: picture('chevron-left-round'),
  ARROW_BACK_WHITE: drawing('arrow-left'),
  ARROW_BACK_BLACK: drawing('arrow-left-black'),
  LEFT_ARROW_WHITE: picture('arrow-left'),
  RIGHT_ARROW: picture('arrow-right'),
  LINE_DOWN: picture('chevron-down'),
  SCROLL_UP_WHITE: scrollUp,
  CURVED_ARROW: picture('curved-arrow'),
  CLOSE: drawing('close'),

  FAVOURITE: picture('heart-filled'),
  UNSELECTED_FAVOURITE: picture('heart'),
  FAV_GREY: picture('heart-grey'),
  SHARE: picture('share-active'),
  UNSELECTED_SHARE: shareGuidance,
  SHARE_GUIDANCE: shareGuidance,
  SHARE_WHITE: drawing('share'),
  SAVE_GUIDANCE: picture('bookmark-outline'),
  SAVE_GUIDANCE_GREEN: picture('bookmark-green'),
  BOOK_MARK_FILL: drawing('bookmark-filled'),
  BOOK_MARK_UN_FILL: drawing('bookmark'),
  BOOK_MARK_FILL_WHITE: drawing('bookmark-filled-white'),
  BOOK_MARK_UN_FILL_WHITE: drawing('bookmark-white'),
  ALL_BOOKMARK: picture('bookmarks'),
  SAVE_MEDIA_ICON: picture('save-to-device'),

  INFO: picture('info'),
  INFO_ICON_BLACK: drawing('info-black'),
  ROUND_BG_QUE_MARK: drawing('question-round'),
  DID_YOU_KNOW: drawing('did-you-know'),
  GREEN_CHECK: tick,

  CALENDER: picture('calendar'),
  CIRCLE_PLUS: picture('circle-plus'),
  CIRCLE_MINUS: picture('circle-minus'),
  FLOATING_ICON: picture('floating-menu'),
  PLUS_ICON_WHITE: drawing('plus-white'),
  PLUS_CIRCLE: drawing('add-entry'),
  DELETE: picture('bin'),
  BACKSPACE_GREY: picture('backspace'),
  MESSAGE: picture('send'),
  FILTERS: drawing('filters'),
  GEAR_SHAPE: drawing('gear'),
  BELL: drawing('bell'),
  PDF_GREEN: picture('pdf-green'),
  PDF_SVG: drawing('pdf'),
  FILM: drawing('film'),
  TIMER_ICON: drawing('timer'),
  REPEAT_ICON: drawing('repeat'),
  DURATION_GRAY: picture('timer-grey'),
  FREQUENCY_GRAY: picture('repeat-grey'),
  THUMPS_UP: picture('thumb-up'),
  CHECKED_CIRCLE: tick,
  UNCHECKED_CIRCLE: picture('unread'),
  BAROMETER_STRAIGHT: drawing('gauge'),

  ARTICLE_DEFAULT: picture('article'),
  BANNER_DEFAULT: bannerDefault,
  ARTICLE_NEW: picture('new-badge'),
  IMAGE_ICON: picture('picture'),

  EARLY_STAR: picture('star-early'),
  IN_WINDOW_STAR: picture('star-in-window'),
  OVERDUE_STAR: picture('star-overdue'),
  EMPTY_STAR: picture('star-empty'),
  EARLY_ADVANCED_STAR: drawing('trend-advanced'),
  AGE_APPROPRIATE_STAR: drawing('trend-typical'),
  GROWTH_OPPORTUNITY_STAR: drawing('trend-needs-support'),
  STAR_FILLED_SVG: drawing('star-filled'),
  SMART_DETECTION: drawing('smart-detection'),

  FORCE_UPDATE: picture('astronaut-on-planet'),
  GALLERY_ACCESS: picture('gallery-access'),
  REPORT_A_PROBLEM: picture('report-a-problem'),
  REQUEST_A_FEATURE: picture('request-a-feature'),
  LOVING: picture('tell-a-friend'),
  DOCTOR: picture('doctor'),
  HOSPITAL: picture('hospital'),
  SEARCH_LOGO: picture('magnifier'),
  EIS: earlyIntervention,
  MOM_SON: picture('mother-and-son'),
  FAMILY: family,
  PHONE_LADY: picture('lady-on-the-phone'),
  PHONE_IMAGE: picture('phone'),
  MALE: picture('boy'),
  FEMALE: picture('girl'),
  PHYSICIAN_PHOTO: picture('physician-portrait'),
  DEVELOPMENT_SCALE: drawing('development-scale'),
  MILESTONE_BUTTONS: drawing('milestone-buttons'),
  DEVTREND_CHART: drawing('trend-chart'),
  FLOWER: drawing('flower'),
  OPEN_FLOWER: drawing('flower-open'),
  SYNAPSE: drawing('synapse'),
  SYNAPSE_DENSITY: drawing('synapse-density'),
  QUOTE_OPEN: drawing('quote'),
  PEDIATRICIAN_IMG: drawing('pediatrician'),
};

/**
 * All components, so that a tab can be recoloured through fill; the test does so with HOME.
 * Several keys name an object where the file names the tab: TROPHY draws tab-milestones, MOVIE
 * tab-smart-detection, PENCIL tab-journal.
 */
export const DashboardTab = {
  HOME: drawing('tab-home'),
  ABC: drawing('blocks'),
  TROPHY: drawing('tab-milestones'),
  MOVIE: drawing('tab-smart-detection'),
  PENCIL: drawing('tab-journal'),
  STETHOSCOPE: drawing('tab-screenings'),
};

/**
 * Components throughout. DAYCARE and FAMILY are also keys of QuickActionMenuImgages, but there
 * they are sources of other files.
 */
export const QuickActionMenu = {
  PARENTS: drawing('invite-parents'),
  DAYCARE: drawing('school'),
  STROLLER: drawing('invite-nanny'),
  PROVIDER: drawing('invite-provider'),
  FAMILY: drawing('invite-family'),
};

/**
 * Sources throughout, unlike QuickActionMenu. Note PARENT here and PARENTS there.
 */
export const QuickActionMenuImgages = {
  JOURNAL: pencil,
  MILESTONE: trophy,
  TIMELINE: picture('timeline'),
  FAMILY: picture('family-and-friends'),
  DOCTOR_INACTIVE: picture('doctor-inactive'),
  PARENT: picture('parents'),
  DAYCARE: picture('daycare'),
  CLINICIAN: picture('clinician'),
};

/** The groups of the care circle: with somebody in them, and empty. */
export const CareCircleImages = {
  PARENTS: picture('care-parents'),
  PARENTS_EMPTY: picture('care-parents-empty'),
  CLINIC: picture('care-clinic'),
  CLINIC_EMPTY: picture('care-clinic-empty'),
  DAYCARE: picture('care-daycare'),
  DAYCARE_EMPTY: picture('care-daycare-empty'),
  FAMILY: picture('care-family'),
  FAMILY_EMPTY: picture('care-family-empty'),
  QUESTION: picture('care-question'),
};

/**
 * The keys that end in _SVG, and RESOURCES, are components; the others are sources. BLOCKS is thus
 * a source, although DashboardTab.ABC makes a component of the same file.
 */
export const HomeShortcutImages = {
  CLIPBOARD_LARGE: picture('clipboard'),
  TROPHY_LARGE: trophy,
  DUCK_TOY_LARGE: picture('toy-duck'),
  STETHOSCOPE_INACTIVE: picture('stethoscope-inactive'),
  PENCIL_LARGE: pencil,
  BABY_CARE_LARGE: picture('baby-care'),
  BOOK_LARGE: picture('book'),
  SCROLL_LARGE: picture('scroll'),
  JOURNAL_SVG: drawing('shortcut-journal'),
  DID_YOU_SVG: drawing('light-bulb'),
  ARTICLE_SVG: drawing('shortcut-articles'),
  CAREGIVER_SVG: drawing('family'),
  RESOURCES: drawing('shortcut-resources'),
  BLOCKS: picture('blocks'),
  TIP: tip,
  WINDOW: picture('window'),
  BANNER_DEFAULT: bannerDefault,
};

/**
 * WELCOME and WELCOME2 are two files, not two sizes of one.
 */
export const Welcome = {
  PROMOTE_GROWTH: picture('promote-growth'),
  KNOW_WHAT: picture('know-what'),
  TRACK_DEVELOPMENT: picture('track-development'),
  WELCOME: picture('welcome'),
  WELCOME2: picture('welcome-small'),
  PENCIL_LARGE: pencil,
};

/**
 * The landing screens show LOGO, fitted into a box of 200 by 44.
 */
export const LogoImg = {
  LOGO: picture('logo'),
  LANDINGLOGO: picture('logo-landing'),
};

/**
 * The ending _SVG is no guide here: ONE_THOUSAND_PLUS and the logo with text are components too.
 */
export const OnBoardingImages = {
  WELCOME_RARERODUD_CLINICIAN: picture('welcome-clinician'),
  WELCOME_RARERODUD_CLINICIAN_SMALL: picture('welcome-clinician-small'),
  THOUSAND_ACTIVITY: picture('thousand-activities'),
  ONE_THOUSAND_PLUS: drawing('one-thousand-plus'),
  DEVELOPMENT_WEEKLY_SVG: drawing('weekly-development'),
  RARERODUD_LOGO_WITH_TEXT: drawing('logo-with-text'),
  TYPICAL_DEVELOPMENT_AGE_RANGE: drawing('typical-age-range'),
  ONBOARDING_SMART_DETECTION: picture('hand'),
  NOTIFICATION_ONBOARD: picture('notifications'),
};

/**
 * A component, to be rendered rather than passed as a source.
 */
export const inviteImage = {
  INVITE_PHYSICIAN: drawing('share-with-physician'),
};

/**
 * Both are sources, without a fill of their own.
 */
export const RegistrationImages = {
  FINGER_PRINT: picture('fingerprint'),
  FACE_ICON: picture('face'),
};

/**
 * The wheels run from ZERO to FOUR as wheel-0 to wheel-4; above four there is no key for a single
 * number, just MORE_VIDEO_PROCESSING.
 */
export const SmartDetectionImages = {
  DUCK_MILK: picture('no-reels'),
  GRASS_HOPPER: picture('nothing-processing'),
  WORKING_GUY: picture('processing'),
  FEMALE_DOC: picture('nothing-detected'),
  SMART_DETECTION_EMPTY_STATE: picture('no-results'),
  ZERO_PROCESSING: picture('wheel-0'),
  ONE_VIDEO_PROCESSING: picture('wheel-1'),
  TWO_VIDEO_PROCESSING: picture('wheel-2'),
  THREE_VIDEO_PROCESSING: picture('wheel-3'),
  FOUR_VIDEO_PROCESSING: picture('wheel-4'),
  MORE_VIDEO_PROCESSING: picture('wheel-more'),
  SMART_RIBBON: picture('ribbon'),
};

/**
 * Easily confused with SmartDetectionImages: this table holds the background alone.
 */
export const SmartDetection = {
  SMART_DETECTION_BG: picture('smart-detection-background'),
};

/**
 * MILESTONE, PENCIL_LARGE, SHARE and HAPPY are the shared constants from above; giving one of them
 * a file of its own here leaves the other tables as they are.
 */
export const Timeline = {
  MILESTONE: trophy,
  BIRTHDAY: picture('entry-birthday'),
  FIRST_TIME: picture('entry-first-time'),
  MEAL_TIME: picture('entry-meal'),
  PLAY_DATE: picture('entry-play'),
  PENCIL_LARGE: pencil,
  SHARE: share,
  SHARE_GRAY: picture('share-grey'),
  HAPPY: happyFace,
};

/**
 * Five moods, one key each. HAPPY is the very object that Timeline.HAPPY holds.
 */
export const moodImages = {
  EXCITED: picture('mood-excited'),
  HAPPY: happyFace,
  OK: picture('mood-ok'),
  SAD: picture('mood-sad'),
  CRYING: picture('mood-crying'),
};

/**
 * Only the mood card has a picture for both states; the others have just the one with data.
 */
export const ClinicalEmptyStateImages = {
  HEIGHT_WITH_DATA: picture('card-height'),
  WEIGHT_WITH_DATA: picture('card-weight'),
  MILESTONE_PROGRESS_WITH_DATA: picture('card-progress'),
  MILESTONE_OVERVIEW_WITH_DATA: picture('card-overview'),
  MOOD_WITH_DATA: picture('card-mood'),
  MOOD_WITH_OUT_DATA: picture('card-mood-empty'),
  CLOUD_WITH_DATA: picture('card-words'),
};

/**
 * Both are sources that carry their own size.
 */
export const HomeTrendImages = {
  DEV_TREND_INFO_IMG: picture('trend-explained'),
  DEV_TREND_BLUR_BG_IMG: picture('trend-blurred'),
};

/**
 * SERVICE is value-service here, but step-school in swycScientificImg.
 */
export const Articles = {
  SERVICE: picture('value-service'),
  INTEGRITY: picture('value-integrity'),
  PERSONALIZED: picture('value-personalized'),
  SIMPLICITY: picture('value-simplicity'),
  COMMUNITY: picture('value-community'),
  TECH: picture('value-tech'),
};

/**
 * Keys such as PIE_CHART, EIS and DAYCARE also occur in other tables, at times for other pictures,
 * so the table matters as much as the key. DAYCARE is the file school as a source;
 * QuickActionMenu.DAYCARE is the same file as a component.
 */
export const swycScientificImg = {
  PIE_CHART: picture('swyc-pie'),
  GRAPH_IMG: picture('swyc-graph'),
  QUOTES_IMG: picture('quotes'),
  SCROLL_TOP_IMG: scrollUp,
  PHYSICIAN: picture('step-physician'),
  EIS: earlyIntervention,
  SERVICE: picture('step-school'),
  DAYCARE: picture('school'),
  RESCREEN: picture('step-rescreen'),
  FAMILY_CONCERN: picture('step-family'),
  DEPRESSED: picture('step-depressed'),
};

/**
 * PIE_CHART is mchat-pie here and swyc-pie in the table above.
 */
export const mchatScientificImg = {
  AUTISM_COUNT: picture('autism-count'),
  PIE_CHART: picture('mchat-pie'),
  FAMILY_PIC: picture('family-together'),
};
