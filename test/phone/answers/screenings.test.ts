/*
 * Puts the screening pages through the check of empty, refused and withheld answers, with the
 * `screened` family where a certain child is needed.
 */
import { checkAnswers } from './checkAnswers';

/**
 * Two presses to spread into a page's list: open the choice of child, then take the one whose
 * label starts with this name.
 */
const of = (child: string) => [/Choose a child/, new RegExp(`^${child}`)];

checkAnswers({
  screenings: ['sample', 'Screenings'],
  development: ['sample', 'Screenings', /^12 Months/],
  nextSteps: ['sample', 'Screenings', /^12 Months/, 'Next steps'],
  pastScreenings: ['sample', 'Screenings', /^View All: Dev/],
  developmental: ['screened', 'Screenings', ...of('Ida'), 'Start Screening'],
  autismReport: ['screened', 'Screenings', ...of('Vera'), /^30 Months/],
  autism: ['screened', 'Screenings', ...of('Juno'), 'Start Screening'],
  interview: ['screened', 'Screenings', ...of('Ida'), /^View All: Autism/, 'Take MCHAT R/F Screening'],
});
