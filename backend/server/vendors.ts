import { HttpError, readJson, sendJson, type Exchange } from './http';

/** Stands in for the services of vendors: keeps what they are told, and answers as /control/vendors says */
export async function vendors({ request, response, url, backend }: Exchange): Promise<void> {
  const service = url.pathname.slice('/vendor/'.length);
  if (request.method === 'POST') {
    const body = await readJson(request);
    backend.control.received.push({
      kind: 'vendor',
      at: backend.now().toISOString(),
      user: null,
      name: service,
      body,
    });
    response.writeHead(204).end();
    return;
  }
  if (!Object.hasOwn(backend.control.vendors, service)) throw new HttpError(404, `No answer of ${service}.`);
  sendJson(response, backend.control.vendors[service]);
}
