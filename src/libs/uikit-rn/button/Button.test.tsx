import { fireEvent, render, screen } from '@testing-library/react';
import { expect, it, vi } from 'vitest';
import { ThemeProvider } from '../theme';
import { Button, type ButtonProps } from './Button';

function renderButton(props: ButtonProps) {
  const onPress = vi.fn();
  render(<Button onPress={onPress} {...props} />, { wrapper: ThemeProvider });
  return { onPress, button: screen.getByRole('button') };
}

it.each([
  ['one press of a double tap', {}, 1],
  ['every press without a throttle', { noThrottle: true }, 2],
  ['a press while it loads', { loading: true }, 1],
  ['nothing while it is disabled', { disabled: true }, 0],
])('takes %s', (_name, props, presses) => {
  const { button, onPress } = renderButton({ children: 'Дальше', ...props });
  fireEvent.click(button);
  fireEvent.click(button);
  expect(onPress).toHaveBeenCalledTimes(presses);
});
