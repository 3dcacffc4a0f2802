/*
 * Opens the app for a signed-in family with one child selected, and gives tests the presses and
 * waits they share. `openFor` passes on what `openApp` returns and adds two readers of the
 * backend's state, so a test can compare the page with what has been stored.
 */
import type { Locator, Page } from 'playwright-core';

import type { Child } from '../backend/records/children';
import type { State } from '../backend/records/state';
import { button, openApp } from './app';

type Options = {
  isNew?: boolean;
  thumb?: string;
  /** What else has happened before the app is opened. */
  prepare?: (state: State, child: Child) => void;
};

/** A family whose parent has seen the films, unless `isNew`; the child is selected. */
export async function openFor(name: string, { isNew = false, thumb = 'calm', prepare }: Options = {}) {
  const childIn = ({ children }: State) => children.find(({ firstName }) => firstName === name)!;
  const app = await openApp({
    family: 'screened',
    signedIn: true,
    stored: { phone: JSON.stringify({ thumb }) },
    prepare: state => {
      const films = { hasSeenMchatVideo: true, hasSeenMchatrfVideo: true, hasSeenSwycVideo: true };
      // The films are marked before `prepare` runs, so a test's own changes to the user win.
      if (!isNew) Object.assign(state.users[0], films);
      prepare?.(state, childIn(state));
    },
  });
  // Ella needs no selecting. For any child, the wait below holds the test back until a button
  // bears the name.
  if (name !== 'Ella') await app.selectChild(name);
  await app.page.getByRole('button', { name: `${name}, ` }).waitFor();
  const { backend } = app.backend;
  const child = childIn(backend.state);
  return {
    ...app,
    // Filters anew at each call, so assessments created after opening are found too.
    screenings: (kind: number) =>
      backend.state.assessments.filter(one => one.childId === child.id && one.kind === kind),
    interview: () => backend.state.interviews.find(({ childId }) => childId === child.id)!,
  };
}

export const openTab = (page: Page) => page.getByRole('tab', { name: 'Screenings' }).click();
/**
 * Where several screenings can be started, this is the last button; a test that wants another
 * picks it itself.
 */
export const start = (page: Page) => button(page, 'Start Screening').last();
export const answer = (page: Page, name: string) => page.getByRole('radio', { name, exact: true }).last();
export const completed = (page: Page, percent: number) =>
  page.getByText(`${percent}% Completed`, { exact: true }).waitFor();
export const acknowledge = (page: Page) => page.getByRole('alertdialog', { name: 'Error' }).getByRole('button').click();

/** Two presses before the page could say that the first one counts */
export const pressTwice = (control: Locator) =>
  control.evaluate(element => {
    (element as HTMLElement).click();
    (element as HTMLElement).click();
  });
