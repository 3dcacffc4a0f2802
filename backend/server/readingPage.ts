/**
 * Builds a complete HTML page, with its styles inline, as one string from a title, the name of a
 * site and the content. The title is used twice, in the head and as the heading, and the site name
 * stands beside it in the head and again above the heading. The content goes into the article as
 * markup: the rules for .highlight and .legal wait for elements that come with it, as the template
 * itself uses neither class.
 */
interface Reading {
  title: string;
  /** whose page it is */
  site: string;
  content: string;
}

/** A page of the web to read, as wide as a phone or a column */
export const readingPage = ({ title, site, content }: Reading): string => `<!doctype html>
<html lang="en"><meta charset="utf-8"><meta name="viewport" content="width=device-width">
<title>${title} – ${site}</title>
<style>
  body { font: 18px/1.6 Georgia, serif; color: #212121; max-width: 36rem; margin: 0 auto; padding: 1rem 1.25rem 4rem }
  header, h1, h3 { font-family: system-ui, sans-serif; line-height: 1.25 }
  h1 { font-size: 1.7rem }
  header { color: #25858f; font-weight: 600; font-size: .9rem }
  a { color: #25858f }
  img { display: block; width: 100%; aspect-ratio: 16/9; object-fit: cover; border-radius: .75rem }
  .highlight { font-style: italic; color: #555 }
  /* The app draws the tags of its legal texts in its own way. */
  .legal { font: 16px/1.6 system-ui, sans-serif }
  .legal q { display: block; quotes: none; padding-left: .75rem }
  .legal > q { padding: 0 }
  .legal li { list-style: none; margin: .5rem 0 }
  .legal h, .legal sl, .legal d { display: block }
  .legal h { font-weight: 600; margin-top: 1.5rem }
  .legal h6 { font-size: 1rem; font-weight: normal; color: #555; margin: 0 }
  .legal br { display: none }
  .legal h6 br { display: inline }
</style>
<article>
<header>${site}</header>
<h1>${title}</h1>
${content}
</article>`;
