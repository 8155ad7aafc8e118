import { act, fireEvent, render, screen, waitFor } from '@testing-library/react';
import { Text } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { expect, it, vi } from 'vitest';
import { ThemeProvider } from '../theme';
import { ImageGallery } from './ImageGallery';

const wrapper = ({ children }: React.PropsWithChildren) => (
  <GestureHandlerRootView>
    <SafeAreaProvider
      initialMetrics={{
        frame: { x: 0, y: 0, width: 390, height: 844 },
        insets: { top: 0, bottom: 0, left: 0, right: 0 },
      }}
    >
      <ThemeProvider>{children}</ThemeProvider>
    </SafeAreaProvider>
  </GestureHandlerRootView>
);

it('starts with the requested picture, and keeps header and footer up to date', async () => {
  const onSelectPhoto = vi.fn();
  const gallery = (count: number) => (
    <ImageGallery
      imageUrls={Array.from({ length: count }, (_, index) => ({ url: `photo ${index}` }))}
      initialIndex={2}
      onSelectPhoto={onSelectPhoto}
      renderHeader={(index) => <ImageGallery.Header index={index} length={count} onBackPress={() => {}} />}
      renderFooter={(index) => <Text>{`footer ${index}`}</Text>}
    />
  );
  const { rerender } = render(gallery(4), { wrapper });
  screen.getByText('3 из 4');
  expect(onSelectPhoto).not.toHaveBeenCalled();

  fireEvent.keyDown(window, { key: 'ArrowRight' });
  await screen.findByText('4 из 4');
  screen.getByText('footer 3');
  expect(onSelectPhoto.mock.calls).toEqual([[3]]);

  rerender(gallery(3)); // the current picture was removed
  screen.getByText('3 из 3');
  screen.getByText('footer 2');
  await waitFor(() => expect(onSelectPhoto).toHaveBeenLastCalledWith(2));
});

it('a footer without texts, and one with an empty list of tags, still appear', async () => {
  vi.useFakeTimers();
  render(<ImageGallery.Footer author={{ name: 'Анна' }} />, { wrapper });
  render(<ImageGallery.Footer author={{ name: 'Олег' }} tags={[]} />, { wrapper });
  act(() => void vi.advanceTimersByTime(30));
  vi.useRealTimers();
  for (const name of ['Анна', 'Олег'])
    expect(screen.getByText(name).closest('[style*="opacity"]')).toHaveProperty('style.opacity', '1');
});
