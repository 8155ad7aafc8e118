// Our own controls respond to the keyboard like the browser's elements.
import { expect } from 'vitest';
import { onPhone } from './phone';

const withControls = onPhone.extend({ web: 'dist/kit', path: '/?show=Choice.Checkboxes' });

withControls('the space key ticks a row, and Enter follows a link', async ({ page, stand }) => {
  const row = page.getByRole('checkbox', { name: 'Электрика' });
  await row.press('Space');
  await expect.poll(() => row.isChecked()).toBe(true);

  await page.goto(`${stand.url}/?show=MarkdownTypography.OwnLinks`);
  await page.getByRole('link').press('Enter');
  await page.getByText('https://example.com').waitFor();
});

onPhone.extend({ isSignedIn: true })(
  'whoever closes a screen continues where it was opened',
  async ({ page }) => {
    const button = page.getByTestId('search_input_on_main_screen');
    await button.press('Enter');
    await page.locator('[data-testid=tolm_input]:focus').waitFor();
    await page.goBack();
    await expect.poll(() => button.evaluate((element) => element === document.activeElement)).toBe(true);
  },
);
