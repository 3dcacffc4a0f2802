import { swycScientificImg } from '@/assets/Images';
import { config } from '@/common/config';
import type { Section } from '@/reports/about/sections';

const urls = {
  PrevalenceAndTrends: 'https://doi.org/10.1542/peds.2019-0811',
  PrevalenceAndVariation: 'https://doi.org/10.1001/jamapediatrics.2018.1524',
  CaliforniaPediatricianSurvey: `${config.websites.own}/sources/california-pediatrician-survey.pdf`,
  DevelopmentalDelay: 'https://www.aafp.org/pubs/afp/issues/2017/0701/p36.html',
  TuftsHospital: 'https://www.tuftsmedicine.org/swyc',
} as const;

/** The paragraphs of one text are separated by an empty line. */
const paragraphs = (...texts: string[]) => texts.join('\n\n');

const talkToDoctor = 'If this section is flagged, talk to your child’s doctor about your concerns.';
const higherIsRisk = 'Keep in mind: in this section, a higher score means more risk.';

/** What the SWYC is, how its results are read, and what can follow. */
export const swycScientificContent: readonly Section[] = [
  {
    section: 'normalText',
    content:
      'Developmental screening follows your child’s growth in many areas over time. A single screening is only a snapshot, so repeat it as your child grows.',
  },
  {
    section: 'splText',
    splText: 'SWYC',
    normalText:
      'is a first step in assessing a child’s risk of developmental-behavioral issues, for children from birth to 5½ years.',
  },
  {
    section: 'linkedText',
    content:
      'About 1 in 6 children in the US has a developmental disability or delay, but only a small share of them get early intervention services before the age of 3.',
    linkNum: 1,
    link: urls.PrevalenceAndTrends,
  },
  { section: 'image', img: swycScientificImg.PIE_CHART, ratio: 0.85 },
  {
    section: 'normalText',
    content: paragraphs(
      'Most of the brain’s growth happens before the age of 5.',
      'The earliest sign of a delay is rarely an unusual behavior. More often, it’s a typical behavior that’s missing.',
      'That’s easy to overlook in a 15-minute well-child visit.',
    ),
  },
  { section: 'image', img: swycScientificImg.QUOTES_IMG, ratio: 0.28 },
  {
    section: 'linkedText',
    content:
      'Fewer than a third of young children in the US are screened with a standardized questionnaire. In some states it is fewer than 1 in 5.',
    linkNum: 2,
    link: urls.PrevalenceAndVariation,
  },
  {
    section: 'linkedText',
    content:
      'Pediatricians give three reasons for not screening regularly: too little time in a visit, too little pay for it, and too few places to refer a child to.',
    linkNum: 3,
    link: urls.CaliforniaPediatricianSurvey,
  },
  { section: 'image', img: swycScientificImg.GRAPH_IMG, ratio: 0.6 },
  {
    section: 'normalText',
    content:
      'Most children don’t get help until the window for early intervention has closed at age 3, when change is harder and costs more.',
  },
  {
    section: 'linkedText',
    content: 'Regular screening, together with what the physician observes, may find delays earlier.',
    linkNum: 4,
    link: urls.DevelopmentalDelay,
  },
  {
    section: 'questionBox',
    data: [
      {
        title: 'WHY SWYC?',
        description: paragraphs(
          'The SWYC looks at the whole picture: development, signs of autism, and risks in the family and at home. Its questions grow with your child, so risks are noticed early.',
          'It was developed and validated by researchers, and it’s free for everyone who cares for children.',
        ),
      },
      {
        title: 'When to screen?',
        description: paragraphs(
          'There is a form for every age, from the first weeks to the fifth year.',
          'Screening is recommended at 9, 18 and 30 months. If 30 months isn’t possible, 24 months is fine.',
          'Better yet, fill out a form before every well-child visit and bring the results with you.',
          'Delays can surface at any age. If something worries you, don’t wait for the next screening.',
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
          'The answers in this section are what you’d expect at this age. The SWYC’s thresholds are set low on purpose: only about 30% of children meet expectations in every section.',
        isLowRisk: true,
        isPlain: true,
      },
      {
        resTitle: 'Discuss with pediatrician',
        resultInfo:
          'The result “discuss with pediatrician” signals a concern, not a diagnosis. What it means in each section is explained below, and there’s more in the FAQ tab.',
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
      'Some children who are flagged on the SWYC turn out to be fine after a conversation with their physician.',
    ),
    more: { text: 'Read more at', label: 'Tufts Medical Center', link: urls.TuftsHospital },
  },
  {
    section: 'questionBox',
    data: [
      {
        title: 'Milestones Discuss with pediatrician',
        description: paragraphs(
          'Ten questions about what your child can do by now: thinking, speaking and moving. At some ages they also look for signs of autism.',
          talkToDoctor,
          'Keep in mind: in this section, a higher score means more milestones reached, not more risk.',
        ),
      },
      {
        title: 'BPSC Discuss with pediatrician',
        description: paragraphs(
          'This section is about the behavior of babies: how they calm down, sleep and get used to new people and routines.',
          talkToDoctor,
          higherIsRisk,
        ),
      },
      {
        title: 'PPSC Discuss with pediatrician',
        description: paragraphs(
          'This section is about the behavior of toddlers and preschoolers: moods, attention, and getting along with others.',
          talkToDoctor,
          higherIsRisk,
        ),
      },
      {
        title: 'POSI Discuss with pediatrician',
        description: paragraphs(
          'Seven questions about how your child interacts with other people: six that look for a risk of autism and one about favorite activities.',
          'This section isn’t a diagnosis. If it’s flagged, your child’s doctor can tell you whether a closer look is needed.',
          higherIsRisk,
        ),
      },
      {
        title: 'Family Questions Discuss with pediatrician',
        description: paragraphs(
          'This section asks about your family and home, including two questions about your own concerns.',
          'There’s help for much of this. Your child’s doctor can tell you where to find it near you.',
          higherIsRisk,
        ),
      },
      {
        title: 'Emotional Changes Discuss with pediatrician',
        description: paragraphs(
          'On the forms up to 6 months, this section asks how you’re doing. Many parents feel low after a birth, and some have postpartum depression.',
          'It can be treated, and asking for help is good for you and for your baby. Places near you are listed at findtreatment.gov.',
          higherIsRisk,
        ),
      },
    ],
  },
  { section: 'boldText', content: 'Taking Action' },
  {
    section: 'normalText',
    content: paragraphs(
      'The SWYC would rather flag too many children than too few. A flag is no reason to panic.',
      'Start by talking with the pediatrician. You can also ask others who know your child (daycare, a nanny, the other parent, a grandparent) to do a screening, screen again in a few weeks, or get a referral to early intervention or, if your child is over 3, to your school district’s services.',
    ),
  },
  {
    section: 'readMore',
    data: [
      {
        title: 'Contact physician',
        imgUrl: swycScientificImg.PHYSICIAN,
        description: paragraphs(
          'If a result worries you, call your child’s doctor soon. You don’t have to wait for the next visit.',
          'If it doesn’t, bring the report to the next well-child visit and go over it together.',
          'If several screenings raise a flag, or one raises flags in several sections, that’s a pattern. In that case, please talk with the doctor soon, even if each flag seems small.',
        ),
      },
      {
        title: 'Self-Refer to EIS',
        imgUrl: swycScientificImg.EIS,
        description: paragraphs(
          'Early Intervention Services (EIS) help children under 3 who have, or may have, a delay in their development. Each state runs its own.',
          'Specialists look at how your child moves, speaks, plays and feels, and show the family how to help at home.',
          'A doctor can refer your child after a flagged result. You can also call them yourself: you don’t need a doctor’s note.',
        ),
      },
      {
        title: 'Refer to Child Services within your Local School District',
        imgUrl: swycScientificImg.SERVICE,
        description: paragraphs(
          'From age 3, your school district helps children with delays, even long before they start school.',
          'It evaluates your child at no cost and, where needed, offers preschool programs and therapy.',
          'A doctor can refer your child, or you can request an evaluation yourself, preferably in writing.',
        ),
      },
      {
        title: 'Request Daycare Screening',
        imgUrl: swycScientificImg.DAYCARE,
        description: paragraphs(
          'Children often act differently at daycare than at home. When a teacher or nanny answers the same questions, you learn what you can’t see yourself.',
          'Ask them to do this at least at the standard ages for screening: 9, 18 and 30 months.',
        ),
      },
      {
        title: 'Rescreen',
        imgUrl: swycScientificImg.RESCREEN,
        description: paragraphs(
          'A cold, a bad night or a new sibling can change the answers. Screen again in a few weeks.',
          'If the flags come back, that’s a pattern: talk with the pediatrician.',
        ),
      },
      {
        title: 'Family Questions Concerns?',
        imgUrl: swycScientificImg.FAMILY_CONCERN,
        description: paragraphs(
          'Worries about money, food, alcohol or fights at home affect children too, even little ones.',
          'Talk with someone you trust: your child’s doctor, a social worker, a friend. There’s help for all of these.',
        ),
      },
      {
        title: 'Feeling Depressed?',
        imgUrl: swycScientificImg.DEPRESSED,
        description: paragraphs(
          'If you have felt low for more than two weeks, speak to someone about it. It is common among parents of small children, and it gets better with help.',
          'You can find places for treatment at findtreatment.gov and therapists near you at psychologytoday.com.',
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
