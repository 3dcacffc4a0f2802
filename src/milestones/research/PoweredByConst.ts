/*
 * Keeps the wording of the explainer apart from its layout: each page component picks its own
 * record at import and places the fields itself. A field that is a list goes to Paragraphs, one
 * that is a single string goes straight into a text, so changing one into the other means changing
 * the page as well. The record is const throughout, which makes its lists readonly for whoever
 * takes them. In poweredBy5 the first three contexts form one sentence, so the space that ends
 * context1 and the comma that opens context3 have to stay.
 */
import { config } from '@/common/config';

/**
 * Builds the address of a team photo: photo('some-name') gives the configured bucket followed by
 * /clinical_team/some-name.png. The slash after the bucket is added here, so a bucket that ended
 * in one would get two. The name goes in as it is, without encoding; entries whose shown name has
 * accents pass plain letters. It is called while the record below is being built, so it has to be
 * defined above it.
 */
const photo = (name: string) => `${config.fileBucket}/clinical_team/${name}.png`;

/** The texts of the explainer, one record a page. A paragraph in parts is a list. */
export const PoweredByConst = {
  poweredBy1: {
    title: 'Powered by Rarerodud Vadezo research',
    context: [
      'Our milestones are based on guidelines from the American Academy of Pediatrics and the CDC, the SWYC screening that clinics use, and our own clinical team’s experience.',
      'If your child was born early, all milestones are adjusted for that.',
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
      'The brain is never as adaptable as it is in the first 3 years. That’s when the circuits for learning, behavior and health are wired.',
      'Milestones show early on which children could use some extra help, and early help works best.',
    ],
    learnMore: 'Learn more',
    title2: 'Prematurity',
    context2: [
      'The typical age range is counted from the day of birth. A child born more than 4 weeks early may reach a milestone outside that range.',
      'As long as the difference is no more than the number of weeks your child was early, your child may still be on trend. There’s no cause for concern.',
    ],
  },
  poweredBy3: {
    title: 'Impact',
    context:
      'This is how much a milestone says about a child’s overall development, based on clinical studies and our clinical team’s experience.',
    highImpact:
      'Other milestones build on these. A delay here can affect later steps and may point to a health or neurological concern.',
    mediumImpact: 'Children vary more in when they reach these, and a delay has less effect on what comes next.',
    lowImpact: 'Nice to see, but a delay says little about how your child is developing.',
  },
  poweredBy4: {
    title: 'Typical Development',
    context: [
      'For each milestone, our clinical team has worked out the age by which most children (75% or more) reach it.',
      'That way, nobody has to “wait and see”: a child who could use support gets noticed early.',
      'And when you know what’s typical, it’s easier to talk to a doctor or therapist about your child.',
    ],
  },
  poweredBy5: {
    title: '“Sometimes,” “Frequently,” or “Not Yet”?',
    context1: 'Skills come and go before they stick. So instead of just checking a box, you can answer ',
    context2: '“Not yet,” “Sometimes” or “Frequently”',
    context3: ', which shows when your child has really mastered a milestone.',
    context4:
      'Every child is unique. No checklist fits them all, and this one may not fit as well if your child is growing up with more than one language or is neurodivergent.',
  },
  poweredBy6: {
    title: 'Developmental Trend',
    badge: 'BETA',
    context: 'Understand your child’s development in seconds.',
    context1: [
      'The trend sums up your answers. Milestones with more clinical value count more.',
      'Update the milestones once a week to keep it accurate.',
    ],
  },
} as const;
