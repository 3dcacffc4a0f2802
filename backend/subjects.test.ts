/*
 * Holds the merged resolvers against the schema file: each becomes a path such as Mutation.login,
 * and the schema has to know that path.
 */
import { buildSchema, isObjectType } from 'graphql';
import { readFileSync } from 'node:fs';
import { expect, it } from 'vitest';
import * as subjects from './subjects';

it('answer fields that the schema has, and no field twice', () => {
  const schema = buildSchema(readFileSync(new URL('./schema.graphql', import.meta.url), 'utf8'));
  const answered = Object.values(subjects).flatMap(subject =>
    Object.entries(subject).flatMap(([type, fields]) => Object.keys(fields).map(field => `${type}.${field}`)),
  );
  const isUnknown = (path: string) => {
    const [name, field] = path.split('.');
    const type = schema.getType(name);
    // A type that is missing from the schema, or is no object type, makes its fields unknown as
    // well.
    return !isObjectType(type) || !type.getFields()[field];
  };
  expect(answered.filter(isUnknown)).toEqual([]);
  expect(answered.filter((path, i) => answered.indexOf(path) !== i)).toEqual([]);
});
