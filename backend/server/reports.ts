/*
 * Answers the path of a report with a PDF made from the lines that reportAt finds, or with a 404
 * error before any header is written.
 */
import { reportAt } from '../subjects/screening/reportFiles';
import { HttpError, type Exchange } from './http';
import { pdfOf } from './pdf';

/** The files that parents take along to the doctor */
export function reports({ response, url, backend: { state } }: Exchange): void {
  const lines = reportAt(url.pathname, state);
  if (!lines) throw new HttpError(404, 'We couldn’t find this report.');
  response.writeHead(200, { 'Content-Type': 'application/pdf', 'X-Content-Type-Options': 'nosniff' });
  response.end(pdfOf(lines));
}
