import { expect, it } from 'vitest';
import type { ClientQuery } from './api/Client.generated';
import { selectAccountKey, selectClient, selectIsLoggedIn } from './client';

type Client = NonNullable<NonNullable<ClientQuery['me']>['client']>;

const anAnswer = (fields: Partial<Client> = {}): ClientQuery => ({
  me: {
    __typename: 'ClientUser',
    client: {
      id: '42',
      geoCityId: 'msk',
      geoplaceId: '15',
      name: 'Анна',
      phone: '79161234567',
      phonePretty: '+7 916 123-45-67',
      email: 'anna@example.com',
      gender: 'female',
      isEmailConfirmed: true,
      avatar: { url: '//cdn.example/1.jpg' },
      registrationDate: { date: '2024-05-14', text: '14 мая 2024' },
      confirmedContacts: { comment: 'Телефон подтверждён' },
      notifications: {
        transactional: { order: { allowed_type: { sms: true, email: null, push: true } } },
        marketing: { subscriptions: { items: [] } },
      },
      reviewsCount: 12,
      ...fields,
    },
  },
});

const subscribedTo = (...ids: number[]): Partial<Client> => ({
  notifications: {
    transactional: null,
    marketing: {
      subscriptions: {
        items: [null, ...ids.map((id) => ({ id, name: null, subscribed: true, description: null }))],
      },
    },
  },
});

it('makes the answer a record of our own', () => {
  expect(selectClient(anAnswer())).toEqual({
    id: '42',
    geoCityId: 'msk',
    geoplaceId: '15',
    name: 'Анна',
    phone: '79161234567',
    phonePretty: '+7 916 123-45-67',
    email: 'anna@example.com',
    isEmailConfirmed: true,
    avatar: 'https://cdn.example/1.jpg',
    gender: 'female',
    registrationDate: '2024-05-14',
    confirmedContacts: 'Телефон подтверждён',
    notifications: { order: { sms: true, email: false, push: true }, marketing: { email: false } },
    reviewsCount: 12,
  });
});

it.each([
  [
    { geoCityId: '', geoplaceId: null },
    { geoCityId: null, geoplaceId: null },
  ],
  [
    { name: null, email: '' },
    { name: '', email: undefined },
  ],
  [{ avatar: { url: '' } }, { avatar: undefined }],
  [{ avatar: { url: 'http://cdn.example/1.jpg' } }, { avatar: 'http://cdn.example/1.jpg' }],
  [subscribedTo(2, 1), { notifications: expect.objectContaining({ marketing: { email: true } }) }],
  [subscribedTo(2), { notifications: expect.objectContaining({ marketing: { email: false } }) }],
  [{ notifications: null }, { notifications: expect.objectContaining({ marketing: { email: false } }) }],
])('reads %j', (fields, expected) => {
  expect(selectClient(anAnswer(fields))).toMatchObject(expected);
});

it.each<[ClientQuery | undefined, isLoggedIn: boolean, accountKey: string | undefined]>([
  [anAnswer(), true, 'CLIENT_42'],
  [anAnswer({ id: '' }), true, undefined],
  [{ me: { __typename: 'ClientUser', client: null } }, false, undefined],
  [{ me: { __typename: 'AnonymousUser' } }, false, undefined],
  [{ me: null }, false, undefined],
  [undefined, false, undefined],
])('tells whose answer it is', (answer, isLoggedIn, accountKey) => {
  expect([selectIsLoggedIn(answer), selectAccountKey(answer)]).toEqual([isLoggedIn, accountKey]);
});
