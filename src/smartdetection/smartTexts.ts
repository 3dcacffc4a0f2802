/*
 * Holds the wording of the tab in one constant, grouped by the step or view it belongs to. Fixed
 * sentences are plain strings; those that depend on a name, a count or an age are functions that
 * callers run with the values at hand. Where a function accepts null it falls back to a blank or
 * 0, so the word null isn't printed. The constant assertion keeps the pairs under addVideo as
 * fixed tuples, which lets RandomHelpText take them apart into two strings.
 */
import { confirmingChoices, inWords } from '@/components/milestone/answerMeanings';

/** What the Smart Detection tab says. */
export const smartTexts = {
  upload: {
    or: 'Or choose from below',
    // Without a first name its place stays blank and the rest of the sentence still stands.
    favorite: (firstName?: string | null) => `Upload your favorite video of ${firstName ?? ''} this week`,
    playing: (firstName?: string | null) => `Take a video of ${firstName ?? ''} playing`,
    tip: '*Suggested video length: 30 sec - 2 mins. Please upload one video at a time for optimal performance.',
    noIdea: 'There’s no video idea for this week yet. Please check back later.',
    submit: 'Submit for Smart Detection',
    goesOn: 'Your videos are being sent. You can keep using the app.',
    states: {
      waiting: 'Waiting',
      // Expects percents, such as 40 for 'Sending 40%', not a fraction; nothing is rounded or
      // limited here.
      sending: (percent: number) => `Sending ${percent}%`,
      arrived: 'Sent',
      failed: 'Not sent yet',
    },
    // Takes the arrived videos first, then the total: (2, 5) gives 'Sending your videos: 2 of 5
    // sent'.
    underWay: (arrived: number, all: number) => `Sending your videos: ${arrived} of ${all} sent`,
    // Three cases: 0 missing means that the videos went out but their arrival is unconfirmed, 1
    // gives '1 video isn’t sent yet.' and 3 gives '3 videos aren’t sent yet.' Zero is tested
    // first, or it would read as '0 videos aren’t'.
    notAllSent: (missing: number) =>
      missing === 0
        ? 'Your videos were sent, but we couldn’t confirm that they arrived.'
        : `${missing === 1 ? '1 video isn’t' : `${missing} videos aren’t`} sent yet.`,
    sendAgain: 'Send again',
  },
  detected: {
    title: 'Smart Detection | Processed Videos',
    paragraphs: [
      'Our clinically-informed team has detected your child’s milestones. Hooray!',
      'As nobody knows as much as you do about your child, we need your help to complete the analysis.',
      `By selecting ${inWords(confirmingChoices)} for each completed milestone, you’ll have a more comprehensive view of your child’s progress, helping us inform the Developmental Trend.`,
    ],
  },
  empty: {
    noReels: 'No reels at this time',
    crickets: { before: '0 Video(s) processing... are those ', word: 'CRICKETS', after: ' I hear?' },
    recommended: 'We recommend 4 videos for a highlight reel. The more you upload, the more insights you could see!',
    processing: 'Video(s) processing',
    patience: 'Thank you for your patience! Your results should be ready within 3 business days',
    noneDetected: '0 MILESTONES DETECTED',
    complete: (total: number) => `${total} Videos uploaded | Processing complete - no milestones detected`,
  },
  confirm: {
    // The pronoun hangs on the flag alone: false asks with 'she'.
    question: (isBoy: boolean) => `How often does ${isBoy ? 'he' : 'she'} do this?`,
    unsure: 'Unsure about results?',
    isNew: 'NEW',
    finished: (count: number) => `${count} Video(s) Submitted for this Highlight Reel`,
    title: 'Smart Detection',
    // The detected count comes before the total: (3, 4) reads '3 of 4 Videos Processed'.
    processed: (detected: number, total: number) => `${detected} of ${total} Videos Processed`,
    detected: (count: number) => `${count} Milestones Detected!`,
    isAnswered: (milestone: string, answer: string) => `“${milestone}” has already been answered: ${answer}.`,
  },
  ask: {
    title: 'Unsure about the accuracy of smart detection results?',
    text: 'Your video has been reviewed by our clinically-informed team. If you have any questions or feel there was an error we encourage you to ask us a question or leave a comment here:',
    placeholder: 'Add your concerns…',
    submit: 'Submit',
    thanks: 'Thank you for your question!',
  },
  reel: {
    title: (age?: number | null) => `${age ?? ''} Month Highlight Reel`,
    detected: (count?: number | null) => `${count ?? 0} Milestones Detected`,
    // The first line counts one month on from the reel's age: 5 gives 'Happy 6 Months!' above
    // 'Here’s your 5 month Highlight Reel'. Unlike title, this one needs a real age, because it
    // calculates with it.
    greeting: (age: number) => `Happy ${age + 1} Months! \n Here’s your ${age} month Highlight Reel`,
  },
  suggestions: {
    now: 'You might also Notice...',
    next: (isBoy: boolean) => `Amazing things ${isBoy ? "he'll" : "she'll"} do next!`,
  },
  info: { title: 'Why is this important?', more: 'Read More' },
  tip: { tip: 'Here’s a Helpful Tip!', activity: 'Here’s a Helpful Activity' },
  addVideo: [
    [
      'Did you know',
      'that over 99% of a child’s care takes place outside of the doctor’s clinic? Share your video with your pediatrician to fill in the missing gaps!',
    ],
    [
      'Superb job! Did you know',
      'that 20% of all children have a developmental delay, but only 3% receive an official diagnosis?',
    ],
    ['Great going! Did you know', 'videos can help your pediatrician make a better assessment of your child?'],
    ['Fantastic! Add a video', 'to remember your baby’s first time completing this milestone!'],
    [
      ' Excellent! Capture your child’s fondest memories',
      'by adding a video to this milestone! We’ll help you capture precious memories.',
    ],
  ],
  deleteMedia: { title: 'Alert!!', message: 'Are you sure you want to delete the media', yes: 'Yes', no: 'No' },
  uncheck: {
    title: 'Uncheck this milestone?',
    switching: (option: string) => `Switching to "${option}" from a previous selection will uncheck this milestone.`,
    whoReadsIt: 'Reasons will be viewable to your physician if you have added them as a caregiver.',
    byMistake: 'Checked off by mistake',
    or: 'Or',
    placeholder: 'e.g. Cannot recreate behavior',
    submit: 'Submit',
  },
  nextSteps: {
    title: 'Next Steps',
    addVideos: 'Add more videos for Smart Detection',
    // An area without a name, as weakestAreaOf gives when several share the lowest score, leads to
    // the general sentence; 'Language' gives 'Try more Language activities with' and the name.
    activities: (firstName: string, area?: string) =>
      area ? `Try more ${area} activities with ${firstName}` : `Try more activities with ${firstName}`,
  },
  past: {
    top: 'Back to top',
    // (5, null) reads '5 Months | 0 Videos'; a missing age only leaves its place blank.
    videos: (age?: number | null, videos?: number | null) => `${age ?? ''} Months | ${videos ?? 0} Videos`,
    counts: (total: number, confirmed: number) => `${total} Milestones Detected |${confirmed} confirmed`,
    pending: (count: number) => `${count} pending confirmation`,
  },
  detections: {
    submitted: (total: number) => `${total} Video(s) submitted for this age bracket`,
    // A missing count is shown as 0, not left blank as a missing name is.
    times: (count?: number | null) => `Times Detected: ${count ?? 0}`,
  },
} as const;
