import { fireEvent, render, screen, waitFor } from '@testing-library/react';
import { expect, it, vi } from 'vitest';
import { PhoneFrame } from '../../../../tests/PhoneFrame';
import { ChatSafeAreaContextProvider } from '../ChatSafeArea';
import { aMessage } from '../list/chatSamples';
import { SampleProviders } from '../list/SampleChat';
import { Message } from '../message/Message';
import { ContextMenuPortalProvider } from './ContextMenuPortal';
import { calculateMenuHeight, calculateTransformValue } from './geometry';
import { HoldArea } from './HoldArea';

const fine = { isDestructive: false };
const destructive = { isDestructive: true };

it.each([
  [[fine], 48],
  [[fine, fine], 97],
  [[fine, destructive], 100],
])('measures a menu of %j', (rows, height) => {
  expect(calculateMenuHeight(rows)).toBe(height);
});

// The menu and the space around both need 116 points in addition to the message's height.
it.each([
  ['stays where there is room', 300, 100, 0],
  ['moves up by what its menu lacks', 650, 100, -56],
  ['moves down if its beginning is hidden', 20, 100, 27],
  ['stays if most of it is hidden', 20, 60, 0],
  ['shows its end if it is higher than the screen', -200, 1000, -106],
])('a held message %s', (_what, messageY, messageHeight, way) => {
  const window = { safeAreaTop: 47, safeAreaBottom: 34, windowHeight: 844 };
  expect(calculateTransformValue({ ...window, messageY, messageHeight, menuHeight: 48 })).toBe(way);
});

it('opens the menu of a message that is held long enough', async () => {
  const onMessageContextMenuAction = vi.fn();
  const message = aMessage({ text: 'Приеду к шести' });
  render(
    <PhoneFrame>
      <ContextMenuPortalProvider>
        <ChatSafeAreaContextProvider>
          <SampleProviders context={{ onMessageContextMenuAction }}>
            <HoldArea>
              <Message message={message} withTime withStatus={false} onFailedPress={vi.fn()} />
            </HoldArea>
          </SampleProviders>
        </ChatSafeAreaContextProvider>
      </ContextMenuPortalProvider>
    </PhoneFrame>,
  );
  const finger = { pointerId: 1, pointerType: 'touch', button: 0, buttons: 1 };
  const text = screen.getByText('Приеду к шести');
  fireEvent.pointerDown(text, finger);
  await waitFor(() => expect(screen.getAllByText('Приеду к шести')).toHaveLength(2));
  fireEvent.pointerUp(text, finger);
  await waitFor(() => expect(screen.getAllByText('Приеду к шести')).toHaveLength(1));

  fireEvent.pointerDown(text, finger);
  const copy = await screen.findByRole('menuitem', { name: 'Копировать текст' });
  fireEvent.pointerUp(text, finger);
  await waitFor(() => expect(document.activeElement).toBe(copy));
  fireEvent.click(copy);
  expect(onMessageContextMenuAction).toHaveBeenCalledExactlyOnceWith('COPY', message);
  await waitFor(() => expect(screen.queryByText('Копировать текст')).toBeNull());
});
