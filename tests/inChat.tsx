import { renderHook } from '@testing-library/react';
import type { PropsWithChildren } from 'react';
import type { ChatProps } from '@features/chat-widget/core/api/queryKeys';
import { Providers, type ProvidersProps } from '@features/chat-widget/Providers';
import { PhoneFrame } from './PhoneFrame';
import { type StandOptions, withStand } from './withStand';

export const anna = { _id: 'CLIENT-1', extUserId: '1', extUserType: 'CLIENT' };
export const chatProps: ChatProps = { relType: 'ORDER', relValue: '812', chatId: '8121001' };

/** Runs a hook inside Анна's chat with a plumber. */
export function inChat<Result>(
  use: () => Result,
  props: Partial<ProvidersProps> = {},
  options?: StandOptions,
) {
  const { wrapper: WithStand, ...server } = withStand(options);
  const wrapper = ({ children }: PropsWithChildren) => (
    <PhoneFrame>
      <WithStand>
        <Providers {...props}>{children}</Providers>
      </WithStand>
    </PhoneFrame>
  );
  const asked = (name: string) =>
    server.stand.received.requests.filter(({ operation }) => operation === name);
  return { ...renderHook(use, { wrapper }), asked, ...server };
}
