/** Taken out after it was typed, a blank would send the cursor to the end of the field. */
export function keepOutBlanks(field: unknown): () => void {
  const element = field as HTMLInputElement;
  const refuse = (event: InputEvent) => {
    if (event.data === ' ') event.preventDefault();
  };
  element.addEventListener('beforeinput', refuse);
  return () => element.removeEventListener('beforeinput', refuse);
}
