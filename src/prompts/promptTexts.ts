import { QMSTATICTEXTS } from '@/common/Constants';

/** The two questions that the service has the app ask once in a while. */
export const promptTexts = {
  rating: {
    title: 'Love Our App?',
    request: 'Please rate us 5 stars',
    yes: 'Rate Now',
    no: 'No Thanks',
  },
  tellAFriend: {
    title: 'Rarerodud Vadezo app?',
    question: 'Are you as passionate about children’s developmental health as we are?',
    request: 'Share your love for Rarerodud with your friends!',
    thanks: 'It won’t take more than a minute. Thanks for your support!',
    yes: 'Tell a Friend',
    no: 'No Thanks',
  },
  feedback: {
    label: 'Message',
    rating: {
      title: 'Not ready to give us 5 stars?',
      text: QMSTATICTEXTS.RatingFeedbackPopup.feedbackText,
      placeholder: 'Add your concerns…',
      send: 'Confirm',
    },
    tellAFriend: {
      title: 'Not Ready to Share?',
      text: 'How can we improve?\nWith your help, we can make it as beautiful and easy to use as possible.',
      placeholder: 'Briefly explain what we can do better',
      send: 'Submit Message',
    },
  },
};
