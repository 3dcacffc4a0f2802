/*
 * Opens a page once with its usual answers and notes which queries it sends, then opens it again
 * for each query with that one answered empty, refused or not at all. The texts of each look are
 * compared with the usual ones, and whatever misleads the parent becomes a complaint.
 * `checkAnswers` makes one test of each page, which passes when its list of complaints is empty.
 */
import { expect, test } from 'vitest';

import type { PlannedAnswer, Received } from '../../../backend/server/plans';
import { openPhone } from '../journey';
import type { Phone } from '../phone';
import { flat } from '../screen';

type Page = [family: 'sample' | 'screened', ...presses: (string | RegExp)[]];

/** Marks without a place for a word. They are asked for again with every look at the page, or with every answer. */
const marks = [
  'APIsDashboardUnreadCountQuery',
  'HomeAPIsSuperAnnotateVideoCountQuery',
  'APIsAssessmentSectionQuery',
  'APIsQuestionCountQuery',
  'journey, ScreeningAPIsScreeningAvlQuery',
];

/**
 * The backend sends this sentence along with a refusal, so finding it on the page shows that the
 * server's own message got through.
 */
const WORDS = 'The nursery rests until noon.';
const lost = /check your connection|in time/;
const slip = /Something went wrong/;
const nothing = /\b(no|not|nothing|empty|unable)\b/i;

/** Starts the app and opens the page; `before` what makes it ask for what it shows. */
async function open(phone: Phone, kept: ReturnType<Phone['remember']>, presses: Page[1][], before: () => void) {
  // A page without presses asks for its data during the start, so `before` has to run ahead of the
  // restart. Otherwise it runs just ahead of the last press, and the pages on the way still load
  // as usual.
  if (!presses.length) before();
  await phone.restart({ kept });
  await phone.wait(5);
  for (const press of presses) {
    if (press === presses.at(-1)) before();
    await phone.press(press, { place: -1 });
    await phone.wait(3);
  }
  await phone.wait(5);
}

async function textsOn(phone: Phone): Promise<string[]> {
  const { items, dialog, toast } = await phone.look();
  const texts = flat(items).flatMap(({ name, value }) => [name, value]);
  return [...texts, dialog?.title, dialog?.message, toast].filter(text => text !== undefined);
}

/**
 * The order of arguments decides the meaning: `without(texts, usual)` is what has been added,
 * `without(usual, texts)` is what has gone missing.
 */
const without = (texts: string[], known: string[]) => texts.filter(text => !known.includes(text));

/** What is wrong with the page when each of its queries is answered otherwise. */
async function complaintsAbout(name: string, [family, ...presses]: Page): Promise<string[]> {
  const phone = await openPhone('android', { family });
  const { control } = phone.backend.backend;
  Object.assign(phone.me, { hasSeenMchatVideo: true, hasSeenMchatrfVideo: true, hasSeenSwycVideo: true });
  await phone.logIn();
  await phone.wait(5);
  // Taken after the log-in, so every later restart begins signed in and from the same state.
  const kept = phone.remember();
  await open(phone, kept, presses, () => (control.received = []));
  const usual = await textsOn(phone);
  const isQuery = ({ kind, name }: Received) =>
    kind === 'journey' || (kind === 'graphql' && !name.endsWith('Mutation'));
  const queries = new Set(control.received.filter(isQuery).map(({ name }) => name));
  const complaints: string[] = [];

  for (const query of queries) {
    // An entry with a page's name in front counts on that page alone:
    // `ScreeningAPIsScreeningAvlQuery` is a mark on `journey` but not on other pages.
    const isMark = marks.includes(query) || marks.includes(`${name}, ${query}`);
    const seen = async (give?: PlannedAnswer['give']) => {
      // The plan of the look before is cleared first, or it would still apply to the start and the
      // pages on the way.
      Object.assign(phone.settings, { unanswered: '' });
      control.answers = [];
      await open(phone, kept, presses, () => {
        if (give) control.answers = [{ operation: query, give, messages: [WORDS], times: 999 }];
        else phone.settings.unanswered = query;
      });
      return textsOn(phone);
    };
    const complain = (what: string, texts: string[]) => {
      const said = without(texts, usual);
      const words = said.length > 0 ? JSON.stringify(said).slice(0, 400) : 'the page says nothing about it';
      complaints.push(`${name}, ${query} ${what}: ${words}`);
    };
    try {
      const empty = await seen('empty');
      const says = (texts: string[], words: RegExp | string) => texts.some(text => text.match(words));
      if ([lost, slip, WORDS].some(words => says(empty, words))) complain('empty', empty);

      const isMissed = (texts: string[]) => without(usual, texts).length > 0 && !isMark;
      // New texts of the empty page that say there is nothing. If it adds “No articles yet”, a
      // refused or withheld page with the same text is wrong, as it passes a failure off as an
      // empty list.
      const emptyState = isMark ? [] : without(empty, usual).filter(text => nothing.test(text));
      const refused = await seen('errors');
      const isWrong = says(refused, lost) || says(refused, slip) || refused.some(text => emptyState.includes(text));
      if (isWrong || (isMissed(refused) && !says(refused, WORDS))) complain('refused', refused);

      const waiting = await seen();
      // The wait gives the app time to give up on the request. Usual texts that turn up only now
      // had been held back by the one missing answer.
      await phone.wait(70);
      const late = await textsOn(phone);
      if (without(late, waiting).some(text => usual.includes(text))) complain('holds up what has arrived', waiting);
      if (says(late, slip) || (isMissed(late) && !says(late, lost)) || late.some(text => emptyState.includes(text)))
        complain('withheld', late);
    } catch (error) {
      // Caught for each query, so a press that finds nothing costs one complaint and the remaining
      // queries are still tried.
      complaints.push(`${name}, ${query}: ${String(error)}`);
    }
  }
  return complaints;
}

/** Each page is opened by pressing the last of what has these names, one after the other. */
export function checkAnswers(pages: Record<string, Page>): void {
  test.each(Object.entries(pages))('%s tells what is refused, empty and lost', async (name, page) => {
    expect(await complaintsAbout(name, page)).toEqual([]);
  });
}
