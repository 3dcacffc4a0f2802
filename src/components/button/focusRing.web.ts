/*
 * Adds page-wide focus styles once, on import: a ring for `:focus-visible`, none for elements with
 * tabindex -1.
 */
import { Colors } from '@/theme/Colors';

const css = `
:focus { outline: none }
:focus-visible { outline: 2px solid ${Colors.themeGreen}; outline-offset: 2px; box-shadow: 0 0 0 2px ${Colors.white} }
[tabindex='-1']:focus-visible { outline: none; box-shadow: none }
`;

if (typeof document !== 'undefined') {
  const style = document.createElement('style');
  style.textContent = css;
  document.head.append(style);
}
