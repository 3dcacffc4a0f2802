/** For tools that film the page. */
export function hideFromRecording(view: unknown): void {
  if (view instanceof Element) view.setAttribute('data-private', '');
}
