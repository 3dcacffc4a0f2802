import type { Child, Context, Tie, User } from './types';

export function signedInUser(context: Context): User {
  if (!context.user) throw new Error('You are not signed in.');
  return context.user;
}

/** The signed-in user's tie to a child; refused for a child of somebody else as for one that never was */
export function tieTo(childId: string, context: Context): Tie {
  const user = signedInUser(context);
  const tie = context.state.ties.find(t => t.childId === childId && t.userId === user.id && t.isActive);
  if (!tie) throw new Error('This child is not in your care circle.');
  return tie;
}

export function ownChild(childId: string, context: Context): Child {
  tieTo(childId, context);
  return context.state.children.find(child => child.id === childId)!;
}
