import type { IncomingMessage, ServerResponse } from 'node:http';
import type { State } from '../records/state';
import type { Control } from './plans';

/** One running backend: several can run in one process, each with its own records */
export interface Backend {
  state: State;
  control: Control;
  /** where uploads lie while it runs */
  folder: string;
  now(): Date;
}

export interface Exchange {
  request: IncomingMessage;
  response: ServerResponse;
  url: URL;
  /** how the client reached the backend, such as http://192.168.1.5:4000 */
  address: string;
  backend: Backend;
}

/** Refuses a request with a status and a text */
export class HttpError extends Error {
  constructor(
    readonly status: number,
    message: string,
  ) {
    super(message);
  }
}

const BODY_LIMIT = 5 * 1024 * 1024;

export async function readText(request: IncomingMessage): Promise<string> {
  const pieces: Buffer[] = [];
  let size = 0;
  for await (const piece of request as AsyncIterable<Buffer>) {
    size += piece.length;
    if (size > BODY_LIMIT) throw new HttpError(413, 'The request is too large.');
    pieces.push(piece);
  }
  return Buffer.concat(pieces).toString('utf8');
}

export async function readJson(request: IncomingMessage): Promise<Record<string, unknown>> {
  let body: unknown;
  try {
    body = JSON.parse(await readText(request));
  } catch (error) {
    if (error instanceof HttpError) throw error;
  }
  if (typeof body !== 'object' || body === null) throw new HttpError(400, 'The request holds no JSON record.');
  return body as Record<string, unknown>;
}

export function sendText(response: ServerResponse, type: string, text: string, status = 200): void {
  response.writeHead(status, {
    'Content-Type': `${type}; charset=utf-8`,
    'X-Content-Type-Options': 'nosniff',
  });
  response.end(text);
}

export function sendJson(response: ServerResponse, value: unknown, status = 200): void {
  sendText(response, 'application/json', JSON.stringify(value), status);
}
