/*
 * Answers GraphQL operations and the journey request. Both find out who asks, note the request in
 * the control's received list and then go through answerAsPlanned, which gives either the real
 * answer or the one planned for that name. Because noting comes before the plan, requests that are
 * cut or never answered are listed too.
 */
import type { Context } from '../subjects/context';
import { journeyOf } from '../subjects/milestones/journey';
import { answer, nulls, readOperation, type Operation } from './graphql';
import { readJson, sendJson, sendText, type Exchange } from './http';
import { lateness, takePlannedAnswer, type Received } from './plans';

/** POST /graphql */
export async function graphqlEndpoint(exchange: Exchange): Promise<void> {
  const body = await readJson(exchange.request);
  let operation: Operation;
  try {
    operation = readOperation(String(body.query));
  } catch (error) {
    // Text that can't be parsed or doesn't fit the schema ends here: it isn't noted in received
    // and uses up no plan.
    return sendJson(exchange.response, { errors: [error] }, 400);
  }
  const { name, fields } = operation;
  const variables = (body.variables ?? {}) as Record<string, unknown>;
  const context = contextOf(exchange);
  note(exchange, context, { kind: 'graphql', name, fields, variables });
  await answerAsPlanned(exchange, [name, ...fields], {
    answer: () => answer(operation, variables, context),
    refusal: messages => ({ errors: messages.map(message => ({ message })), data: nulls(fields) }),
    empty: { data: nulls(fields) },
  });
}

/** GET /journey/?child_id=…&timezone=… */
export async function journeyEndpoint(exchange: Exchange): Promise<void> {
  const { response, url } = exchange;
  const childId = url.searchParams.get('child_id') ?? '';
  const timezone = url.searchParams.get('timezone');
  const context = contextOf(exchange);
  note(exchange, context, { kind: 'journey', name: 'journey', variables: { childId, timezone } });
  try {
    await answerAsPlanned(exchange, ['journey'], {
      answer: () => journeyOf(childId, timezone, context),
      refusal: messages => ({ detail: messages.join('; ') }),
      empty: { pastCheckedMilestone: [], notUncheckedMilestone: [], uncheckedMilestones: [] },
    });
  } catch (error) {
    // What journeyOf throws becomes a status: 403 with a signed-in user, 401 without one.
    sendJson(response, { detail: (error as Error).message }, context.user ? 403 : 401);
  }
}

interface Answers {
  answer(): unknown;
  refusal(messages: string[]): unknown;
  /** What there is for a child without any records */
  empty: unknown;
}

/** The right answer, unless /control/answers has asked for another one */
async function answerAsPlanned(exchange: Exchange, names: string[], { answer, refusal, empty }: Answers) {
  const { request, response, backend } = exchange;
  const plan = takePlannedAnswer(backend.control, names);
  switch (plan?.give) {
    case 'errors':
      return sendJson(response, refusal(plan.messages ?? ['Something went wrong.']));
    case 'empty':
      return sendJson(response, empty);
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
  // The work is done before the wait, so with "late" a change is already in the records while the
  // client still waits, and with "lost" it is made though the client reads {"data": null}.
  const right = await answer();
  if (plan?.give === 'late') await lateness(backend.control, plan.ms);
  sendJson(response, plan?.give === 'lost' ? { data: null } : right);
}

/**
 * Doesn't refuse a bad token: an unknown one stays in token while user is null, so code that needs
 * an account has to check user. State is taken at the call, so a request under way keeps the old
 * records when /control/start puts in new ones.
 */
export function contextOf({ request, address, backend: { state, now } }: Exchange): Context {
  const token = /^JWT (.+)$/.exec(request.headers.authorization ?? '')?.[1] ?? null;
  const session = state.sessions.find(other => other.token === token);
  const user = state.users.find(({ id }) => id === session?.userId) ?? null;
  return { state, user, token, address, now };
}

function note({ backend }: Exchange, { user, now }: Context, request: Omit<Received, 'at' | 'user'>): void {
  backend.control.received.push({ at: now().toISOString(), user: user?.email ?? null, ...request });
}
