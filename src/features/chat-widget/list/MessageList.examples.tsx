import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button } from '@libs/uikit-rn';
import { landscape, portrait } from '@libs/uikit-rn/kit-page/samples';
import type { ChatOptionsOverride, ChatUser } from '../core';
import { aLongChat, aMessage, anImage, bot, customer, specialist } from './chatSamples';
import { SampleChat } from './SampleChat';

const today = (time: string) => `${new Date().toISOString().slice(0, 10)}T${time}:00`;
const photo = anImage(landscape.uri, 800, 600);
const person = anImage(portrait.uri, 600, 600);

const conversation = [
  aMessage({
    _id: '1',
    dateCreated: '2026-01-05T12:00:00',
    text: 'Здравствуйте! Подробности на https://velto.example/help',
  }),
  aMessage({
    _id: '2',
    author: customer,
    text: 'Капает без остановки',
    images: [photo, person],
    dateCreated: today('18:40'),
  }),
  aMessage({
    _id: '3',
    text: 'Нужен новый картридж, привезу с собой',
    isUnread: true,
    dateCreated: today('18:41'),
  }),
  aMessage({
    _id: '4',
    author: bot,
    html: '<p>Договорились? Отметьте, кто выполнит заказ</p>',
    buttons: [
      {
        _id: 'yes',
        type: 'api',
        label: 'Да, Сергей',
        confirm: null,
        uiType: 'button',
        uiStyle: { type: 'primary' },
      },
      { _id: 'no', type: 'api', label: 'Ещё нет', confirm: null, uiType: 'button', uiStyle: null },
    ],
    dateCreated: today('18:42'),
  }),
  aMessage({
    _id: '5',
    author: customer,
    text: 'Отлично, жду вас',
    $state: 'error',
    dateCreated: today('18:43'),
  }),
];

/** The same as in order chats. */
const withoutAvatars: ChatOptionsOverride = { layout: { avatarPosition: { inbound: 'none' } } };

export const Conversation = () => (
  <View style={styles.screen}>
    <SampleChat messages={conversation} firstUnreadId="3" options={withoutAvatars} />
  </View>
);

const noAvatars = { avatar35x45: null, avatar40x53: null, avatar75x100: null };
const support: ChatUser = {
  ...specialist,
  userMsngrEnrich: { name: 'Вера', userTypeName: null, avatars: { ...noAvatars, default: portrait.uri } },
};
const unseen: ChatUser = {
  ...specialist,
  _id: 'u4',
  userMsngrEnrich: { name: 'Робот', userTypeName: null, avatars: { ...noAvatars, default: 'data:,' } },
};
const icons = ['IconClock', 'IconPhoneCheck', 'IconPhoneArrows', 'IconUserWait', 'IconUserXmark'];

const lists =
  '<ul><li>Встреча <b>завтра</b></li></ul><ol><li>Снять старый кран</li><li>Поставить новый</li></ol>';
const kinds = [
  aMessage({ _id: '1', author: support, text: 'Помогли ли мы вам?' }),
  aMessage({ _id: '2', author: support, text: 'Правила: https://velto.example/rules', images: [photo] }),
  aMessage({ _id: '3', author: unseen, isDeleted: true }),
  aMessage({ _id: '4', author: customer, text: 'Да', isRead: false }),
  aMessage({ _id: '5', author: customer, text: 'Спасибо', $state: 'send' }),
  aMessage({
    _id: '6',
    author: bot,
    html: `${icons.map((name) => `<div class="${name}"></div>`).join('')}${lists}`,
  }),
];

export const Kinds = () => (
  <View style={styles.screen}>
    <SampleChat messages={kinds} />
  </View>
);

export const LongChat = () => {
  const [messages, setMessages] = useState(() => aLongChat(10_000));
  const add = () =>
    setMessages([
      ...messages,
      aMessage({
        _id: `${2000 + messages.length}`,
        text: 'И ещё одно',
        dateCreated: new Date().toISOString(),
      }),
    ]);
  return (
    <View style={styles.screen}>
      <Button color="g200" onPress={add}>
        Написать
      </Button>
      <SampleChat messages={messages} badge="3" />
    </View>
  );
};

const styles = StyleSheet.create({ screen: { height: 600 } });
