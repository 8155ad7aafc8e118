import { act, fireEvent, render, renderHook, screen } from '@testing-library/react';
import { expect, it, vi } from 'vitest';
import { ThemeProvider } from '../theme';
import { AutoSuggest } from './AutoSuggest';
import { AutoSuggestView } from './AutoSuggestView';
import { useSuggestionsFetcher } from './useSuggestionsFetcher';

const cities = [
  { id: 1, text: 'Москва' },
  { id: 2, text: 'Химки' },
  { id: 3, text: 'Мосфильм' },
];

it('filters its list while typing, and puts the chosen text into the field', () => {
  const onSuggestionSelected = vi.fn();
  const onChangeText = vi.fn();
  render(
    <AutoSuggest
      inputProps={{ onChangeText }}
      suggestions={cities}
      itemTestID="city"
      onSuggestionSelected={onSuggestionSelected}
    />,
    { wrapper: ThemeProvider },
  );
  const field = screen.getByTestId<HTMLInputElement>('autoSuggestInputComponent');
  const shown = () => screen.queryAllByTestId('city').map(({ textContent }) => textContent);
  expect(shown()).toEqual(['Москва', 'Химки', 'Мосфильм']);

  fireEvent.change(field, { target: { value: 'мос' } });
  expect(shown()).toEqual(['Москва', 'Мосфильм']);
  expect(onChangeText).toHaveBeenCalledWith('мос');

  fireEvent.click(screen.getByRole('button', { name: 'Мосфильм' }));
  expect(onSuggestionSelected).toHaveBeenCalledWith(3, expect.objectContaining({ text: 'Мосфильм' }), 1);
  expect(field.value).toBe('Мосфильм');
  expect(shown()).toEqual(['Москва', 'Мосфильм']);

  fireEvent.click(screen.getByRole('button', { name: 'Очистить' }));
  expect(shown()).toEqual(['Москва', 'Химки', 'Мосфильм']);
});

it('goes back to the first suggestion when the text changes', () => {
  render(<AutoSuggest suggestions={cities} onSuggestionSelected={vi.fn()} />, { wrapper: ThemeProvider });
  const list = () => screen.getByTestId('autoSuggestFlatList');
  list().scrollTop = 100;
  fireEvent.scroll(list());
  fireEvent.change(screen.getByTestId('autoSuggestInputComponent'), { target: { value: 'мос' } });
  expect(list().scrollTop).toBe(0);
});

it('shows the loader, then the rows, or that there are none', () => {
  const view = (props: object) => <AutoSuggestView suggestions={[]} {...props} />;
  const { rerender } = render(view({ isLoading: true }), { wrapper: ThemeProvider });
  expect(screen.getByTestId('uiLoaderText').textContent).toBe('Секундочку...');
  expect(screen.queryByTestId('autoSuggestFlatList')).toBeNull();

  rerender(view({}));
  expect(screen.getByText('Ничего не нашлось')).toBeTruthy();
  rerender(view({ AdditionalItemComponent: () => null }));
  expect(screen.queryByText('Ничего не нашлось')).toBeNull();
});

it('shows only the answer to the latest query', async () => {
  const answers: Record<string, (items: { text: string }[]) => void> = {};
  const ask = (query: string) => new Promise<{ text: string }[]>((answer) => (answers[query] = answer));
  const { result } = renderHook(() => useSuggestionsFetcher({ onSuggestionsRequested: ask }));
  const answer = (query: string) => act(async () => answers[query]?.([{ text: query }]));
  const state = () => [result.current.isLoading, result.current.suggestions[0]?.text];

  act(() => result.current.onFetchSuggestions('м'));
  act(() => result.current.onFetchSuggestions('мо'));
  act(() => result.current.onFetchSuggestions('мос'));
  await answer('мо');
  expect(state()).toEqual([true, undefined]);
  await answer('мос');
  await answer('м');
  expect(state()).toEqual([false, 'мос']);
});

it('reports a failed query and keeps the suggestions it had', async () => {
  const onError = vi.fn();
  const failure = new Error('no network');
  const options = {
    onSuggestionsRequested: () => Promise.reject(failure),
    onError,
    defaultSuggestions: cities,
  };
  const { result } = renderHook(() => useSuggestionsFetcher(options));
  await act(async () => result.current.onFetchSuggestions('м'));
  expect(onError).toHaveBeenCalledWith(failure);
  expect(result.current).toMatchObject({ isLoading: false, suggestions: cities });
});
