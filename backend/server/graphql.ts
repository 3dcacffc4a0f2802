/*
 * Checks GraphQL operations against the schema and runs them with the resolvers of the subjects.
 * The schema and the merged resolver table are built once, when the module loads. A request first
 * goes through readOperation, whose result is then given to answer with the variables and the
 * user's context.
 */
import { readFileSync } from 'node:fs';
import {
  buildSchema,
  defaultFieldResolver,
  execute,
  GraphQLError,
  Kind,
  parse,
  validate,
  type DocumentNode,
  type ExecutionResult,
  type GraphQLFieldResolver,
  type GraphQLScalarType,
} from 'graphql';
import * as subjects from '../subjects';
import type { Context, Resolvers } from '../subjects/context';

const schema = buildSchema(readFileSync(new URL('../schema.graphql', import.meta.url), 'utf8'));

const day = schema.getType('Date') as GraphQLScalarType;
day.parseValue = value => {
  if (typeof value === 'string' && /^\d{4}-\d\d-\d\d$/.test(value)) {
    const date = new Date(`${value}T00:00:00Z`);
    // A day that doesn't exist may roll over: 2023-02-30 can become 2023-03-02, which no longer
    // starts with the given text and is refused. isNaN comes first, as toISOString throws on an
    // invalid date such as 2023-13-01.
    if (!isNaN(date.getTime()) && date.toISOString().startsWith(value)) return value;
  }
  throw new TypeError(`"${value}" is no calendar day (YYYY-MM-DD).`);
};

const resolvers: Resolvers = {};
for (const subject of Object.values<Resolvers>(subjects)) {
  for (const [type, fields] of Object.entries(subject)) {
    // Merges field by field, since several subjects may add to one type, such as Query; for a
    // field given twice the later subject wins.
    resolvers[type] = { ...resolvers[type], ...fields };
  }
}

const resolveField: GraphQLFieldResolver<unknown, Context> = (source, args, context, info) => {
  const type = info.parentType.name;
  const resolver = resolvers[type]?.[info.fieldName];
  if (resolver) return resolver(source, args, context, info);
  // A root field has no source object to read from, so without this error a missing resolver would
  // quietly come out as null.
  if (type === 'Query' || type === 'Mutation') {
    throw new Error(`The local backend has no answer for "${info.fieldName}" yet.`);
  }
  return defaultFieldResolver(source, args, context, info);
};

export interface Operation {
  document: DocumentNode;
  name: string;
  /** the root fields that it asks for */
  fields: string[];
}

/**
 * Keyed by the exact text and filled only after the checks, so a refused text is checked anew each
 * time.
 */
const known = new Map<string, Operation>();

/** Reads and checks the text of an operation; throws what is wrong with it */
export function readOperation(text: string): Operation {
  let operation = known.get(text);
  if (!operation) {
    const document = parse(text);
    const [error] = validate(schema, document);
    if (error) throw error;
    const definition = document.definitions.find(({ kind }) => kind === Kind.OPERATION_DEFINITION);
    if (definition?.kind !== Kind.OPERATION_DEFINITION) throw new GraphQLError('There is no operation.');
    const fields = definition.selectionSet.selections.flatMap(node =>
      node.kind === Kind.FIELD ? node.name.value : [],
    );
    operation = { document, name: definition.name?.value ?? fields[0], fields };
    known.set(text, operation);
  }
  return operation;
}

export async function answer(
  { document, fields }: Operation,
  variableValues: Record<string, unknown>,
  contextValue: Context,
): Promise<ExecutionResult> {
  const result = await execute({
    schema,
    document,
    variableValues,
    contextValue,
    fieldResolver: resolveField,
  });
  // unusable variables are refused like anything else: each field null beside the errors
  return { data: nulls(fields), ...result };
}

export function nulls(fields: string[]): Record<string, null> {
  return Object.fromEntries(fields.map(field => [field, null]));
}
