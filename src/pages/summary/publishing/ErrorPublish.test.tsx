import { fireEvent, render, screen, waitFor } from '@testing-library/react';
import { expect, it, vi } from 'vitest';
import { ThemeProvider } from '@libs/uikit-rn';
import { ErrorPublish } from './ErrorPublish';

it('takes no tap that was meant for the button to publish, which was in the same place', async () => {
  const leave = vi.fn();
  render(<ErrorPublish title="Не вышло" description="Позже" onGoToMainScreen={leave} />, {
    wrapper: ThemeProvider,
  });
  const press = () => fireEvent.click(screen.getByText('Вернуться на главную'));
  press();
  expect(leave).not.toHaveBeenCalled();
  await waitFor(() => {
    press();
    expect(leave).toHaveBeenCalledOnce();
  });
});
