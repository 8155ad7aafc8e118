import { fireEvent, render, screen, waitFor } from '@testing-library/react';
import { makeMutable } from 'react-native-reanimated';
import { expect, it, vi } from 'vitest';
import { ThemeProvider } from '@libs/uikit-rn';
import { ErrorPublish } from './ErrorPublish';
import type { OrderCreateStatus } from './publishStatus';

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

it('only appears once the curtain shows the failure, even if it is drawn again before', async () => {
  const orderStatus = makeMutable<OrderCreateStatus>('loading');
  const draw = () => (
    <ErrorPublish
      title="Не вышло"
      description="Позже"
      orderStatus={orderStatus}
      onGoToMainScreen={() => {}}
    />
  );
  const { rerender } = render(draw(), { wrapper: ThemeProvider });
  rerender(draw());
  const opacity = () => getComputedStyle(screen.getByRole('alert')).opacity;
  expect(opacity()).toBe('0');
  orderStatus.set('error');
  await waitFor(() => expect(opacity()).toBe('1'));
});
