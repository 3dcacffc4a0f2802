/*
 * Holds the text of the SWYC page as plain data, which `AboutSWYC` passes to `ContentPage`, after
 * running each section through `edit` if there is one. The entries appear in the order they have
 * here, so a heading must stand right before the blocks it introduces. Both results set `isPlain`,
 * which leaves it to the mark, not the colour of the title, to tell them apart. The content of the
 * tip begins with a space because it continues the bold words directly. The screening ages 9, 18
 * and 30 months occur in a question box and in the daycare card, and should change together.
 */
import { swycScientificImg } from '@/assets/Images';
import { config } from '@/common/config';
import type { Section } from '@/reports/about/sections';

/**
 * Four of these are cited by `linkNum` 1 to 4 and listed again under the same numbers among the
 * references; `TuftsHospital` serves only the link in the tip and has no number. The address of
 * the survey is put together once, when the module loads. The slash before `sources` is part of
 * the template, so `config.websites.own` is expected to come without one at its end.
 */
const urls = {
  PrevalenceAndTrends: 'https://doi.org/10.1542/peds.2019-0811',
  PrevalenceAndVariation: 'https://doi.org/10.1001/jamapediatrics.2018.1524',
  CaliforniaPediatricianSurvey: `${config.websites.own}/sources/california-pediatrician-survey.pdf`,
  DevelopmentalDelay: 'https://www.aafp.org/pubs/afp/issues/2017/0701/p36.html',
  TuftsHospital: 'https://www.tuftsmedicine.org/swyc',
} as const;

/** The paragraphs of one text are separated by an empty line. */
const paragraphs = (...texts: string[]) => texts.join('\n\n');

/**
 * Stands as a paragraph of its own in the answers on Milestones, BPSC and PPSC. The other three
 * sections of that question box give advice in their own words, so an edit here does not touch
 * them.
 */
const talkToDoctor = 'If this section is flagged, talk to your child’s doctor about your concerns.';
/**
 * Closes the answers on five sections: BPSC, PPSC, POSI, the family questions and the emotional
 * changes. Milestones must not use it, since its score runs the other way: there, a higher number
 * means more milestones reached. Check which way the score of a new section runs before adding
 * this sentence to it.
 */
const higherIsRisk = 'Keep in mind that a higher score here means a higher risk.';

/** What the SWYC is, how its results are read, and what can follow. */
export const swycScientificContent: readonly Section[] = [
  {
    section: 'normalText',
    content:
      'Developmental screening tracks your child’s progress in many areas over time. A single screening is only a snapshot, so it should be repeated as your child grows.',
  },
  {
    section: 'splText',
    splText: 'SWYC',
    normalText:
      'is a first step in assessing a child’s risk of developmental and behavioral issues, from birth to 5½ years.',
  },
  {
    section: 'linkedText',
    content:
      'About 1 in 6 children in the US has a developmental disability or delay, yet only a small share of them receive early intervention services before age 3.',
    linkNum: 1,
    link: urls.PrevalenceAndTrends,
  },
  { section: 'image', img: swycScientificImg.PIE_CHART, ratio: 0.85 },
  {
    section: 'normalText',
    content: paragraphs(
      'Most of the brain’s development happens by age 5.',
      'The earliest signs of a delay are usually not unusual behaviors, but typical behaviors that are missing.',
      'That’s easy to overlook in a 15-minute well-child visit.',
    ),
  },
  { section: 'image', img: swycScientificImg.QUOTES_IMG, ratio: 0.28 },
  {
    section: 'linkedText',
    content:
      'Fewer than a third of young children in the US are screened with a standardized questionnaire. In some states, it’s fewer than 1 in 5.',
    linkNum: 2,
    link: urls.PrevalenceAndVariation,
  },
  {
    section: 'linkedText',
    content:
      'Pediatricians say that what keeps them from screening regularly is a lack of time, low reimbursement, and too few places to refer children to.',
    linkNum: 3,
    link: urls.CaliforniaPediatricianSurvey,
  },
  { section: 'image', img: swycScientificImg.GRAPH_IMG, ratio: 0.6 },
  {
    section: 'normalText',
    content:
      'Most children don’t get help until the window for early intervention has closed at age 3, when change is harder and more costly.',
  },
  {
    section: 'linkedText',
    content:
      'Using a screening tool at regular intervals, along with the physician’s own observations, may help find delays earlier.',
    linkNum: 4,
    link: urls.DevelopmentalDelay,
  },
  {
    section: 'questionBox',
    data: [
      {
        title: 'WHY SWYC?',
        description: paragraphs(
          'The SWYC looks at the whole picture: development, signs of autism, and risks in the family and at home. Its questions grow with your child to help identify risks early.',
          'It was developed and validated by researchers, and it’s free to use.',
        ),
      },
      {
        title: 'When to screen?',
        description: paragraphs(
          'There are different forms for different ages, from the first weeks to the fifth year.',
          'Screening is recommended at 9, 18 and 30 months. If 30 months isn’t possible, 24 months works too.',
          'Better yet, complete one before every well-child visit and bring the results with you.',
          'Delays can surface at any age. If something worries you, don’t wait for the next recommended age.',
        ),
      },
    ],
  },
  { section: 'boldText', content: 'Interpreting Results' },
  {
    section: 'interPreting',
    data: [
      {
        resTitle: 'Appears to meet expectation',
        resultInfo:
          'Your answers in this section are in line with what’s expected at this age. The SWYC’s thresholds are set low on purpose, so only about 30% of children meet expectations in every section.',
        isLowRisk: true,
        isPlain: true,
      },
      {
        resTitle: 'Discuss with pediatrician',
        resultInfo:
          'The result “discuss with pediatrician” signals a concern, not a diagnosis. What it means in each section is explained below, and you can find more in the FAQ tab.',
        isLowRisk: false,
        isPlain: true,
      },
    ],
  },
  {
    section: 'tip',
    bold: 'The screening is very sensitive and picks up some false positives,',
    content: paragraphs(
      ' so children with real issues are less likely to be missed.',
      'Some children who receive flags on the SWYC turn out to be fine after a conversation with their physician.',
    ),
    more: { text: 'Read more at', label: 'Tufts Medical Center', link: urls.TuftsHospital },
  },
  {
    section: 'questionBox',
    data: [
      {
        title: 'Milestones Discuss with pediatrician',
        description: paragraphs(
          'Ten questions about your child’s cognitive, language and motor skills. At some ages, they also look for signs of autism.',
          talkToDoctor,
          'Keep in mind that a higher score here means more milestones reached, not a higher risk.',
        ),
      },
      {
        title: 'BPSC Discuss with pediatrician',
        description: paragraphs(
          'This section is about your baby’s behavior: calming down, sleeping, and getting used to new people and routines.',
          talkToDoctor,
          higherIsRisk,
        ),
      },
      {
        title: 'PPSC Discuss with pediatrician',
        description: paragraphs(
          'This section is about your child’s behavior as a toddler or preschooler: moods, attention, and getting along with others.',
          talkToDoctor,
          higherIsRisk,
        ),
      },
      {
        title: 'POSI Discuss with pediatrician',
        description: paragraphs(
          'Seven questions about how your child interacts with others: six that look for a risk of autism, and one about favorite activities.',
          'This section doesn’t provide a diagnosis. If it’s flagged, your child’s doctor can tell you whether a closer look is needed.',
          higherIsRisk,
        ),
      },
      {
        title: 'Family Questions Discuss with pediatrician',
        description: paragraphs(
          'This section asks about your family and home, with two questions about your own concerns.',
          'Help is available for many of these issues. Your child’s doctor can point you to services near you.',
          higherIsRisk,
        ),
      },
      {
        title: 'Emotional Changes Discuss with pediatrician',
        description: paragraphs(
          'On the forms up to 6 months, this section asks how you’re doing. Many parents feel down after a birth, and some have postpartum depression.',
          'It’s treatable, and asking for help is good for both you and your baby. You can find treatment near you at findtreatment.gov.',
          higherIsRisk,
        ),
      },
    ],
  },
  { section: 'boldText', content: 'Taking Action' },
  {
    section: 'normalText',
    content: paragraphs(
      'The SWYC monitors development and is designed to flag generously, so a flag is no reason to panic.',
      'Start by talking to your pediatrician. You can also ask others who know your child (daycare, a nanny, the other parent, a grandparent) to complete a screening, screen again in a few weeks, or get a referral to early intervention or, for children over 3, to your school district’s services.',
    ),
  },
  {
    section: 'readMore',
    data: [
      {
        title: 'Contact physician',
        imgUrl: swycScientificImg.PHYSICIAN,
        description: paragraphs(
          'If a result worries you, call your child’s doctor soon. There’s no need to wait for the next visit.',
          'If not, bring the report to the next well-child visit and go over it together.',
          'Flags in several screenings, or in several sections of one, form a pattern. In that case, talk to the doctor soon, even if each flag seems minor.',
        ),
      },
      {
        title: 'Self-Refer to EIS',
        imgUrl: swycScientificImg.EIS,
        description: paragraphs(
          'Early Intervention Services (EIS) support children under 3 who have, or may have, a developmental delay. Each state runs its own program.',
          'Specialists look at how your child moves, talks, plays and handles emotions, and show your family how to help at home.',
          'A doctor can refer your child after a flagged result. You can also refer your child yourself; you don’t need a doctor’s note.',
        ),
      },
      {
        title: 'Refer to Child Services within your Local School District',
        imgUrl: swycScientificImg.SERVICE,
        description: paragraphs(
          'Once your child turns 3, your local school district provides support for developmental delays, long before school starts.',
          'The district evaluates your child at no cost and, if needed, offers preschool programs and therapy.',
          'A doctor can refer your child, or you can request an evaluation yourself, preferably in writing.',
        ),
      },
      {
        title: 'Request Daycare Screening',
        imgUrl: swycScientificImg.DAYCARE,
        description: paragraphs(
          'Children often behave differently at daycare than they do at home. A teacher or nanny who answers the same questions adds a perspective you can’t have.',
          'Ask for one at least at the standard screening ages: 9, 18 and 30 months.',
        ),
      },
      {
        title: 'Rescreen',
        imgUrl: swycScientificImg.RESCREEN,
        description: paragraphs(
          'A cold, a bad night or a new sibling can change the answers. Screen again in a few weeks.',
          'If the same flags come up again, that’s a pattern, and it’s time to talk to your pediatrician.',
        ),
      },
      {
        title: 'Family Questions Concerns?',
        imgUrl: swycScientificImg.FAMILY_CONCERN,
        description: paragraphs(
          'Worries about money, food, alcohol or conflict at home affect children too, even very young ones.',
          'Talk to someone you trust: your child’s doctor, a social worker or a friend. There’s help for all of these.',
        ),
      },
      {
        title: 'Feeling Depressed?',
        imgUrl: swycScientificImg.DEPRESSED,
        description: paragraphs(
          'If you’ve been feeling down for more than two weeks, talk to someone about it. It’s common among parents of young children, and it gets better with help.',
          'You can find treatment at findtreatment.gov and therapists near you at psychologytoday.com.',
        ),
      },
    ],
  },
  { section: 'boldText', content: 'References' },
  {
    section: 'reference',
    data: [
      {
        reference:
          '1. Prevalence and Trends of Developmental Disabilities among Children in the United States: 2009–2017',
        linkUrl: urls.PrevalenceAndTrends,
      },
      {
        reference: '2. Prevalence and Variation of Developmental Screening and Surveillance in Early Childhood',
        linkUrl: urls.PrevalenceAndVariation,
      },
      {
        reference: '3. California Pediatrician Survey on Early Developmental Screening',
        linkUrl: urls.CaliforniaPediatricianSurvey,
      },
      { reference: '4. Developmental Delay: When and How to Screen', linkUrl: urls.DevelopmentalDelay },
    ],
  },
];
