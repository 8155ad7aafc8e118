import { expect, it } from 'vitest';
import {
  checkActionsEndScenario,
  findCancelAction,
  findChooseAction,
  selectChatActions,
  selectChatAdditionalActions,
} from './allowedActions';

const anAction = (_id: string, name = 'Действие') => ({
  _id,
  name,
  nameShort: null,
  chatId: null,
  url: null,
  wizard: null,
});
const anEntry = (_id: string) => ({
  _id,
  label: null,
  chatId: null,
  icon: null,
  type: 'api',
  confirm: null,
});

it('offers what can be shown', () => {
  const actions = [anAction('a'), null, anAction('b', ''), anAction('')];
  const additionalActions = [anEntry('deleteChat'), null, anEntry('')];
  const answer = { messengerChats: [null, { _id: '1', msngrEnrich: { actions, additionalActions } }] };
  expect(selectChatActions(answer, '1')).toEqual([anAction('a')]);
  expect(selectChatAdditionalActions(answer, '1')).toEqual([anEntry('deleteChat')]);
  expect([selectChatActions(answer, '2'), selectChatAdditionalActions(undefined, '1')]).toEqual([[], []]);
});

it.each([
  [['msngr_p_snyat', 'msngr_o_dgvr0'], 'msngr_o_dgvr0', undefined],
  [['msngr_p_snyat', 'msngr_o_dgvr0', 'msngr_o_otznm0'], 'msngr_o_otznm0', undefined],
  [['msngr_o_nazn', 'msngr_cl_p_nazn'], undefined, 'msngr_cl_p_nazn'],
  [['msngr_cl_review', 'msngr_o_nazn'], undefined, 'msngr_o_nazn'],
])('of %j it drops by %s and chooses by %s', (ids, cancel, choose) => {
  const actions = ids.map((id) => anAction(id));
  expect([findCancelAction(actions), findChooseAction(actions)]).toEqual([cancel, choose]);
});

it.each([
  [['intercom-mark-bad', 'intercom-mark-ok'], true],
  [['intercom-mark-ok'], false],
  [['intercom-mark-ok', 'other'], false],
  [['intercom-mark-ok', 'intercom-mark-bad', 'intercom-mark-ok'], false],
])('%j end the talk with the support: %s', (ids, isEnd) => {
  expect(checkActionsEndScenario(ids.map((id) => anAction(id)))).toBe(isEnd);
});
