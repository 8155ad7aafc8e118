import { expect, it } from 'vitest';
import type { MainScreenListItem } from './mainScreenList';
import { keyExtractor, tellApart } from './rowKeys';

const entry = { __typename: 'MainVoverOServicesBlock', rubricaType: 'rubricatorItem', index: 'services' };

it.each([
  [{ __typename: 'VoverOOrdersCardDraft', sessionId: 'a' }, 'VoverOOrdersCardDraft_a'],
  [{ __typename: 'VoverOOrdersCardOrder', order: { _id: '812' } }, 'VoverOOrdersCardOrder_812'],
  [{ __typename: 'VoverOOrdersCardOrder', order: null }, 'VoverOOrdersCardOrder_7'],
  [{ __typename: 'VoverOOrdersCard' }, 'VoverOOrdersCard_7'],
  [{ ...entry, rubricaType: 'rubricatorHeader' }, 'MainVoverOServicesBlock_services'],
  [{ ...entry, title: { text: 'няни' } }, 'MainVoverOServicesBlock_services_няни'],
  [{ ...entry, title: { text: '' } }, 'MainVoverOServicesBlock_services_7'],
  [{ __typename: 'MainVoverOSomethingNew', index: 'new' }, 'MainVoverOSomethingNew_new'],
])('names the row of %o', (item, key) => {
  expect(keyExtractor(item as unknown as MainScreenListItem, 7)).toBe(key);
});

it('gives each of two equal rows a key of its own', () => {
  expect(tellApart(['a', 'b', 'a', 'a'])).toEqual(['a', 'b', 'a_2', 'a_3']);
});
