import { renderHook } from '@testing-library/react';
import type { PropsWithChildren } from 'react';
import { expect, it, vi } from 'vitest';
import { logger } from '@core/logger';
import { monitoring } from '@platform/monitoring';
import { withStand } from '../../../../tests/withStand';
import type { AuthParams } from '../authParams';
import { AuthAppProvider, useAuthAppContext } from '../flow/AuthAppProvider';
import type { AuthWidgetEventPayload } from '../state/widgetEvents';
import { useAuthWidgetSettings } from './useAuthWidgetSettings';

const someParams = (changed: Partial<AuthParams> = {}) =>
  ({ logger, baseUrl: 'a', ...changed }) as AuthParams;

function open() {
  const { wrapper: Wrapper } = withStand();
  const wrapper = ({ children }: PropsWithChildren) => (
    <Wrapper>
      <AuthAppProvider authParams={someParams()}>{children}</AuthAppProvider>
    </Wrapper>
  );
  return renderHook(
    (params: AuthParams) => ({
      props: useAuthWidgetSettings(params),
      type: useAuthAppContext(({ authStrategyType }) => authStrategyType),
    }),
    { initialProps: someParams(), wrapper },
  );
}

it('keeps a running sign-in whatever else changes around it', () => {
  const { result, rerender } = open();
  const { props } = result.current;
  rerender(someParams({ baseUrl: 'b', defaultOrderCityId: 'spb-vlto' }));
  expect(result.current.props).toBe(props);
  rerender(someParams({ logger: { ...logger } }));
  expect(result.current.props).not.toBe(props);
});

it('tells analytics of the sign-in, but not whose it is', () => {
  const event = vi.spyOn(monitoring, 'event');
  const { subscribers } = open().result.current.props;
  const base = { from_section: 'auth_page', auth_type: 'phone' } as const;
  const tell = <Name extends 'strategyChosen' | 'stepShown' | 'errorReceived'>(
    name: Name,
    payload: AuthWidgetEventPayload<Name>,
  ) => [subscribers[name]].flat()[0]!(payload as never);
  tell('strategyChosen', { ...base, phone: '79012345678' });
  tell('strategyChosen', { auth_type: 'vk', phone: '' });
  tell('stepShown', { ...base, auth_widget_step_id: 'register' });
  tell('errorReceived', { ...base, message: 'Неверный код', extra: { code: '' } });
  expect(event.mock.calls).toEqual([
    ['page_auth_code_requested', base],
    ['page_auth_error', expect.objectContaining({ error_message: 'Неверный код', error_type: '' })],
  ]);
});
