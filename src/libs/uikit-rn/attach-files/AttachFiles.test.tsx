import { act, fireEvent, render, screen } from '@testing-library/react';
import { Image } from 'react-native';
import { expect, it, vi } from 'vitest';
import { ThemeProvider } from '../theme';
import { AttachFiles } from './AttachFiles';
import type { ImageRendererProps } from './AttachFilesPreview';

const Address = ({ source }: ImageRendererProps) => (
  <i data-testid="address">{(source as { uri: string }).uri}</i>
);

it.each([
  ['replaces the preview when it has loaded', () => Promise.resolve(true), 'original'],
  ['does not replace it when it was not cached', () => Promise.resolve(false), 'preview'],
  ['does not replace it when loading fails', () => Promise.reject(new Error('offline')), 'preview'],
])('the full picture %s', async (_name, prefetch, shown) => {
  vi.spyOn(Image, 'prefetch').mockImplementation(prefetch);
  render(
    <AttachFiles
      type="preview"
      imgPreview={{ uri: 'preview' }}
      imgOriginal="original"
      ImageRenderer={Address}
    />,
    { wrapper: ThemeProvider },
  );
  expect(screen.getByTestId('address').textContent).toBe('preview');
  await act(async () => {});
  expect(screen.getByTestId('address').textContent).toBe(shown);
});

it('opens with a press, and is removed only by its cross', () => {
  const onPress = vi.fn();
  const onClose = vi.fn();
  render(<AttachFiles type="doc" filename="Смета.pdf" hasCloseButton {...{ onPress, onClose }} />, {
    wrapper: ThemeProvider,
  });
  fireEvent.click(screen.getByRole('button', { name: 'Убрать файл' }));
  expect([onPress, onClose].map((each) => each.mock.calls.length)).toEqual([0, 1]);
  fireEvent.click(screen.getByRole('button', { name: 'Смета.pdf' }));
  expect([onPress, onClose].map((each) => each.mock.calls.length)).toEqual([1, 1]);
});
