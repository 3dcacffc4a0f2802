/** A list in the form of the wire */
export function connection<Node>(nodes: Node[]): { edges: { node: Node }[] } {
  return { edges: nodes.map(node => ({ node })) };
}
