/**
 * For the `ref` of a view that shows a name, an age or a result: keeps it out of pictures of the screen. Recordings on
 * phones have none, only names of screens and events.
 */
export function hideFromRecording(_view: unknown): void {}
