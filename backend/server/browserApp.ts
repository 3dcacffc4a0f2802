/*
 * Serves the built app from a folder, with a fallback to `index.html` so that the app can do its
 * own routing. Films leave early through `sendFile`; other files are read whole, tagged by their
 * content, and answered with 304 where the browser has them already. Text-like files are
 * compressed once per encoding and content, then kept in memory.
 */
import { createHash } from 'node:crypto';
import { existsSync } from 'node:fs';
import { readFile } from 'node:fs/promises';
import { extname, join, normalize } from 'node:path';
import { fileURLToPath } from 'node:url';
import { promisify } from 'node:util';
import { brotliCompress, constants, gzip } from 'node:zlib';
import { sendFile } from './files';
import { HttpError, sendText, type Exchange } from './http';

/** DIST names another build, for trying one out beside the usual one */
const folder = process.env.DIST ?? fileURLToPath(new URL('../../dist/', import.meta.url));

const types: Record<string, string> = {
  '.html': 'text/html; charset=utf-8',
  '.js': 'text/javascript; charset=utf-8',
  '.css': 'text/css; charset=utf-8',
  '.json': 'application/json',
  '.map': 'application/json',
  '.svg': 'image/svg+xml',
  '.png': 'image/png',
  '.jpg': 'image/jpeg',
  '.jpeg': 'image/jpeg',
  '.webp': 'image/webp',
  '.gif': 'image/gif',
  '.ico': 'image/x-icon',
  '.mp4': 'video/mp4',
  '.ttf': 'font/ttf',
  '.otf': 'font/otf',
  '.woff': 'font/woff',
  '.woff2': 'font/woff2',
};
/**
 * The other types, such as PNG, JPEG and WOFF, are compressed already and would gain little.
 */
const worthCompressing = /^(text|application\/json|image\/svg|font\/(ttf|otf))/;

const compressors = {
  // Brotli's default quality of 11 is much slower, and here the first request waits for the
  // result.
  br: (body: Buffer) => promisify(brotliCompress)(body, { params: { [constants.BROTLI_PARAM_QUALITY]: 6 } }),
  gzip: (body: Buffer) => promisify(gzip)(body),
};
const compressed = new Map<string, Promise<Buffer>>();

/** The app's browser build; every path that is no file of it is a place inside the app */
export async function browserApp({ request, response, url }: Exchange): Promise<void> {
  if (request.method !== 'GET' && request.method !== 'HEAD') throw new HttpError(405, 'Nothing takes this request.');
  // Decoded before it is normalized, so that encoded slashes count: `/img/..%2Fapp.js` becomes
  // `app.js`. The leading slash makes `..` stop at the root; it is stripped only afterwards.
  const asked = normalize(decodeURIComponent(url.pathname)).replace(/^[/\\]+/, '') || 'index.html';
  // `/children/12` has no extension and gets `index.html`; `/main.js` has one and must exist.
  const isFile = extname(asked) !== '';
  const path = isFile ? asked : 'index.html';
  const type = types[extname(path)] ?? 'application/octet-stream';
  // iPhones play a film only when they get it in parts
  if (type === 'video/mp4' && existsSync(join(folder, path)))
    return sendFile(request, response, join(folder, path), type);
  let body: Buffer;
  try {
    body = await readFile(join(folder, path));
  } catch {
    // A missing script must not be answered with the HTML page, which the browser would try to
    // run.
    if (isFile && path !== 'index.html') throw new HttpError(404, 'There is no such file.');
    return sendText(
      response,
      'text/plain',
      'The backend runs. The browser app is not built yet: npm start builds it.',
      404,
    );
  }
  const tag = `"${createHash('sha1').update(body).digest('base64url')}"`;
  // A name with 20 or more hex digits between a dot or hyphen and a dot, or a `v` in the query, is
  // kept for a year without asking again. Content under such an address must therefore never
  // change. Everything else is checked by its tag on each use.
  const isHashed = /[.-][0-9a-f]{20,}\./.test(path) || url.searchParams.has('v');
  const headers: Record<string, string | number> = {
    'Content-Type': type,
    'Cache-Control': isHashed ? 'public, max-age=31536000, immutable' : 'no-cache',
    ETag: tag,
    Vary: 'Accept-Encoding',
  };
  if (request.headers['if-none-match'] === tag) {
    response.writeHead(304, headers).end();
    return;
  }
  // Without the header this is the text "undefined", which names no encoding, so the body goes out
  // plain.
  const accepted = String(request.headers['accept-encoding']);
  const encoding = accepted.includes('br') ? 'br' : accepted.includes('gzip') ? 'gzip' : undefined;
  if (encoding && worthCompressing.test(type)) {
    const key = `${encoding} ${tag}`;
    // Stores the promise, not the result, so that requests arriving together share one
    // compression. The key holds the content's hash, so a rebuilt file gets a new entry.
    if (!compressed.has(key)) compressed.set(key, compressors[encoding](body));
    body = await compressed.get(key)!;
    headers['Content-Encoding'] = encoding;
  }
  // Set after compression, as it must count the bytes that are sent.
  headers['Content-Length'] = body.length;
  response.writeHead(200, headers);
  response.end(request.method === 'HEAD' ? undefined : body);
}
