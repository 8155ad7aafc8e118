// Helpers for tests that move and close the kit's sheets.
import type { Page } from 'playwright-core';
import { expect } from 'vitest';
import { onPhone } from './phone';

export const withSheets = onPhone.extend({ web: 'dist/kit', path: '/?show=Sheets' });
export const withMovements = withSheets.extend({ reducedMotion: 'no-preference' });

export const open = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).click();
export const openSheets = (page: Page) => () => page.getByRole('dialog').count();

/** The vertical position of a text, once it has stopped moving. */
export async function restOf(page: Page, text: string): Promise<number> {
  let last = Infinity;
  const isAtRest = async () => {
    const { y } = (await page.getByText(text, { exact: true }).boundingBox()) ?? { y: Infinity };
    const isSame = y === last && y < 844;
    last = y;
    return isSame;
  };
  await expect.poll(isAtRest).toBe(true);
  return last;
}
