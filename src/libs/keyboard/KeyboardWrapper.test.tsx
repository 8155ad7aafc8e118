import { act, render } from '@testing-library/react';
import { Dimensions } from 'react-native';
import { expect, it, vi } from 'vitest';
import { KeyboardAvoidingView, KeyboardEvents } from '@platform/keyboard';
import { KeyboardWrapper } from './KeyboardWrapper';

it.each([
  ['rests', 70],
  ['still counts as below the window', 638],
])('knows the place of a card that %s', (_what, y) => {
  vi.spyOn(Dimensions, 'get').mockReturnValue({ width: 320, height: 568, scale: 2, fontScale: 1 });
  const listen = vi.spyOn(KeyboardEvents, 'addListener').mockReturnValue({ remove() {} } as never);
  const view = KeyboardAvoidingView as unknown as { render: (props: object) => null };
  const draw = vi.spyOn(view, 'render').mockReturnValue(null);
  const { container } = render(<KeyboardWrapper keyboardVerticalOffset={16} />);
  Object.assign(container.firstElementChild!, {
    measureInWindow: (tell: (...place: number[]) => void) => tell(0, y, 320, 498),
  });
  act(() => listen.mock.calls[0]![1](undefined as never));
  expect(draw.mock.lastCall?.[0]).toMatchObject({ keyboardVerticalOffset: 70 + 16 });
});
