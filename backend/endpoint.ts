/*
 * Takes a GraphQL request from its body to its response. The request is read, recorded for the
 * control endpoints and then either answered from the records or given the answer planned for it.
 * `contextOf` finds out who is asking.
 */
import { takePlannedAnswer } from './control';
import { answer, nulls, readOperation, type Operation } from './graphql';
import { pause, readJson, sendJson, sendText, type Exchange } from './http';
import type { Context } from './types';

/** POST /graphql: answers a GraphQL request, or as /control/answers says */
export async function graphqlEndpoint(exchange: Exchange): Promise<void> {
  const { request, response, backend } = exchange;
  const body = await readJson(request);
  let operation: Operation;
  try {
    // A query that can't be read ends here, before it is recorded and before it could use up a
    // planned answer.
    operation = readOperation(String(body.query));
  } catch (error) {
    return sendJson(response, { errors: [error] }, 400);
  }
  const { name, fields } = operation;
  const variables = (body.variables ?? {}) as Record<string, unknown>;
  const context = contextOf(exchange);
  const user = context.user?.email ?? null;
  // Recorded before the plan is looked at, so requests that are cut off or never answered show up
  // too.
  backend.control.received.push({
    kind: 'graphql',
    at: context.now().toISOString(),
    user,
    name,
    fields,
    variables,
  });

  const plan = takePlannedAnswer(backend.control, [name, ...fields]);
  switch (plan?.give) {
    case 'errors': {
      const errors = (plan.messages ?? ['Something went wrong.']).map(message => ({
        message,
        path: [fields[0]],
      }));
      return sendJson(response, { errors, data: nulls(fields) });
    }
    case 'null':
      return sendJson(response, { data: null });
    case 'notJson':
      return sendText(response, 'text/html', '<h1>Bad gateway</h1>', 502);
    case 'cut':
      request.socket.destroy();
      return;
    case 'silence':
      return;
  }
  // Reached without a plan and also with 'late', which has no case above. The operation runs first
  // and the pause follows, so its changes are in the records while the client is still waiting.
  const result = await answer(operation, variables, context);
  if (plan?.give === 'late') await pause(plan.ms ?? 0);
  sendJson(response, result);
}

export function contextOf({ request, address, backend: { state, now } }: Exchange): Context {
  const token = /^JWT (.+)$/.exec(request.headers.authorization ?? '')?.[1] ?? null;
  // A token without a session leaves the user null but stays in the context, so the two have to be
  // checked separately.
  const session = state.sessions.find(other => other.token === token);
  const user = state.users.find(({ id }) => id === session?.userId) ?? null;
  return { state, user, token, address, now };
}
