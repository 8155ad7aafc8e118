import { fireEvent, screen, waitFor } from '@testing-library/react';
import { expect, it, vi } from 'vitest';
import { photos } from '@platform/files';
import { openSlide } from '../../../../../tests/openSlide';

const removers = () => screen.queryAllByLabelText('Убрать файл');

it('keeps the addresses of photos, and removes one with its record or not at all', async () => {
  const [sink, pipe] = ['blob:sink', 'blob:pipe'];
  vi.spyOn(photos, 'pick').mockResolvedValue(
    [sink, pipe].map((path) => ({ path, mime: 'image/jpeg', size: 7, width: 4, height: 3 })),
  );
  const { stand, world, answersTo } = await openSlide('tap', 3);
  const urls = () => [answersTo(1), world.sessionFiles].map((files) => files?.map(({ url }) => url));

  fireEvent.click(screen.getByRole('button', { name: /Фото/ }));
  fireEvent.click(await screen.findByText('Галерея'));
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

  // It is the second one now.
  fireEvent.click(removers()[1]!);
  await waitFor(() => expect(urls()).toEqual([[pipe], [pipe]]));
  expect(removers()).toHaveLength(1);
});
