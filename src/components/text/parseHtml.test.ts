/*
 * Checks the tree that `parseHtml` builds by writing it out as one short string and comparing that
 * with the expected one. Each row of the table holds a name, the markup and the sketch without its
 * outer `body(…)`, which the test adds itself.
 */
import { expect, test } from 'vitest';

import { type HtmlBlock, type HtmlLine, isBlock, parseHtml } from './parseHtml';

/** `tag(…)` for a block, and a line's text with its emphasis in brackets. */
function sketch(part: HtmlBlock | HtmlLine): string {
  // Parts are joined with a bar, so `p(one)|p(two)` means two blocks side by side, while runs of
  // one line follow each other without a separator.
  if (isBlock(part)) return `${part.tag}(${part.parts.map(sketch).join('|')})`;
  return part.runs
    .map(({ text, tags, href }) => (tags.length ? `[${tags.join(' ')}${href ? ` ${href}` : ''}:${text}]` : text))
    .join('');
}

test.each([
  ['blanks as in a browser', '<p>  One \n <b> two</b>  <i>three </i> </p>', 'p(One [b:two] [i:three])'],
  ['line breaks', '<h6>Name <br/> Title<br></h6>', 'h6(Name\nTitle)'],
  ['characters by name', 'Fish &amp; chips &lt;b&gt; &eacute;', 'Fish & chips <b> é'],
  ['unclosed tags', '<ul><li>one<li>two</ul>after', 'ul(li(one)|li(two))|after'],
  ['unknown tags as blocks', '<q><li><h>A. Use</h><d>text</d></li></q>', 'q(li(h(A. Use)|d(text)))'],
  ['a link in bold', '<b>see <a href="https://a.example">here</a></b>', '[b:see ][b a https://a.example:here]'],
  [
    'nothing that runs or loads',
    'a<script>alert(1)</script><style>p{}</style><iframe src="x">b</iframe><img src=x onerror=alert(1)><svg><script>c</script></svg>d',
    'ad',
  ],
  ['empty blocks', '<p> </p><div><p></p></div>', ''],
  ['a break between blocks', '<p>one</p>\n<br/>\n<p>two</p>', 'p(one)|\u00a0|p(two)'],
])('%s', (_, html, expected) => {
  expect(sketch(parseHtml(html))).toBe(`body(${expected})`);
});
