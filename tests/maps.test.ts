// Moving a map by touch, with tiles drawn by the stand.
import { expect } from 'vitest';
import { drag, swipe } from './finger';
import { onPhone, tap } from './phone';

const withMap = onPhone.extend({ web: 'dist/kit', path: '/?show=YandexMap.ChoosePlace' });

withMap('a place is chosen by moving the map under the pin', async ({ page }) => {
  const said = () => page.getByRole('status').textContent();
  await page.locator('img.leaflet-tile-loaded').first().waitFor();
  expect(await said()).toBe('Сдвиньте карту');

  const lift = await drag(page, { from: 300, to: 400 });
  await expect.poll(said).toBe('Куда приехать?');
  await lift();
  await expect.poll(said).toBe('Сюда: 55.7536, 37.6184');

  // The screen itself moved the map here, so this doesn't count as a choice.
  await page.getByText('На работу').click();
  expect(await said()).toBe('Сюда: 55.7536, 37.6184');
  await swipe(page, { from: 400, to: 300 });
  await expect.poll(said).toBe('Сюда: 55.7591, 37.6186');

  await page.getByTestId('YandexMap').tap({ position: { x: 179, y: 159 } });
  await expect.poll(said).toBe('Нажато: 55.7603, 37.6186');
});

const withPlaces = onPhone.extend({
  isSignedIn: true,
  path: `/?link=${encodeURIComponent('rarazavi://specialist?specialistId=1461')}`,
});

withPlaces(
  'a finger moves the map of a specialist, and not its sheet, which the handle closes',
  async ({ page }) => {
    await tap(page.getByRole('button', { name: 'Открыть карту' }));
    const map = page.getByTestId('YandexMap');
    const mark = map.locator('.leaflet-marker-icon svg').first();
    await mark.waitFor();
    const topOf = async (element: typeof map) => Math.round((await element.boundingBox())?.y ?? NaN);
    const before = { map: await topOf(map), mark: await topOf(mark) };
    await swipe(page, { from: 200, to: 350 });
    await expect.poll(() => topOf(mark)).toBeGreaterThan(before.mark + 100);
    expect(await topOf(map)).toBe(before.map);

    await swipe(page, { from: 16, to: 600 });
    await map.waitFor({ state: 'detached' });
    await page.getByText('Принимает у себя').waitFor();
  },
);
