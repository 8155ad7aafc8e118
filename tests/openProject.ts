import type { Page } from 'playwright-core';
import { expect } from 'vitest';
import { tap } from './phone';

/** Opens a branch's page from the main screen, whose catalogue starts below the visible area. */
export async function openProject(page: Page, name: string): Promise<void> {
  const project = page.getByText(name, { exact: true });
  await page.getByTestId('search_input_on_main_screen').first().waitFor();
  await page.mouse.move(195, 500);
  await expect
    .poll(async () => {
      await page.mouse.wheel(0, 400);
      return project.isVisible();
    })
    .toBe(true);
  await tap(project);
}
