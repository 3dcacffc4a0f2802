export async function copyText(text: string): Promise<void> {
  // Pages served over plain http, as to a phone on the same network, have no clipboard object.
  if (navigator.clipboard) return navigator.clipboard.writeText(text);
  const field = document.createElement('textarea');
  field.value = text;
  (document.querySelector('dialog[open]') ?? document.body).append(field);
  field.select();
  const isCopied = document.execCommand('copy');
  field.remove();
  if (!isCopied) throw new Error('The text couldn’t be copied.');
}

/** Browsers would ask the parent every time. */
export function listenToCopiedText(_onCopied: (text: string) => void): () => void {
  return () => undefined;
}
