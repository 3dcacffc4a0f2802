/*
 * Starts an HTTP server over one set of records in memory and a temporary folder of its own. Each
 * request gets its address worked out, then goes to the first route that matches its method and
 * path, with the shared backend passed along. Whatever a handler throws comes back to one place
 * that turns it into an answer. Stopping closes the server before its folder is deleted.
 */
import { mkdtemp, rm } from 'node:fs/promises';
import { createServer, type IncomingMessage, type ServerResponse } from 'node:http';
import type { AddressInfo } from 'node:net';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { startFamily } from './families';
import type { Account } from './families/family';
import type { State } from './records/state';
import { articlePages } from './server/articlePages';
import { browserApp } from './server/browserApp';
import { control } from './server/control';
import { graphqlEndpoint, journeyEndpoint } from './server/endpoint';
import { HttpError, sendText, type Backend, type Exchange } from './server/http';
import { giveFile, takeFile } from './server/objectStore';
import { pages } from './server/pages';
import { clips, pictures } from './server/pictures';
import { newControl } from './server/plans';
import { reports } from './server/reports';
import { vendors } from './server/vendors';

export interface StartOptions {
  /** 0 takes a free one */
  port: number;
  /** the name of a family, or given records */
  family?: string | Partial<State>;
  /** the clock by which it lives, usually the machine's */
  now?: () => Date;
}

export interface RunningBackend {
  address: string;
  port: number;
  accounts: Account[];
  backend: Backend;
  stop(): Promise<void>;
}

/**
 * Tested from the top against the method, a space and the path without its query, and the first
 * match wins. The last pattern matches anything, so new routes go above it. A method that a route
 * doesn't list falls through as well: `POST /pages/x` ends at `browserApp`, which answers 405.
 */
const routes: [path: RegExp, handler: (exchange: Exchange) => void | Promise<void>][] = [
  [/^POST \/graphql$/, graphqlEndpoint],
  [/^GET \/journey\/$/, journeyEndpoint],
  [/^POST \/store$/, takeFile],
  [/^(GET|HEAD) \/store\//, giveFile],
  [/^GET \/(scenes|portraits|bucket)\//, pictures],
  [/^GET \/articles\//, articlePages],
  [/^(GET|HEAD) \/clips\//, clips],
  [/^GET \/reports\//, reports],
  [/^(GET|POST) \/vendor\//, vendors],
  [/^(GET|POST) \/control(\/|$)/, control],
  [/^(GET|POST) \/(reset-password|invitation)$/, pages],
  [/^GET \/(pages(\/|$)|link\/get-the-app$)/, pages],
  [/./, browserApp],
];

export async function startBackend({
  port,
  family = 'sample',
  now = () => new Date(),
}: StartOptions): Promise<RunningBackend> {
  const { state, accounts } = startFamily(family, now());
  const folder = await mkdtemp(join(tmpdir(), 'uploads-'));
  const backend: Backend = { state, control: newControl(), folder, now };
  const server = createServer((request, response) => void handle(request, response, backend));
  // Waits until the port is really open. A port already in use rejects here, so the caller learns
  // of it. Only after this does `server.address()` tell which port was taken when 0 was asked for.
  await new Promise<void>((resolve, reject) => server.once('error', reject).listen(port, resolve));
  const { port: taken } = server.address() as AddressInfo;
  return {
    address: `http://localhost:${taken}`,
    port: taken,
    accounts,
    backend,
    async stop() {
      // `close` comes first so that no new connection gets in; its callback waits for the open
      // ones, which the next line cuts, since a kept-alive one could hold it up. The folder goes
      // last, when no connection is left.
      const closed = new Promise(resolve => server.close(resolve));
      server.closeAllConnections();
      await closed;
      await rm(folder, { recursive: true, force: true });
    },
  };
}

async function handle(request: IncomingMessage, response: ServerResponse, backend: Backend): Promise<void> {
  // Built from the host that the client itself used, so that addresses in answers work from there
  // too, such as from a phone on the same network.
  const address = `http://${request.headers.host ?? 'localhost'}`;
  try {
    const url = new URL(request.url ?? '/', address);
    // the app may be served from elsewhere; what counts is the token, which no browser sends by itself
    if (!url.pathname.startsWith('/control')) response.setHeader('Access-Control-Allow-Origin', '*');
    // A browser's preflight is answered here, before the routes, and may be remembered for a day
    // (86400 seconds).
    if (request.method === 'OPTIONS') {
      response.setHeader('Access-Control-Allow-Headers', 'Authorization, Content-Type, Accept, Range');
      response.writeHead(204, { 'Access-Control-Max-Age': '86400' }).end();
      return;
    }
    const route = routes.find(([path]) => path.test(`${request.method} ${url.pathname}`))!;
    // Awaited so that a handler's rejected promise lands in the catch below.
    await route[1]({ request, response, url, address, backend });
  } catch (error) {
    // Once headers are out the status can't change, and a client that broke off its request can't
    // read an answer. Cutting the connection shows the former that the body is incomplete.
    if (response.headersSent || (request.destroyed && !request.complete)) {
      response.destroy();
    } else {
      const { status, message } = error instanceof HttpError ? error : { status: 500, message: String(error) };
      sendText(response, 'text/plain', message, status);
    }
  }
}
