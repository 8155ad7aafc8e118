import { render } from '@testing-library/react';
import { type AccessibilityActionEvent, View, type ViewProps } from 'react-native';
import { expect, it, vi } from 'vitest';
import { ThemeProvider } from '@libs/uikit-rn';
import type { MessageAction } from '../core';
import { aMessage, anImage, bot, customer, specialist } from '../list/chatSamples';
import { SampleProviders } from '../list/SampleChat';
import { MessageItem } from './MessageItem';

function draw(given: Parameters<typeof aMessage>[0][], onMessageContextMenuAction = vi.fn()) {
  const messages = given.map((fields, index) => aMessage({ _id: `${index}`, ...fields }));
  const { container } = render(
    <SampleProviders context={{ onMessageContextMenuAction }}>
      {messages.map((message) => (
        <MessageItem
          key={message._id}
          message={message}
          isFirstInGroup
          isLastInGroup
          onFailedPress={vi.fn()}
        />
      ))}
    </SampleProviders>,
    { wrapper: ThemeProvider },
  );
  return { container, messages };
}

/** What a screen reader says on its way from top to bottom. */
function hear(node: Node): string[] {
  if (!(node instanceof HTMLElement)) return node.textContent ? [node.textContent] : [];
  if (node.getAttribute('aria-hidden') === 'true') return [];
  const label = node.getAttribute('aria-label');
  return label ? [label] : [...node.childNodes].flatMap(hear);
}

it('lets a screen reader say who wrote what, when, and what has become of it', () => {
  const author = { ...specialist, userMsngrEnrich: { name: 'Сергей', userTypeName: null, avatars: null } };
  const images = ['1', '2'].map((id) => anImage(id, 4, 3));
  const button = { _id: 'yes', type: 'api', label: 'Да, Сергей' } as MessageAction;
  const { container } = draw([
    { author, text: 'Приеду завтра' },
    { author, text: 'Вот такой', images },
    { author, text: 'Цены: https://velto.example' },
    { author, isDeleted: true },
    { author: bot, html: 'Договорились?', buttons: [button] },
    { author: customer, text: 'Во сколько?' },
    { author: customer, text: 'Жду', isRead: false },
    { author: customer, text: 'Спасибо!', $state: 'send' },
    { author: customer, text: 'До завтра', $state: 'error' },
  ]);
  expect(hear(container)).toEqual([
    'Сергей: Приеду завтра. 15:41.',
    'Сергей: 2 фото. Вот такой. 15:41.',
    'Открыть фотографию 1 из 2',
    'Открыть фотографию 2 из 2',
    'Сергей. 15:41.',
    'Цены: ',
    'https://velto.example',
    'Сергей: Сообщение удалено. 15:41.',
    'Договорились?',
    'Да, Сергей',
    'Вы: Во сколько? 15:41, прочитано.',
    'Вы: Жду. 15:41, не прочитано.',
    'Вы: Спасибо! 15:41, отправляется.',
    'Вы: До завтра. 15:41, не отправлено.',
    'Отправить снова или отменить',
  ]);
});

it.each([
  ['a text', {}],
  ['photos', { images: [anImage('1', 4, 3)] }],
])('lets a screen reader run the actions of the menu of %s without opening it', (_what, fields) => {
  // Browsers don't know such actions, so look at what a phone would get.
  const view = vi.spyOn(View as unknown as { render: (props: ViewProps) => unknown }, 'render');
  const act = vi.fn();
  const { messages } = draw([{ text: 'Приеду завтра', ...fields }], act);
  const spoken = view.mock.calls.map(([props]) => props).filter((props) => props.accessibilityActions);
  expect(spoken).toMatchObject([{ accessibilityActions: [{ name: 'COPY', label: 'Копировать текст' }] }]);
  spoken[0]!.onAccessibilityAction!({ nativeEvent: { actionName: 'COPY' } } as AccessibilityActionEvent);
  expect(act).toHaveBeenCalledExactlyOnceWith('COPY', messages[0]);
});
