import type { GraphQLTaggedNode } from 'relay-runtime';

/**
 * Marks the text of an operation; the build puts the compiled operation in its place. Operations take it
 * from here, not from the library, which would then be part of the first screen.
 */
export function graphql(_text: TemplateStringsArray): GraphQLTaggedNode {
  throw new Error('An operation was not compiled.');
}
