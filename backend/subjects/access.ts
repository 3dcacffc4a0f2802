import type { Child, Context, Tie, User } from '../records/types';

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
  return tie;
}

export function ownChild(childId: string, context: Context): Child {
  tieTo(childId, context);
  return context.state.children.find(child => child.id === childId)!;
}
