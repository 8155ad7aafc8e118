import { fireEvent, render, screen } from '@testing-library/react';
import { expect, it, vi } from 'vitest';
import { Input } from '../input/Input';
import { ThemeProvider } from '../theme';
import { KeyboardAwareScrollView, KeyboardBar, keyboardBarHeight } from '.';

it('ends the typing, or moves to the next field if there is one', () => {
  const onSubmitingEnd = vi.fn();
  const onPressNavigation = vi.fn();
  render(
    <KeyboardBar
      withNavigationButtons
      navigationButtonDownActive
      onPressNavigation={onPressNavigation}
      onSubmitingEnd={onSubmitingEnd}
      readyButtonTestID="ready"
    />,
    { wrapper: ThemeProvider },
  );
  expect(keyboardBarHeight).toBe(56);
  for (const button of screen.getAllByRole('button')) fireEvent.click(button);
  expect(onPressNavigation.mock.calls).toEqual([['down']]);
  fireEvent.click(screen.getByTestId('ready'));
  expect(onSubmitingEnd).toHaveBeenCalledOnce();
});

it('scrolls like any page in a browser, and reports it', () => {
  const handleScroll = vi.fn();
  render(
    <KeyboardAwareScrollView testID="form" footerOffset={93} handleScroll={handleScroll}>
      <Input placeholder="Имя" />
    </KeyboardAwareScrollView>,
    { wrapper: ThemeProvider },
  );
  fireEvent.scroll(screen.getByTestId('form'));
  expect(handleScroll).toHaveBeenCalled();
});
