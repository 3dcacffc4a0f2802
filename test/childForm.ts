/*
 * Fills in the form for a new child on behalf of the tests, with fillInGeneral built from the
 * smaller steps for choices and dates.
 */
import type { Page } from 'playwright-core';

import { button } from './app';

const press = (page: Page, name: string) => button(page, name).click();

export async function choose(page: Page, field: string, choice: string) {
  // A name given as a string matches in part, so the field is found whatever value follows the
  // colon.
  await page.getByRole('button', { name: `${field}: ` }).click();
  await press(page, choice);
}

export async function pickDay(page: Page, day: string) {
  await page.getByRole('button', { name: 'Date of Birth: ' }).click();
  await chooseDay(page, day);
  await press(page, 'Confirm');
}

/**
 * Leaves the picker open and unconfirmed, so that a test can try a date that doesn't exist. The
 * day is written year first: "2024-02-29" selects "02", "29" and "2024", leading zeros kept.
 */
export async function chooseDay(page: Page, day: string) {
  const [year, month, dayOfMonth] = day.split('-');
  await page.getByRole('combobox', { name: 'Month' }).selectOption(month);
  await page.getByRole('combobox', { name: 'Day' }).selectOption(dayOfMonth);
  await page.getByRole('combobox', { name: 'Year' }).selectOption(year);
}

/** Answers all that a new child can't be saved without. */
export async function fillInGeneral(page: Page, name: string, relation: string) {
  await page.getByRole('textbox', { name: "My child's name is..." }).fill(name);
  await page.getByRole('radio', { name: 'Female' }).click();
  await pickDay(page, '2026-02-28');
  await choose(page, 'Race/Ethnicity', 'Prefer not to answer');
  await choose(page, 'Your Relation to the child', relation);
}
