/*
 * Looks an id up in the autism items, then in the development form, then among the ASQ questions,
 * and builds the record from the first match; an id that none of them has throws.
 */
import { autismItems } from '../../content/screenings/autism';
import { findFormQuestion } from '../../content/screenings/development';
import { asqQuestion } from './asq';
import { connection } from './connection';

/** A question of any screening as the wire has it */
export function questionRecord(id: string) {
  const position = autismItems.findIndex(item => item.id === id);
  // 0 is a valid place, the first item's.
  if (position >= 0) {
    const { text, subText } = autismItems[position];
    return { id, text, subText, position };
  }
  const form = findFormQuestion(id);
  if (form) {
    const { subSection, options, ...question } = form.question;
    return { ...question, swycSection: form.section, swycSubSection: subSection, options: connection(options) };
  }
  const asq = asqQuestion(id);
  if (!asq) throw new Error('We couldn’t find this question.');
  return asq;
}
