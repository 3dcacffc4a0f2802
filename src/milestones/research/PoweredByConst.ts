import { config } from '@/common/config';

const photo = (name: string) => `${config.fileBucket}/clinical_team/${name}.png`;

/** The texts of the explainer, one record a page. A paragraph in parts is a list. */
export const PoweredByConst = {
  poweredBy1: {
    title: 'Powered by Rarerodud Vadezo research',
    context: [
      'Our milestones follow the guidelines of the national academy of pediatrics and of the CDC, the SWYC screening that clinics use, and the experience of our own clinical team.',
      'If your child was born early, all milestones are adjusted for it.',
    ],
    team: 'Clinical Team',
    clinicTeamList: [
      {
        image: photo('amara-osei'),
        name: 'Dr. Amara Osei',
        profession: 'Developmental Behavioral Pediatrician',
      },
      {
        image: photo('mateo-rivas'),
        name: 'Dr. Mateo Rivas',
        profession: 'Developmental Behavioral Pediatrician',
      },
      {
        image: photo('hannah-lindgren'),
        name: 'Dr. Hannah Lindgren',
        profession: 'Developmental Psychologist',
      },
      { image: photo('priya-raman'), name: 'Priya Raman', profession: 'Occupational Therapist' },
      { image: photo('tomas-novak'), name: 'Tomás Novák', profession: 'Physical Therapist' },
      { image: photo('jonas-feld'), name: 'Jonas Feld', profession: 'Speech Language Pathologist' },
    ],
  },
  poweredBy2: {
    title: 'Milestones Matter!',
    context: [
      'A brain is never again as adaptable as in its first 3 years. This is when the circuits for learning, behavior and health are wired.',
      'Milestones show early which children could use some extra help, and early help works best.',
    ],
    learnMore: 'Learn more',
    title2: 'Prematurity',
    context2: [
      'The scale of typical ages counts from the day of birth. A child born more than 4 weeks before the due date may therefore reach a milestone outside of it.',
      'As long as the difference is no longer than the weeks your child came early, your child may still be on trend. That is no cause for concern.',
    ],
  },
  poweredBy3: {
    title: 'Impact',
    context:
      'How much a milestone tells about development as a whole. We judge it by clinical studies and by what our clinical team has seen.',
    highImpact:
      'Others build on these. A delay here can carry over to later steps, and can point to a health or neurological concern.',
    mediumImpact: 'Children differ more in when they get there, and a delay has less effect on what comes next.',
    lowImpact: 'Nice to see, but a delay says little about how your child is developing.',
  },
  poweredBy4: {
    title: 'Typical Development',
    context: [
      'For each milestone, our clinical team has worked out the age by which most children, 75% or more, have reached it.',
      'That way nobody has to wait and see: a child who could use support is found early.',
      'And when you know what is typical, it is easier to talk about your child with a doctor or therapist.',
    ],
  },
  poweredBy5: {
    title: '“Sometimes,” “Frequently,” or “Not Yet”?',
    context1: 'Skills come and go before they stay. So instead of a simple check-off you can answer ',
    context2: '“Not yet,” “Sometimes” or “Frequently”',
    context3: ', which shows when your child has really mastered a milestone.',
    context4:
      'Every child is unique. A checklist can’t fit them all, and may fit less well if your child grows up with several languages or is neurodivergent.',
  },
  poweredBy6: {
    title: 'Developmental Trend',
    badge: 'BETA',
    context: 'Understand your child’s development in seconds.',
    context1: [
      'The trend sums up your answers. Milestones with more clinical value count for more.',
      'Update the milestones once a week, and it stays accurate.',
    ],
  },
} as const;
