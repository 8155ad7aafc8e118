import { fireEvent, screen, waitFor } from '@testing-library/react';
import { expect, it, vi } from 'vitest';
import { documents, photos } from '@platform/files';
import { openSlide } from '../../../../../tests/openSlide';
import { untilNextTap } from '../../../../../tests/taps';

const removers = () => screen.queryAllByLabelText('Убрать файл');

async function addFrom(source: 'Галерея' | 'Файлы') {
  fireEvent.click(screen.getByRole('button', { name: /или файл/ }));
  fireEvent.click(await screen.findByText(source));
}
const twoPhotos = ['blob:sink', 'blob:pipe'].map((path) => ({
  path,
  mime: 'image/jpeg',
  size: 7,
  width: 4,
  height: 3,
}));
const lease = { uri: 'blob:lease', name: 'Договор.pdf', size: 7, type: 'application/pdf' };

it('keeps the addresses of photos, and removes one with its record or not at all', async () => {
  const [sink, pipe] = twoPhotos.map(({ path }) => path);
  const picked = vi.spyOn(photos, 'pick');
  for (const photo of twoPhotos) picked.mockResolvedValueOnce([photo]);
  const { stand, world, answersTo } = await openSlide('tap', 3);
  const urls = () => [answersTo(1), world.sessionFiles].map((files) => files?.map(({ url }) => url));

  await addFrom('Галерея');
  await waitFor(() => expect(removers()).toHaveLength(1));
  await untilNextTap();
  fireEvent.click(screen.getByText('Галерея')); // without a layout its sheet never closes
  await waitFor(() => expect(removers()).toHaveLength(2));
  await waitFor(() =>
    expect(urls()).toEqual([
      [sink, pipe],
      [sink, pipe],
    ]),
  );

  stand.fault({ operation: 'WizardSessionFilesList', kind: 'status', status: 500 });
  fireEvent.click(removers()[0]!);
  await waitFor(() => expect(removers()).toHaveLength(1));
  await screen.findByText(/Что-то пошло не так/);
  expect(removers()).toHaveLength(2);

  // It is now the second one.
  fireEvent.click(removers()[1]!);
  await waitFor(() => expect(urls()).toEqual([[pipe], [pipe]]));
  expect(removers()).toHaveLength(1);
});

it('opens the gallery at the photo that was tapped, and shows a document there by its name', async () => {
  vi.spyOn(documents, 'pick').mockResolvedValue([lease]);
  vi.spyOn(photos, 'pick').mockResolvedValue(twoPhotos);
  const { answersTo } = await openSlide('tap', 3);
  await addFrom('Файлы');
  await waitFor(() => expect(removers()).toHaveLength(1));
  await addFrom('Галерея');
  await waitFor(() => expect(removers()).toHaveLength(3));
  fireEvent.click(screen.getAllByLabelText('Фото')[1]!);
  await screen.findByText('3 из 3');
  expect(screen.getAllByText(lease.name)).toHaveLength(2); // its tile is the other one
  fireEvent.click(removers().at(-1)!);
  await waitFor(() => expect(answersTo(1)).toMatchObject([{ url: lease.uri }, { url: twoPhotos[0]!.path }]));
});

it('removes a document where photos are removed in the gallery only', async () => {
  vi.spyOn(documents, 'pick').mockResolvedValue([lease]);
  const { answersTo } = await openSlide('lawyer', 3, 'VOVERO');
  await addFrom('Файлы');
  await waitFor(() => expect(answersTo(1)).toHaveLength(1));
  fireEvent.click(removers()[0]!);
  await waitFor(() => expect(answersTo(1)?.length).toBeFalsy());
});
