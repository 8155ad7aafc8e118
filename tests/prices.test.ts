// A specialist's services, from the profile to the photos of a single one.
import { expect } from 'vitest';
import { onPhone, tap } from './phone';

const link = encodeURIComponent('rarazavi://specialist?specialistId=1001');

onPhone.extend({ isSignedIn: true, path: `/?link=${link}` })(
  'a service lies in a sheet as high as its photos, which show its price in full size, too',
  async ({ page }) => {
    await tap(page.getByRole('button', { name: /^Ещё \d+ услуг/ }));
    await page.getByText('Все услуги и цены').waitFor();
    await tap(page.getByRole('link', { name: /^Замена смесителя/ }).last());
    const lastPhoto = page.getByRole('button', { name: 'Фото 3 из 3' }).last();
    const endOfSheet = async () => {
      const box = await lastPhoto.boundingBox();
      return box && Math.round(844 - box.y - box.height);
    };
    await expect.poll(endOfSheet).toBe(16);

    await tap(lastPhoto);
    await page.getByText('3 из 3').waitFor();
    await page.getByText('1 800').last().waitFor();
    await tap(page.getByRole('button', { name: 'Назад' }));
    await expect.poll(endOfSheet).toBe(16);
  },
);
