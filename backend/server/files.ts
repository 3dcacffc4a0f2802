import { createReadStream } from 'node:fs';
import { stat } from 'node:fs/promises';
import type { IncomingMessage, ServerResponse } from 'node:http';
import { pipeline } from 'node:stream/promises';

/** Sends a file, or the part of it that was asked for: players seek in videos by asking for parts */
export async function sendFile(request: IncomingMessage, response: ServerResponse, path: string, type: string) {
  const { size } = await stat(path);
  const headers = { 'Content-Type': type, 'Accept-Ranges': 'bytes', 'X-Content-Type-Options': 'nosniff' };
  const part = askedPart(request.headers.range, size);
  if (part === 'outside') {
    response.writeHead(416, { 'Content-Range': `bytes */${size}` }).end();
    return;
  }
  const { start, end } = part ?? { start: 0, end: size - 1 };
  const contentRange = part ? { 'Content-Range': `bytes ${start}-${end}/${size}` } : {};
  response.writeHead(part ? 206 : 200, { ...headers, ...contentRange, 'Content-Length': end - start + 1 });
  if (request.method === 'HEAD' || size === 0) {
    response.end();
    return;
  }
  // a player that has seen enough closes the connection
  await pipeline(createReadStream(path, { start, end }), response).catch(() => undefined);
}

/** "bytes=2-5", "bytes=2-" or "bytes=-5"; anything else asks for the whole file */
function askedPart(range: string | undefined, size: number) {
  const [, from, to] = /^bytes=(\d*)-(\d*)$/.exec(range ?? '') ?? [];
  if (!from && !to) return undefined;
  const start = from ? Number(from) : Math.max(0, size - Number(to));
  const end = from && to ? Math.min(Number(to), size - 1) : size - 1;
  return start > end ? 'outside' : { start, end };
}
