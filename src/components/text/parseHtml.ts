import { Parser } from 'htmlparser2';

/** Words in a row that share their emphasis. */
export type HtmlRun = { text: string; tags: readonly string[]; href?: string };
export type HtmlLine = { runs: HtmlRun[] };
export type HtmlBlock = { tag: string; parts: (HtmlBlock | HtmlLine)[] };

export const isBlock = (part: HtmlBlock | HtmlLine): part is HtmlBlock => 'parts' in part;

/** Tags that stand inside a line. Every other one, known or not, is a block of its own. */
const INLINE = new Set(
  'a abbr acronym b big cite code del dfn em font i ins kbd label mark s samp small span strike strong sub sup time tt u var'.split(
    ' ',
  ),
);
const WITHOUT_TEXT = new Set(
  'script style head title template noscript iframe object embed img svg math select textarea'.split(' '),
);

/**
 * Markup as blocks and lines of text, and nothing else: what could run, load or be filled in is left out. Broken
 * markup gives what a browser would make of it.
 */
export function parseHtml(html: string): HtmlBlock {
  const root: HtmlBlock = { tag: 'body', parts: [] };
  const blocks = [root];
  const inline: { tag: string; href?: string }[] = [];
  let hidden = 0;

  const add = (text: string) => {
    if (hidden) return;
    const { parts } = blocks[blocks.length - 1];
    let line = parts[parts.length - 1];
    if (!line || isBlock(line)) parts.push((line = { runs: [] }));
    const href = inline.filter(({ href: address }) => address).at(-1)?.href;
    line.runs.push({ text, tags: inline.map(({ tag }) => tag), ...(href && { href }) });
  };

  const parser = new Parser({
    onopentag(tag, { href }) {
      if (WITHOUT_TEXT.has(tag)) hidden++;
      else if (tag === 'br') add('\n');
      else if (INLINE.has(tag)) inline.push({ tag, href: tag === 'a' ? href : undefined });
      else {
        const block = { tag, parts: [] };
        blocks[blocks.length - 1].parts.push(block);
        blocks.push(block);
      }
    },
    ontext: text => add(text.replace(/[ \t\r\n\f]+/g, ' ')),
    onclosetag(tag) {
      if (WITHOUT_TEXT.has(tag)) hidden--;
      else if (INLINE.has(tag)) inline.pop();
      else if (tag !== 'br') blocks.pop();
    },
  });
  parser.end(html);

  return tidied(root);
}

/** Blanks count once, and not at all at the ends of a line; what is empty then goes. */
function tidied(block: HtmlBlock): HtmlBlock {
  const parts = block.parts
    .map(part => (isBlock(part) ? tidied(part) : { runs: tidiedRuns(part.runs) }))
    .filter(part => (isBlock(part) ? part.parts.length : part.runs.length));
  return { ...block, parts };
}

function tidiedRuns(runs: HtmlRun[]): HtmlRun[] {
  let before = '\n';
  const trimmed = runs.map(run => {
    const text = run.text.startsWith(' ') && /[ \n]/.test(before) ? run.text.slice(1) : run.text;
    before = text.at(-1) ?? before;
    return { ...run, text };
  });
  let after = '\n';
  for (const run of [...trimmed].reverse()) {
    if (after === '\n') run.text = run.text.replace(/ $/, '');
    after = run.text[0] ?? after;
  }
  const filled = trimmed.filter(run => run.text);
  // A break ends the line that it stands in; alone between two blocks, it leaves a line empty.
  if (filled.length && filled.every(run => run.text === '\n')) return [{ text: '\u00a0', tags: [] }];
  if (filled.at(-1)?.text === '\n') filled.pop();
  return filled;
}
