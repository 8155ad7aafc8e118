// A review, from the link in a message to the server.
import { expect } from 'vitest';
import { reviewLinkOf } from '../stand/order/orders';
import { onPhone, tap } from './phone';
import { aPicture, pickFiles } from './pickFiles';

onPhone.extend({ isSignedIn: true })(
  'a review is written by its link, and changed by the same one, with every photo',
  async ({ page, stand }) => {
    const { orders, reviews } = stand.world;
    const order = orders.find(({ id }) => id === '798')!;
    const review = () => reviews.find(({ orderId }) => orderId === order.id);
    const openLink = () => {
      const link = `rarazavi://leaveReviewForOrder?url=${encodeURIComponent(reviewLinkOf(order)!)}`;
      return page.goto(`${stand.url}/?link=${encodeURIComponent(link)}`);
    };
    const press = (name: string) => tap(page.getByRole('button', { name, exact: true }));
    const addPhoto = async (name: string) => {
      await press('Добавить фото');
      await pickFiles(page, () => tap(page.getByText('Галерея')), await aPicture(stand, name));
      await page.getByText('Галерея').waitFor({ state: 'detached' });
    };
    const words = page.getByPlaceholder(/^Что специалисту стоит учесть/);
    const photos = page.getByRole('button', { name: 'Фото', exact: true });

    await openLink();
    await page.getByText('Оцените работу специалиста').waitFor(); // otherwise, this would find the stars of a card below
    await tap(page.getByLabel('4 из 5').last());
    await words.fill('Опоздал на час');
    await addPhoto('sink.png');
    await addPhoto('pipe.png');
    await expect.poll(() => photos.count()).toBe(2);
    await press('Готово');
    await expect.poll(review).toMatchObject({ mark: '4', text: 'Опоздал на час' });
    await page.waitForURL(/mainScreen$/);

    await openLink();
    await expect.poll(() => words.inputValue()).toBe('Опоздал на час');
    await tap(photos.first());
    await page.getByText('1 из 2').waitFor();
    await page.goBack();
    await press('Готово');
    await expect.poll(() => review()?.sentAt?.length).toBe(2);
    expect(review()).toMatchObject({ mark: '4', text: 'Опоздал на час' });
    expect(review()?.files).toHaveLength(2);
  },
);
