/*
 * Builds three select lists for month, day and year, with a line for faults beneath them. Reading
 * joins the chosen values into one day, writes what is wrong with it into that line, and returns
 * the day only when the line stays empty.
 */
import { dateOfDay, dayOfDate } from '@/platform/plainDay';
import { Colors } from '@/theme/Colors';

/** What a dialog asks for a day with. Days are "YYYY-MM-DD". */
export type DayField = {
  element: HTMLElement;
  /** The chosen day. Without one, the parent is told what is missing. */
  read: () => string | undefined;
};

type Range = { value: string; minimum?: string; maximum?: string };
type Choice = [text: string, value: string];

/** How far back the years go where nothing else says it. */
const YEARS = 20;

const twoDigits = (number: number) => String(number).padStart(2, '0');
const count = (length: number) => Array.from({ length }, (_, index) => index);
/**
 * Turns "2024-03-09" into "03/09/2024" for the fault texts.
 */
const shown = (day: string) => day.replace(/(\d+)-(\d+)-(\d+)/, '$2/$3/$1');

const monthName = (index: number) => new Date(2000, index).toLocaleString('en-US', { month: 'long' });
const months = () => count(12).map((index): Choice => [monthName(index), twoDigits(index + 1)]);
const days = () => count(31).map((index): Choice => [String(index + 1), twoDigits(index + 1)]);
/**
 * Latest year first: 2020 to 2022 gives 2022, 2021, 2020.
 */
const years = (first: number, last: number) =>
  count(last - first + 1).map((index): Choice => [String(last - index), String(last - index)]);

/** Month, day and year to choose each for itself: a birthday years back is three presses away. */
export function dayLists({ value, minimum = '', maximum = '' }: Range): DayField {
  const [year, month, day] = value.split('-');
  const lastYear = Number(maximum.slice(0, 4)) || new Date().getFullYear();
  // The list reaches back far enough for the given value: with 2024 as the last year, no minimum
  // and a value from 1998, it starts at 1998 instead of 2004.
  const firstYear = Number(minimum.slice(0, 4)) || Math.min(lastYear - YEARS, Number(year) || lastYear);

  const lists = [
    list('Month', months(), month),
    list('Day', days(), day),
    list('Year', years(firstYear, lastYear), year),
  ];
  const row = document.createElement('fieldset');
  row.style.cssText =
    'display: flex; flex-wrap: wrap; gap: 8px; min-width: 0; margin: 12px 8px 0 0; padding: 0; border: 0';
  row.append(...lists);
  const fault = document.createElement('p');
  fault.role = 'alert';
  fault.style.cssText = `min-height: 1.45em; margin-top: 8px; color: ${Colors.dangerBg}`;
  const element = document.createElement('section');
  element.append(row, fault);

  const faultOf = (chosen: string) => {
    // An unchosen list has an empty value, and its first option carries the list's name for the
    // message.
    const missing = lists.filter(one => !one.value).map(one => one.options[0].text.toLowerCase());
    if (missing.length > 0) return `Please choose the ${new Intl.ListFormat('en').format(missing)}.`;
    // A day that changes on its way to a date and back isn't in the calendar.
    if (dayOfDate(dateOfDay(chosen)) !== chosen) return 'That date doesn’t exist.';
    // Days compare rightly as plain text, because year, month and day stand in that order with
    // leading zeros.
    if (maximum && chosen > maximum) return `Please choose ${shown(maximum)} or earlier.`;
    // Without a minimum this compares with an empty text, and no text comes before that.
    return chosen < minimum ? `Please choose ${shown(minimum)} or later.` : '';
  };
  const read = () => {
    // Relies on the order in which the lists were put into the array.
    const [chosenMonth, chosenDay, chosenYear] = lists.map(one => one.value);
    const chosen = `${chosenYear}-${chosenMonth}-${chosenDay}`;
    fault.textContent = faultOf(chosen);
    return fault.textContent ? undefined : chosen;
  };
  // Checks again only once a fault is showing, so nobody is told of missing parts while still
  // choosing.
  row.onchange = () => {
    if (fault.textContent) read();
  };
  return { element, read };
}

function list(name: string, choices: Choice[], value = ''): HTMLSelectElement {
  const element = document.createElement('select');
  element.ariaLabel = name;
  element.append(new Option(name, ''), ...choices.map(([text, choice]) => new Option(text, choice)));
  // A value that isn't among the options leaves the select with nothing chosen, which read then
  // reports as missing.
  element.value = value;
  // Smaller letters would make an iPhone zoom in.
  element.style.cssText = `
    flex: 1 1 auto; min-height: 48px; padding: 8px 0 8px 4px; border: 1px solid ${Colors.borderColor};
    border-radius: 10px; background: ${Colors.white}; color: inherit; font: inherit; font-size: 16px`;
  return element;
}
