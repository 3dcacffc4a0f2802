/** What the card on the checklist and its information say. */
export const SmartDetectionConst = {
  headerTitle: 'Smart Detection',
  beta: 'BETA',
  subtitle: 'Automatic detection\nof milestones',
  learnMore: 'Learn more',
  smartDetection: 'SMART DETECTION',
  reviewResult: 'Review Results',
  uploadVideo: 'Upload Video',
  processing: 'Processing:',
  videos: 'videos',
  video: 'video',
  smartDetectionInfo: {
    text1:
      'By uploading weekly videos, our team will help track your child’s developmental progress, helping you stop the guesswork and start celebrating your child’s accomplishments today. Results should be ready within 3 business days.\n\n Designed by our team of developmental pediatricians and clinicians, Smart Detection helps maximize outcomes by allowing you to:\n\n',
    StoptheGuesswork: 'Stop the Guesswork.',
    text2:
      'Help make an objective evaluation of your child’s milestone accomplishments. Oftentimes, milestones can be subjective tointerpretation.\n\n',
    SharewithyourDoctor: 'Share with your Doctor. ',
    text3:
      'Share with your Pediatrician to ensure your doctor is capturing a comprehensive evaluation of your child during a short 15-minute visit.\n\n',
    createMemories: 'Create Memories.',
    text4: 'Capture your child’s “Baby First Milestones” for Memory Making and to share with Family & Friends',
  },
  whatothersareSying: {
    SmartDetectionWhatOthersAreSaying: 'Smart Detection | What Others Are Saying',
    ParentsareravingaboutthebenefitsofRarerodudsnewestfeature:
      'Parents are raving about the benefits of Rarerodud’s newest feature:',
    // Samples, until there are words of the operator's own parents.
    text1:
      '“I filmed her at breakfast, and on Friday I learned that she had done three new things.” - Sofia R. | March 2026',
    text2: '“No more guessing whether it counts. I just send the video.” - Daniel K. | May 2026',
    text3: '“My mother gets the reel every month. She cries every month.” - Amina B. | June 2026',
    PleaseknowyourDataiskeptprivateanconfidential: 'Please know your Data is kept private and confidential. See ',
    rarerodudsDataPrivacyPolicy: 'Rarerodud’s Data Privacy Policy',
  },
} as const;
