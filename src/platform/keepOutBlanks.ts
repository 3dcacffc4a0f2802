import type { TextInput } from 'react-native';

/** Phones keep the cursor in its place when a typed blank is taken out of the text. */
export function keepOutBlanks(_field: TextInput | null): () => void {
  return () => undefined;
}
