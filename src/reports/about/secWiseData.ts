/*
 * Holds the text of the M-CHAT page as plain data, which `AboutMCHAT` hands to `ContentPage` to be
 * drawn from top to bottom; the order of the entries is the order on the page. The score ranges
 * join without a gap or an overlap: 0 to 2, 3 to 7 and 8 to 20. They are written out again in the
 * introduction and in the card about the physician, so a change has to reach all of these. Titles
 * and references also serve as React keys and must stay unique within their section.
 */
import { mchatScientificImg, swycScientificImg } from '@/assets/Images';
import type { Section } from '@/reports/about/sections';

/**
 * Each address is used twice, in the paragraph that cites it and in the list of references, so a
 * change here reaches both. The numbers are not derived from this object: `linkNum` and the digit
 * that opens the reference are typed by hand and have to agree. `DiagnosisOfAutismInAfrican`, for
 * instance, goes with `linkNum: 2` and with the entry that starts with "2.". A source inserted
 * between two others means renumbering the later ones in both places.
 */
const links = {
  AddmCommunityReport: 'https://www.cdc.gov/ncbddd/autism/addm-community-report/delay-to-accessing-services.html',
  DiagnosisOfAutismInAfrican: 'https://doi.org/10.1542/peds.2019-3629',
  MedscapeArticle: 'https://doi.org/10.1016/j.jpeds.2015.03.007',
  NcbiArticle066: 'https://doi.org/10.1001/jamapediatrics.2018.1524',
  NcbiArticle124: 'https://doi.org/10.2196/13094',
  AutismScreeningSurvey: 'https://doi.org/10.1097/IYC.0b013e31825a5a42',
  Pubmed: 'https://doi.org/10.1542/peds.2010-0136',
} as const;

/** The paragraphs of one text are separated by an empty line. */
const paragraphs = (...texts: string[]) => texts.join('\n\n');

/** What the M-CHAT-R/F is, how its results are read, and what can follow. */
export const secWiseData: readonly Section[] = [
  {
    section: 'splText',
    splText: 'Modified Checklist for Autism in Toddlers, Revised, with Follow-Up™ (M-CHAT-R/F)',
    normalText:
      'is a two-stage screening, based on what parents report, that assesses the risk of autism spectrum disorder (ASD) in toddlers 16 to 30 months old.',
  },
  {
    section: 'normalText',
    content: 'The follow-up portion is only recommended for scores of 3 to 7, which means medium risk.',
  },
  { section: 'image', img: mchatScientificImg.AUTISM_COUNT, ratio: 0.85 },
  {
    section: 'linkedText',
    content:
      'On average, children are diagnosed with autism after their fourth birthday, although early signs can be seen in babies.',
    linkNum: 1,
    link: links.AddmCommunityReport,
  },
  {
    section: 'linkedText',
    content:
      'African American children wait even longer. In one study, they were over 5 years old when they were diagnosed, more than 3 years after their parents first had concerns.',
    linkNum: 2,
    link: links.DiagnosisOfAutismInAfrican,
  },
  {
    section: 'linkedText',
    content:
      'Another study found that it can take years from the time parents first raise their concerns until their child is diagnosed.',
    linkNum: 3,
    link: links.MedscapeArticle,
  },
  {
    section: 'normalText',
    content:
      'This is why parents should complete screeners such as the M-CHAT early and often. The sooner a child gets help, the more of a difference it can make.',
  },
  {
    section: 'linkedText',
    content:
      'Whether a child is screened and referred depends on where the family lives. No state reaches every child.',
    linkNum: 4,
    link: links.NcbiArticle066,
  },
  { section: 'image', img: mchatScientificImg.PIE_CHART, ratio: 0.85 },
  {
    section: 'linkedText',
    content: 'More than 80% of US counties have no resources for diagnosing autism.',
    linkNum: 5,
    link: links.NcbiArticle124,
  },
  {
    section: 'linkedText',
    content: 'Only about 1 in 10 children with delays receives services by 24 months of age.',
    linkNum: 6,
    link: links.AutismScreeningSurvey,
  },
  { section: 'image', img: mchatScientificImg.FAMILY_PIC, ratio: 0.85 },
  {
    section: 'linkedText',
    content:
      'When parents complete the M-CHAT-R/F, risk is found earlier and more accurately than through observation alone.',
    linkNum: 7,
    link: links.Pubmed,
  },
  {
    section: 'questionBox',
    data: [
      {
        title: 'Why MCHAT?',
        description: paragraphs(
          'The checklist picks up warning signs; it doesn’t provide a diagnosis. Autism support groups recommend it to all parents of toddlers.',
          'It has been thoroughly researched and validated. Its thresholds are set low so that few children at risk are missed.',
          'If the result is medium or high risk, talk to your pediatrician, a developmental pediatrician or a child psychologist.',
        ),
      },
      {
        title: 'When to screen?',
        description:
          'Screen regularly as your child grows, at least at the recommended ages of 18, 24 and 30 months. Early detection and early intervention make a difference.',
      },
    ],
  },
  { section: 'boldText', content: 'Interpreting Results' },
  {
    section: 'interPreting',
    data: [
      {
        resTitle: 'Low Risk of Autism',
        isLowRisk: true,
        resultInfo: paragraphs(
          'A score of 0 to 2 is a pass.',
          'Screen again at the next recommended age (18, 24 or 30 months), and talk about your child’s development at the next well-child visit.',
        ),
      },
      {
        resTitle: 'Medium Risk of Autism',
        isLowRisk: false,
        resultInfo:
          'A score of 3 to 7 indicates a possible risk. Complete the follow-up portion and consider talking to your pediatrician.',
      },
      {
        resTitle: 'High Risk of Autism',
        isLowRisk: false,
        resultInfo:
          'A score of 8 to 20 indicates a risk. Contact your pediatrician or a specialist as soon as possible.',
      },
    ],
  },
  { section: 'boldText', content: 'Taking Action' },
  {
    section: 'normalText',
    content: paragraphs(
      'The M-CHAT is designed to flag generously. A medium or high result is no reason to panic, but do discuss it with your child’s doctor.',
      'Start by talking to your pediatrician. You can also ask others who know your child (daycare, a nanny, the other parent, a grandparent) to complete a screening, screen again in a few weeks, or get a referral to early intervention or, for children over 3, to your school district’s services.',
    ),
  },
  {
    section: 'readMore',
    data: [
      {
        title: 'Contact physician',
        imgUrl: swycScientificImg.PHYSICIAN,
        description:
          'If the score is high (8 to 20), contact your pediatrician or a specialist soon. If it’s medium (3 to 7), complete the follow-up portion first and consider a consultation.',
      },
      {
        title: 'Self-Refer to EIS',
        imgUrl: swycScientificImg.EIS,
        description: paragraphs(
          'Early Intervention Services (EIS) support children under 3 who have, or may have, a developmental delay. Each state runs its own program.',
          'Specialists look at how your child moves, talks, plays and handles emotions, and show your family how to help at home.',
          'A doctor can refer your child after a medium or high result. You can also refer your child yourself, which is worth considering if you have concerns and your next appointment is a long way off.',
        ),
      },
      {
        title: 'Refer to Child Services within your Local School District',
        imgUrl: swycScientificImg.SERVICE,
        description: paragraphs(
          'Once your child turns 3, your local school district provides support for developmental delays, long before school starts.',
          'A doctor can refer your child, or you can request an evaluation yourself, preferably in writing.',
          'It’s worth considering if a result worries you and your child is 3 or older, or about to turn 3.',
        ),
      },
      {
        title: 'Request Daycare Screening',
        imgUrl: swycScientificImg.DAYCARE,
        description:
          'Children often behave differently at daycare than they do at home. When a teacher or nanny answers the same questions, you get a fuller picture of your child’s development.',
      },
      {
        title: 'Rescreen',
        imgUrl: swycScientificImg.RESCREEN,
        description:
          'Delays can appear at any time. Keep screening, at least at the next recommended age (18, 24 or 30 months). The app will remind you.',
      },
    ],
  },
  { section: 'boldText', content: 'References' },
  {
    section: 'reference',
    data: [
      {
        reference: '1. ADDM Community Report: Delay to Accessing Services',
        linkUrl: links.AddmCommunityReport,
      },
      {
        reference: '2. Timing of the Diagnosis of Autism in African American Children',
        linkUrl: links.DiagnosisOfAutismInAfrican,
      },
      {
        reference: '3. Parental Concerns, Provider Response, and Timeliness of Autism Spectrum Disorder Diagnosis',
        linkUrl: links.MedscapeArticle,
      },
      {
        reference: '4. Prevalence and Variation of Developmental Screening and Surveillance in Early Childhood',
        linkUrl: links.NcbiArticle066,
      },
      {
        reference: '5. Identification and Quantification of Gaps in Access to Autism Resources in the United States',
        linkUrl: links.NcbiArticle124,
      },
      {
        reference: '6. Developmental and Autism Screening: A Survey Across Six States',
        linkUrl: links.AutismScreeningSurvey,
      },
      {
        reference: '7. Systematic Screening for Autism Spectrum Disorders in a Pediatric Setting',
        linkUrl: links.Pubmed,
      },
    ],
  },
];
