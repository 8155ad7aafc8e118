import { fireEvent, render, screen } from '@testing-library/react';
import { Image, Linking } from 'react-native';
import { expect, it, vi } from 'vitest';
import { ThemeProvider } from '../theme';
import { TOKENS } from '../tokens';
import { FullWidthImage } from './FullWidthImage';
import { MarkdownTypography } from './MarkdownTypography';

const show = (markdown: string) =>
  render(<MarkdownTypography>{markdown}</MarkdownTypography>, { wrapper: ThemeProvider }).container;

it.each([
  ['Платите **сразу** и  `целиком` сюда', 'Платите сразу и целиком сюда'],
  ['**Без** [комиссии](https://stand.test) и *[скидки](https://stand.test)*!', 'Без комиссии и скидки!'],
  ['Ссылка [только **первой** частью](https://stand.test).', 'Ссылка только.'],
  ['Одна\nдругая', 'Одна\nдругая'],
  ['1. Раз\n2. Два', '1.Раз2.Два'],
  ['<b>Не</b> разметка', '<b>Не</b> разметка'],
])('draws %j with spaces between the words', (markdown, text) => {
  expect(show(markdown).textContent).toBe(text);
});

it.each([
  ['## Цены', 'l', 'Цены\n'],
  ['&nbsp;## Цены', 'l', 'Цены\n'],
  ['\\#  Цены', 'xl', ' Цены\n'],
  ['\\##### Цены', 'xs', 'Цены\n'],
  ['###### Цены', null, '###### Цены'],
  ['#Цены', null, '#Цены'],
  ['constructor', null, 'constructor'],
] as const)('finds the heading in %j', (markdown, size, text) => {
  expect(show(markdown).textContent).toBe(text);
  const heading = screen.queryByRole('heading');
  expect(heading && getComputedStyle(heading).fontSize).toBe(
    size && `${TOKENS.deprecatedFonts.heading[size].fontSize}px`,
  );
});

it.each([
  ['https://stand.test/help', true],
  ['mailto:help@stand.test', true],
  ['tel:88000000000', true],
  ['rarazavi://orders', true],
  ['intent://scan', false],
  ['other-app://pay', false],
])('opens %s: %s', (address, isOpened) => {
  const openURL = vi.spyOn(Linking, 'openURL').mockResolvedValue(undefined);
  show(`Откройте [страницу](${address})`);
  fireEvent.click(screen.getByRole('link'));
  expect(openURL.mock.calls).toEqual(isOpened ? [[address]] : []);
});

it('gives pressed links to `onLinkPress` instead of opening them', () => {
  const openURL = vi.spyOn(Linking, 'openURL');
  const onLinkPress = vi.fn();
  const markdown = 'Откройте [страницу](https://stand.test)';
  render(<MarkdownTypography onLinkPress={onLinkPress}>{markdown}</MarkdownTypography>, {
    wrapper: ThemeProvider,
  });
  fireEvent.click(screen.getByRole('link'));
  expect(onLinkPress.mock.calls).toEqual([['https://stand.test']]);
  expect(openURL).not.toHaveBeenCalled();
});

it.each([
  ['in its proportions', true, '1.5 / 1'],
  ['as a square when they are unknown', false, '1 / 1'],
])('draws a picture %s', (_name, isFound, aspectRatio) => {
  vi.spyOn(Image, 'getSize').mockImplementation((_address, success, failure) =>
    isFound ? success?.(300, 200) : failure?.(new Error('gone')),
  );
  render(<FullWidthImage src="//stand.test/a.png" alt="Вход" />, { wrapper: ThemeProvider });
  expect(screen.getByLabelText('Вход').style.aspectRatio).toBe(aspectRatio);
});
