// @vitest-environment jsdom
import { act, createContext, useEffect, useState } from 'react';
import { createRoot } from 'react-dom/client';
import { beforeEach, expect, onTestFinished, test, vi } from 'vitest';

import { Sheet } from '@/components/sheet/Sheet';

/**
 * The mock reads the field at every render, so a test can leave the page and come back by changing
 * it. `beforeEach` doesn't reset it: a test that sets it to false has to set it back.
 */
const page = vi.hoisted(() => ({ isFocused: true }));
vi.mock('@react-navigation/native', () => ({ useIsFocused: () => page.isFocused }));
vi.mock('@/store/hooks', () => ({ useStoreState: () => false }));
vi.mock('react-native-safe-area-context', () => ({ SafeAreaInsetsContext: createContext(null) }));
// Without this flag React warns that the environment doesn't support `act`.
Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: true });

const onClose = vi.fn();
/**
 * Belongs to the owner mounted last, as each one overwrites it when it mounts.
 */
let setOpen: (open: boolean) => void;

type Props = { disableClose?: boolean; forgets?: boolean };

/** `forgets`: an owner that doesn't set `open` back. */
function Owner({ disableClose, forgets = false }: Props) {
  const [open, change] = useState(false);
  useEffect(() => {
    setOpen = change;
  }, []);
  const closed = () => {
    onClose();
    if (!forgets) change(false);
  };
  return (
    <Sheet open={open} onClose={closed} disableClose={disableClose} accessibilityLabel="Sheet" draggable>
      {close => <button onClick={close}>sheet</button>}
    </Sheet>
  );
}

/**
 * Waits in real time inside `act`, so that timers due within 80 ms and the renders they cause are
 * through before a check.
 */
const settle = () => act(() => new Promise(resolve => setTimeout(resolve, 80)));
/**
 * Searches the whole document, since the root's own element is never attached to it. Undefined
 * means that no sheet is drawn.
 */
const content = () => document.querySelector('button')?.textContent;

/**
 * Mounts the owner closed and opens it in a second step. The function it gives back renders the
 * same owner again, which is how a changed `page.isFocused` gets noticed.
 */
async function draw(props: Props = {}) {
  const root = createRoot(document.createElement('div'));
  const redraw = () => act(async () => root.render(<Owner {...props} />));
  onTestFinished(() => act(async () => root.unmount()));
  await redraw();
  await act(async () => setOpen(true));
  await settle();
  return redraw;
}

async function open(props?: Props) {
  await draw(props);
  expect(content()).toBe('sheet');
}

const pressEscape = () =>
  void document.body.dispatchEvent(new KeyboardEvent('keydown', { key: 'Escape', bubbles: true }));
const pressButton = () => document.querySelector('button')!.click();

beforeEach(() => {
  document.body.innerHTML = '';
  onClose.mockClear();
});

// The last case closes in three ways within one tick, before React draws again. State would still
// say "shown" then; the `isShown` ref in `Sheet` is what keeps `onClose` to one call.
test.each([
  ['its close button', pressButton],
  ['the back button', pressEscape],
  ['its owner', () => setOpen(false)],
  ['all of them at once', () => [pressEscape, pressButton, () => setOpen(false)].forEach(close => close())],
])('a sheet closed by %s tells so once and can be opened again', async (_name, close) => {
  await open();
  await act(async () => close());
  await settle();
  expect(content()).toBeUndefined();
  expect(onClose).toHaveBeenCalledTimes(1);

  await act(async () => setOpen(true));
  await settle();
  expect(content()).toBe('sheet');
});

test('with `disableClose` only the owner closes it', async () => {
  await open({ disableClose: true });
  await act(async () => pressEscape());
  await settle();
  expect(content()).toBe('sheet');
  expect(onClose).not.toHaveBeenCalled();

  await act(async () => setOpen(false));
  await settle();
  expect(content()).toBeUndefined();
});

test('an owner that forgets to set `open` back has a closed sheet all the same', async () => {
  await open({ forgets: true });
  await act(async () => pressEscape());
  await settle();
  // `open` is still true at this point; the sheet is gone because `Sheet` keeps a phase of its
  // own.
  expect(content()).toBeUndefined();
  expect(onClose).toHaveBeenCalledTimes(1);
});

test('a sheet whose page has been left holds up no other, and comes when the parent is back', async () => {
  page.isFocused = false;
  const redrawFirst = await draw();
  expect(content()).toBeUndefined();

  page.isFocused = true;
  await open();
  await act(async () => setOpen(false));
  await settle();
  expect(content()).toBeUndefined();
  // The first owner has been open all along, but only this render lets it see that the page is in
  // focus again.
  await redrawFirst();
  expect(content()).toBe('sheet');
});
