import { articles } from '../content/articles';
import { scenePath } from '../content/scenes';
import { HttpError, sendText, type Exchange } from './http';
import { readingPage } from './readingPage';

/** The articles of the service's own magazine, which the app opens as any page of the web */
export function articlePages({ response, url }: Exchange): void {
  const article = articles.find(
    ({ id, content, hostSite }) => content && hostSite && url.pathname === `/articles/${id}`,
  );
  if (!article) throw new HttpError(404, 'We couldn’t find this article.');
  const { title, highlight, hostSite, picture, content } = article;
  const about = `<img src="${scenePath('warm', ...picture)}" alt="">
<p class="highlight">${highlight}</p>
`;
  sendText(response, 'text/html', readingPage({ title, site: hostSite!, content: about + content }));
}
