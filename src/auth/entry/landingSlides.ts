/*
 * Holds the landing slides as plain data, in array order, and derives the type of one slide from
 * that data.
 */
import { LogoImg, Welcome } from '@/assets/Images';
import { Colors } from '@/theme/Colors';

/**
 * The ids differ from one another, so they can serve as keys.
 */
export const landingSlides = [
  {
    id: 1,
    heading: 'Welcome to Rarerodud Vadezo!',
    picture: Welcome.PROMOTE_GROWTH,
    title: "Track your Child's Development",
    text: 'Built by a team of developmental pediatricians',
    bgColor: '#f3fbfc',
  },
  {
    id: 2,
    heading: '',
    picture: LogoImg.LANDINGLOGO,
    title: 'Stop Wondering',
    text: 'Answers to all the questions you wish you could ask your pediatrician',
    bgColor: Colors.aquaSpring,
  },
  {
    id: 3,
    heading: '',
    picture: Welcome.KNOW_WHAT,
    title: 'Get Answers Early',
    text: 'Know if your child is developmentally delayed or even advanced',
    bgColor: '#fbf7fb',
  },
  {
    id: 4,
    heading: '',
    picture: Welcome.TRACK_DEVELOPMENT,
    title: 'Have Fun With Your Kid',
    text: 'Over 600+ clinically proven activities to promote healthy development',
    bgColor: '#fefbeb',
  },
];

/**
 * Follows the array by itself: a field added to each entry appears here, while one left out of
 * some entries becomes optional for the code that reads it.
 */
export type LandingSlideTexts = (typeof landingSlides)[number];
