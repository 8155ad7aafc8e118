import { fireEvent, screen } from '@testing-library/react';
import { expect, it, vi } from 'vitest';
import { SCREENS } from '@libs/navigation';
import { openScreen } from '../../../tests/openScreen';
import { ErrorPage } from '.';

it('tries again when asked to, and when the network is back', () => {
  const errorHandler = vi.fn();
  openScreen(ErrorPage, { name: SCREENS.ROOT.ERROR_SCREEN, params: { errorHandler } });
  fireEvent.click(screen.getByRole('button'));
  expect(errorHandler).toHaveBeenCalledTimes(1);
  window.dispatchEvent(new Event('online'));
  expect(errorHandler).toHaveBeenCalledTimes(2);
});
