import type { GraphQLFieldResolver } from 'graphql';
import type { Tie } from '../records/caregivers';
import type { Child } from '../records/children';
import type { State } from '../records/state';
import type { User } from '../records/users';

export interface Context {
  state: State;
  /** by the request's token; signedInUser gives it or refuses */
  user: User | null;
  token: string | null;
  /** how the client reached the backend, such as http://192.168.1.5:4000, for the addresses in answers */
  address: string;
  now(): Date;
}

/**
 * What a subject file exports, by type and field of schema.graphql:
 *   export const children: Resolvers = { Query: {…}, Mutation: {…}, ChildType: {…} };
 * subjects.ts lists them. A resolver refuses by throwing an Error with a text for the user. Fields without a
 * resolver are read from the returned record by name.
 */
export type Resolvers = Record<string, Record<string, Resolver>>;
// oxlint-disable-next-line typescript/no-explicit-any -- each resolver names the source and the arguments it takes
export type Resolver = GraphQLFieldResolver<any, Context, any>;

export function signedInUser(context: Context): User {
  if (!context.user) throw new Error('You are not signed in.');
  return context.user;
}

/** What binds the user to a child, if anything does */
export function ownTie(childId: string, { state, user }: Context): Tie | undefined {
  return state.ties.find(tie => tie.childId === childId && tie.userId === user?.id && tie.isActive);
}

/** The signed-in user's tie to a child; refused for a child of somebody else as for one that never was */
export function tieTo(childId: string, context: Context): Tie {
  signedInUser(context);
  const tie = ownTie(childId, context);
  if (!tie) throw new Error('This child is not in your care circle.');
  tie.lastUsed = context.now().toISOString();
  return tie;
}

export function ownChild(childId: string, context: Context): Child {
  tieTo(childId, context);
  return context.state.children.find(child => child.id === childId)!;
}
