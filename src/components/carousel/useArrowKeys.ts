/** What lets the arrow keys of a browser move something on and back: props for the view that has the focus. */
export function useArrowKeys(_isEnabled: boolean, _step: (by: 1 | -1) => void): object {
  return {};
}
