/*
 * Counts a child's journal entries between two ages, both ends included, in total and by mood,
 * leaving out those the user may not read.
 */
import { dayOfAge } from '../ages';
import { ownChild, type Resolvers } from '../context';
import { mayRead } from './entries';

/**
 * The order matters: an entry's mood is matched as its place here plus one, so 4 counts as SAD.
 */
const names = ['EXTREMELY_HAPPY', 'HAPPY', 'NEUTRAL', 'SAD', 'EXTREMELY_SAD'];

/** How the moods of the entries written at an age divide */
export const moods: Resolvers = {
  Query: {
    clinicalDashboardMoodReport(
      _,
      { childId, ageMin, ageMax }: { childId: string; ageMin: number; ageMax: number },
      context,
    ) {
      const child = ownChild(childId, context);
      const [from, to] = [dayOfAge(child, ageMin), dayOfAge(child, ageMax)];
      const entries = context.state.journal.filter(
        entry => entry.childId === childId && from <= entry.date && entry.date <= to && mayRead(entry, context),
      );
      const counts = names.map((name, i) => [name, entries.filter(({ emotions }) => emotions === i + 1).length]);
      return { overall: entries.length, ...Object.fromEntries(counts) };
    },
  },
};
