import { fireEvent, render, screen } from '@testing-library/react';
import { expect, it } from 'vitest';
import { ThemeProvider } from '../theme';
import { TOKENS } from '../tokens';
import { Badge } from './Badge';
import { Chip, type ChipProps } from './Chip';

const { colors } = TOKENS;

it('calls `onChange` with the current state, then `onPress`, and neither when disabled', () => {
  const calls: unknown[] = [];
  const chip = (props: ChipProps) => (
    <Chip isSelected onChange={(value) => calls.push(value)} onPress={() => calls.push('press')} {...props} />
  );
  const { rerender } = render(chip({}), { wrapper: ThemeProvider });
  fireEvent.click(screen.getByTestId('uiChipPressable'));
  rerender(chip({ disabledMode: 'Default' }));
  fireEvent.click(screen.getByTestId('uiChipPressable'));
  expect(calls).toEqual([true, 'press']);
});

it.each<[string, ChipProps, string, string]>([
  ['by its mode', { chipMode: 'grayModeLighterOnSelect', isSelected: true }, colors.g280, colors.g500],
  ['as invalid before all else', { chipMode: 'WhiteMode', invalid: true }, colors.error100, colors.g500],
  ['as the caller says', { backgroundColor: 'warning100', color: 'g450' }, colors.warning100, colors.g450],
])('is coloured %s, and so is its icon', (_name, props, background, text) => {
  const Icon = ({ color }: { color?: string }) => <i data-testid="icon">{color}</i>;
  render(<Chip {...props} leading={<Icon />} />, { wrapper: ThemeProvider });
  expect(screen.getByTestId('uiChipPressable').style.backgroundColor).toContain(background.slice(0, -1));
  expect(screen.getByTestId('icon').textContent).toBe(text);
});

it('a badge is no button, and its icon may keep a colour of its own', () => {
  const Icon = ({ color }: { color?: string }) => <i data-testid="icon">{color}</i>;
  render(<Badge isSmallBadge leading={<Icon color="orange" />} />, { wrapper: ThemeProvider });
  expect(screen.queryByRole('button')).toBeNull();
  expect(screen.getByTestId('icon').textContent).toBe('orange');
});
