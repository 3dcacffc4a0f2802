/*
 * Puts the milestone pages and those behind the Smart Detection tab through the check of empty,
 * refused and withheld answers, all with the sample family.
 */
import { checkAnswers } from './checkAnswers';

checkAnswers({
  checklist: ['sample', 'Milestones'],
  milestone: ['sample', 'Milestones', /^Plays happily next to/],
  journey: ['sample', 'Milestones', 'Journey'],
  results: ['sample', /^Smart Detection, /],
  detections: ['sample', /^Smart Detection, /, 'All Detections'],
  reels: ['sample', /^Smart Detection, /, 'Past Reels'],
  suggestions: ['sample', /^Smart Detection, /, 'You might also Notice...'],
  upload: ['sample', /^Smart Detection, /, 'Add more videos for Smart Detection'],
});
