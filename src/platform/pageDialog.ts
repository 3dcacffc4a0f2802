import { onCloseDialogs } from '@/platform/openDialogs';
import { pauseTouches } from '@/platform/touchPause';
import { Colors } from '@/theme/Colors';

export type PageButton = {
  text: string;
  onPress?: () => void;
  style?: 'default' | 'cancel' | 'destructive';
  /** While it answers false, a press leaves the dialog open. */
  isAllowed?: () => boolean;
};

export type PageDialog = {
  /** An alert interrupts and wants an answer; a sheet offers a list at the lower edge. */
  look: 'alert' | 'sheet';
  title: string;
  message?: string;
  content?: HTMLElement;
  buttons: PageButton[];
  /** Runs when the dialog is left by Escape or a press beside it; without it, only a button ends it. */
  onDismiss?: () => void;
  /** Not closed with the others when the record locks: who has opened it takes it back. */
  outlivesLock?: boolean;
};

/*
 * The browser's own <dialog> keeps the rest of the page out of reach, holds the focus and gives it back.
 * One shows at a time; the others wait.
 */
const queue: PageDialog[] = [];
let shown: HTMLDialogElement | undefined;

onCloseDialogs(() => {
  for (const dialog of queue.filter(({ outlivesLock }) => !outlivesLock)) {
    const [first, ...others] = dialog.buttons;
    // A lone button is no choice.
    end(dialog, dialog.onDismiss ?? (others.length ? undefined : first.onPress));
  }
});

/** Gives a function that takes the dialog back without an answer. */
export function showPageDialog(dialog: PageDialog): () => void {
  queue.push(dialog);
  if (queue.length === 1) draw(dialog);
  return () => end(dialog);
}

function end(dialog: PageDialog, onAnswer?: () => void) {
  const position = queue.indexOf(dialog);
  if (position < 0) return;
  queue.splice(position, 1);
  if (position > 0) return;
  const element = shown;
  shown = undefined;
  element?.close();
  element?.remove();
  pauseTouches();
  try {
    onAnswer?.();
  } finally {
    if (queue.length && !shown) draw(queue[0]);
  }
}

function draw(dialog: PageDialog) {
  const { look, title, message, content, buttons, onDismiss } = dialog;
  const element = document.createElement('dialog');
  element.className = `page-dialog ${look}`;
  element.setAttribute('role', look === 'alert' ? 'alertdialog' : 'dialog');
  element.setAttribute('aria-modal', 'true');
  element.setAttribute('aria-label', title || message || 'Options');
  if (title) element.append(make('h2', title));
  if (message) {
    const text = make('p', message);
    text.id = 'page-dialog-message';
    element.append(text);
    element.setAttribute('aria-describedby', text.id);
  }
  if (content) element.append(content);

  const row = make('div');
  for (const { text, style = 'default', onPress, isAllowed } of buttons) {
    const button = make('button', text);
    button.type = 'button';
    button.className = style;
    button.onclick = () => {
      if (!isAllowed || isAllowed()) end(dialog, onPress);
    };
    row.append(button);
  }
  element.append(row);

  element.onkeydown = event => {
    event.stopPropagation();
    if (event.key !== 'Escape') return;
    event.preventDefault();
    if (onDismiss) end(dialog, onDismiss);
  };
  element.onclick = event => {
    if (event.target === element && onDismiss) end(dialog, onDismiss);
  };
  // The browser can close a dialog by itself, as with a phone's back gesture.
  element.onclose = () => {
    if (shown !== element) return;
    if (onDismiss) end(dialog, onDismiss);
    else element.showModal();
  };

  shown = element;
  addStyles();
  document.body.append(element);
  element.showModal();
  pauseTouches();
}

function make<Name extends 'h2' | 'p' | 'div' | 'button'>(name: Name, text = ''): HTMLElementTagNameMap[Name] {
  const element = document.createElement(name);
  element.textContent = text;
  return element;
}

function addStyles() {
  if (document.getElementById('page-dialog-styles')) return;
  const styles = document.createElement('style');
  styles.id = 'page-dialog-styles';
  styles.textContent = `
    .page-dialog {
      box-sizing: border-box; width: min(340px, calc(100vw - 48px)); max-height: 80vh; overflow: auto;
      padding: 24px 16px 12px 24px; border: 0; border-radius: 20px;
      background: ${Colors.white}; color: ${Colors.textPrimary};
      font: 15px/1.45 Inter-Regular, system-ui, sans-serif; box-shadow: 0 12px 40px ${Colors.semiTransparent};
    }
    .page-dialog::backdrop { background: ${Colors.shadow}; }
    .page-dialog h2 { margin: 0 8px 8px 0; font: 18px/1.3 Inter-SemiBold, system-ui, sans-serif; }
    .page-dialog p {
      margin: 0 8px 0 0; color: ${Colors.textCol}; white-space: pre-line; overflow-wrap: anywhere;
    }
    .page-dialog div { display: flex; flex-wrap: wrap; justify-content: flex-end; gap: 4px; margin-top: 16px; }
    .page-dialog button {
      min-width: 64px; min-height: 44px; padding: 8px 12px; border: 0; border-radius: 10px; background: none;
      color: ${Colors.themeGreen}; font: 15px/1.3 Inter-SemiBold, system-ui, sans-serif; cursor: pointer;
    }
    @media (hover: hover) { .page-dialog button:hover { background: ${Colors.themeGreenLight}; } }
    .page-dialog :focus-visible { outline: 2px solid ${Colors.themeGreen}; outline-offset: -2px; }
    .page-dialog button.destructive { color: #c2323b; }
    .page-dialog input {
      box-sizing: border-box; width: calc(100% - 8px); min-height: 48px; margin-top: 8px; padding: 8px 12px;
      border: 1px solid ${Colors.borderColor}; border-radius: 10px; font: inherit; color: inherit;
    }
    .page-dialog.sheet {
      width: min(480px, 100vw); max-width: none; margin-bottom: 0; padding: 20px 8px;
      border-radius: 20px 20px 0 0;
    }
    .page-dialog.sheet h2, .page-dialog.sheet p { margin: 0 16px 4px; }
    .page-dialog.sheet h2 { font-size: 15px; color: ${Colors.textCol}; }
    .page-dialog.sheet div { flex-direction: column; gap: 0; margin-top: 8px; }
    .page-dialog.sheet button {
      min-height: 50px; padding: 8px 16px; text-align: left; font-family: Inter-Regular, system-ui, sans-serif;
      font-size: 16px; color: ${Colors.textPrimary};
    }
    .page-dialog.sheet button.cancel { color: ${Colors.textCol}; }
    .page-dialog.sheet button.destructive { color: #c2323b; }
  `;
  document.head.append(styles);
}
