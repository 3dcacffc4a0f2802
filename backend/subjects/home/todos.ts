/*
 * Builds a list of reminders from a fixed table and leaves out those that aren't due or were
 * dismissed. Each row decides with its own isDue and words its own text with the child's first
 * name. The id of an item is made from child and kind, and it links the two operations: items
 * gives it out, itemDismiss finds the row by it and stores it, and the next query skips it.
 */
import type { Child } from '../../records/children';
import { AssessmentKind } from '../../records/screenings';
import { ownChild, type Context, type Resolvers } from '../context';
import { maySeeScreenings } from '../screening/access';
import { isAvailable } from '../screening/standing';

/**
 * These numbers are part of the item ids. Changing one would bring reminders back that a family
 * has already dismissed.
 */
const TodoKind = { development: 1, autism: 3, milestones: 4, journal: 5, caregivers: 9 } as const;

interface Todo {
  kind: number;
  body: (child: Child) => string;
  isDue: (child: Child, context: Context) => boolean;
}

/**
 * Takes the kind first and returns the isDue test for it, so both screenings share one rule.
 * Without the right to see screenings the reminder is never due.
 */
const screening =
  (kind: number): Todo['isDue'] =>
  (child, context) =>
    maySeeScreenings(child.id, context) && isAvailable(kind, child, context);

const todos: Todo[] = [
  {
    kind: TodoKind.development,
    body: ({ firstName }) => `It’s time for ${firstName}’s developmental screening. It takes about 10 minutes.`,
    isDue: screening(AssessmentKind.development),
  },
  {
    kind: TodoKind.autism,
    body: ({ firstName }) => `${firstName} is now old enough to be screened for signs of autism.`,
    isDue: screening(AssessmentKind.autism),
  },
  {
    kind: TodoKind.milestones,
    body: ({ firstName }) => `What has ${firstName} learned since last week?`,
    // Due at all times, so only a dismissal takes it off the list.
    isDue: () => true,
  },
  {
    kind: TodoKind.journal,
    body: ({ firstName }) => `Write down a moment with ${firstName} before it is forgotten.`,
    isDue: () => true,
  },
  {
    kind: TodoKind.caregivers,
    body: ({ firstName }) => `Let someone else see how ${firstName} is growing.`,
    // Two active ties are enough to end this reminder: with one it is due, with two it isn't. If a
    // tie becomes inactive, it can be due again.
    isDue: ({ id }, { state }) => state.ties.filter(({ childId, isActive }) => childId === id && isActive).length < 2,
  },
];

/**
 * Comparing the item id alone is enough, because the child's id is part of it.
 */
const isDismissed = (id: string, { state }: Context) => state.dismissedTodos.some(({ itemId }) => itemId === id);
const idOf = (todo: Todo, child: Child) => `TodoItemType-${child.id}-${todo.kind}`;

/** What the older home reminds a family of */
export const todoItems: Resolvers = {
  Query: {
    items(_, { childId }: { childId: string }, context) {
      const child = ownChild(childId, context);
      return todos
        .filter(todo => todo.isDue(child, context) && !isDismissed(idOf(todo, child), context))
        .map(todo => ({ id: idOf(todo, child), title: '', body: todo.body(child), kind: todo.kind }));
    },
  },

  Mutation: {
    itemDismiss(_, { input }: { input: { childId: string; itemId: string } }, context) {
      const child = ownChild(input.childId, context);
      // The ids are built anew for this child and compared whole, so an item id that belongs to
      // another child isn't found and leads to the error.
      const known = todos.find(todo => idOf(todo, child) === input.itemId);
      if (!known) throw new Error('We couldn’t find this to-do.');
      context.state.dismissedTodos.push({ childId: child.id, itemId: input.itemId });
      return { item: { id: input.itemId, kind: known.kind, body: known.body(child) } };
    },
  },
};
