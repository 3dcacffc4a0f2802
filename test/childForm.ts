import type { Page } from 'playwright-core';

import { button } from './app';

const press = (page: Page, name: string) => button(page, name).click();

export async function choose(page: Page, field: string, choice: string) {
  await page.getByRole('button', { name: `${field}: ` }).click();
  await press(page, choice);
}

export async function pickDay(page: Page, day: string) {
  await page.getByRole('button', { name: 'Date of Birth: ' }).click();
  await page.locator('input[type=date]').fill(day);
  await press(page, 'Confirm');
}

/** Answers all that a new child can't be saved without. */
export async function fillInGeneral(page: Page, name: string, relation: string) {
  await page.getByRole('textbox', { name: "My child's name is..." }).fill(name);
  await page.getByRole('radio', { name: 'Female' }).click();
  await pickDay(page, '2026-02-28');
  await choose(page, 'Race/Ethnicity', 'Prefer not to answer');
  await choose(page, 'Your Relation to the child', relation);
}
