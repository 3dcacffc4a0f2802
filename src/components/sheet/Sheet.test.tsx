// @vitest-environment jsdom
import { act, createContext, useEffect, useState } from 'react';
import { createRoot } from 'react-dom/client';
import { beforeEach, expect, test, vi } from 'vitest';

import { Sheet } from '@/components/sheet/Sheet';

vi.mock('@/store/hooks', () => ({ useStoreState: () => false }));
vi.mock('react-native-safe-area-context', () => ({ SafeAreaInsetsContext: createContext(null) }));
Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: true });

const onClose = vi.fn();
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
    <Sheet open={open} onClose={closed} disableClose={disableClose} draggable>
      {close => <button onClick={close}>sheet</button>}
    </Sheet>
  );
}

const settle = () => act(() => new Promise(resolve => setTimeout(resolve, 80)));
const content = () => document.querySelector('button')?.textContent;

async function open(props: Props = {}) {
  await act(async () => createRoot(document.createElement('div')).render(<Owner {...props} />));
  await act(async () => setOpen(true));
  await settle();
  expect(content()).toBe('sheet');
}

const pressEscape = () =>
  void document.body.dispatchEvent(new KeyboardEvent('keydown', { key: 'Escape', bubbles: true }));
const pressButton = () => document.querySelector('button')!.click();

beforeEach(() => {
  document.body.innerHTML = '';
  onClose.mockClear();
});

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
  expect(content()).toBeUndefined();
  expect(onClose).toHaveBeenCalledTimes(1);
});
