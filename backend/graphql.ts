/*
 * Runs GraphQL queries against the schema file next to this module. Each field without a resolver
 * of its own goes through `resolveField`, which looks in the `resolvers` table by type and field
 * name and otherwise reads the property from the parent object.
 */
import { readFileSync } from 'node:fs';
import {
  buildSchema,
  defaultFieldResolver,
  graphql,
  type ExecutionResult,
  type GraphQLFieldResolver,
  type GraphQLScalarType,
} from 'graphql';
import { resolvers } from './resolvers';
import type { Context } from './types';

const schema = buildSchema(readFileSync(new URL('./schema.graphql', import.meta.url), 'utf8'));

const day = schema.getType('Date') as GraphQLScalarType;
// A scalar built from schema text accepts any value, so the check is added here. The value stays a
// string.
day.parseValue = value => {
  if (typeof value === 'string' && /^\d{4}-\d\d-\d\d$/.test(value)) {
    const date = new Date(`${value}T00:00:00Z`);
    // 2023-02-30 can roll over to 2 March when parsed, and the comparison with the input catches
    // that. `isNaN` has to come first, because `toISOString` throws on an invalid date.
    if (!isNaN(date.getTime()) && date.toISOString().startsWith(value)) return value;
  }
  throw new TypeError(`"${value}" is no calendar day (YYYY-MM-DD).`);
};

const resolveField: GraphQLFieldResolver<unknown, Context> = (source, args, context, info) => {
  const type = info.parentType.name;
  const resolver = resolvers[type]?.[info.fieldName];
  if (resolver) return resolver(source, args, context, info);
  // Root fields have no parent object to read from, so without this error a missing resolver would
  // come out as a plain null.
  if (type === 'Query' || type === 'Mutation') {
    throw new Error(`The local backend has no answer for "${info.fieldName}" yet.`);
  }
  return defaultFieldResolver(source, args, context, info);
};

export function execute(query: string, variables: Record<string, unknown>, context: Context): Promise<ExecutionResult> {
  return graphql({
    schema,
    source: query,
    variableValues: variables,
    contextValue: context,
    fieldResolver: resolveField,
  });
}
