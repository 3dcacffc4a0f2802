import type { Resolvers } from './types';

/** One entry a subject file; no two subjects resolve the same field */
const subjects: Resolvers[] = [];

export const resolvers: Resolvers = {};
for (const subject of subjects) {
  for (const [type, fields] of Object.entries(subject)) {
    resolvers[type] = { ...resolvers[type], ...fields };
  }
}
