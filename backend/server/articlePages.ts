import { articles } from '../content/articles';
import { scenePath } from '../content/scenes';
import { HttpError, sendText, type Exchange } from './http';

/** The articles of the service's own magazine, which the app opens as any page of the web */
export function articlePages({ response, url }: Exchange): void {
  const article = articles.find(
    ({ id, content, hostSite }) => content && hostSite && url.pathname === `/articles/${id}`,
  );
  if (!article) throw new HttpError(404, 'We couldn’t find this article.');
  const { title, highlight, hostSite, picture, content } = article;
  const page = `<!doctype html>
<html lang="en"><meta charset="utf-8"><meta name="viewport" content="width=device-width">
<title>${title} – ${hostSite}</title>
<style>
  body { font: 18px/1.6 Georgia, serif; color: #212121; max-width: 36rem; margin: 0 auto; padding: 1rem 1.25rem 4rem }
  header, h1, h3 { font-family: system-ui, sans-serif; line-height: 1.25 }
  h1 { font-size: 1.7rem }
  header { color: #25858f; font-weight: 600; font-size: .9rem }
  img { display: block; width: 100%; aspect-ratio: 16/9; object-fit: cover; border-radius: .75rem }
  .highlight { font-style: italic; color: #555 }
</style>
<article>
<header>${hostSite}</header>
<h1>${title}</h1>
<img src="${scenePath('warm', ...picture)}" alt="">
<p class="highlight">${highlight}</p>
${content}
</article>`;
  sendText(response, 'text/html', page);
}
