import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import { expect, it, vi } from 'vitest';
import * as analytics from '@core/analytics';
import { SCREENS } from '@libs/navigation';
import type { Fault } from '../../../stand/faults';
import { openScreen } from '../../../tests/openScreen';
import { TolmScreen, type TolmScreenParams } from './TolmScreen';

const { PROFILE, ROOT, SUMMARY } = SCREENS;

function open(params?: TolmScreenParams, faults?: Fault[]) {
  const events = vi.spyOn(analytics, 'registerEvent');
  const opened = openScreen(TolmScreen, {
    name: ROOT.TOLM_SCREEN,
    params,
    faults,
    others: ({ Screen }) =>
      [SUMMARY.UK, PROFILE.MAIN].map((name) => (
        <Screen key={name} name={name} getComponent={() => () => null} />
      )),
  });
  const count = (operation: string) =>
    opened.stand.received.requests.filter((request) => request.operation === operation).length;
  return { ...opened, events, count, route: () => opened.navigation.getCurrentRoute() };
}
const field = () => screen.findByTestId<HTMLTextAreaElement>('tolm_input');
const type = async (value: string) => fireEvent.change(await field(), { target: { value } });
const search = async () => fireEvent.keyDown(await field(), { key: 'Enter' });
const press = async (testId: string) => fireEvent.click(await screen.findByTestId(testId));

const chosenSpec = { id: '1001', name: 'Сергей' };
const fromSection = 'support';
it.each<[string, TolmScreenParams, () => Promise<unknown>, string, object]>([
  [
    'a service',
    { fromSection, chosenSpec, input: 'уборка' },
    () => press('tolm_service_suggest_31000'),
    SUMMARY.UK,
    { pserviceId: '31000', term: 'Уборка квартиры', fromSection, chosenSpec, city: { id: 'msk' } },
  ],
  [
    "the customer's own words",
    { needWhiteModeSuggest: true, input: 'гитара' },
    () => press('tolm_white_mode_suggest'),
    SUMMARY.UK,
    { term: 'Гитара', city: { id: 'msk' } },
  ],
  [
    'a specialist',
    { input: 'марина ким' },
    () => press('tolm_profile_suggest_1002'),
    PROFILE.MAIN,
    { profileId: '1002', fromSection: 'search', canCreateOrder: true },
  ],
  ['a finished text that is a service', { input: 'Уборка' }, search, SUMMARY.UK, { pserviceId: '31000' }],
  ['a finished text that is none', { input: 'зонтик' }, search, SUMMARY.UK, { term: 'Зонтик' }],
])(
  'leads from %s to its screen, and not back to the search',
  async (_what, params, choose, name, expected) => {
    const { openNames, route, count } = open(params);
    await waitFor(() => expect(count('GetGeoplaceById') * count('Tolm')).toBeGreaterThan(0)); // the city has loaded
    await choose();
    await waitFor(() => expect(openNames()).toEqual([name]));
    expect(route()?.params).toMatchObject(expected);
    await waitFor(() => expect(count('CreateIntercomContainer')).toBe(name === SUMMARY.UK ? 1 : 0));
  },
);

it('says why a service is refused, until the text changes', async () => {
  const { openNames } = open({ needWhiteModeSuggest: true });
  await type('Няня');
  await search();
  await screen.findByTestId('forbidden_service_info');
  expect(screen.queryByTestId('tolm_white_mode_suggest')).toBeNull();
  await type('Няня н');
  expect(screen.queryByTestId('forbidden_service_info')).toBeNull();
  await screen.findByTestId('tolm_suggest_list_title');
  expect(openNames()).toEqual([ROOT.TOLM_SCREEN]);
});

it('leads nowhere once the customer has gone on', async () => {
  const { openNames, navigation } = open({ input: 'зонтик' }, [
    { operation: 'TolmSubmitValidation', kind: 'slow', ms: 200 },
  ]);
  await search();
  act(() => navigation.navigate(PROFILE.MAIN, { profileId: '1001', fromSection: 'deeplink' }));
  await act(() => new Promise((resolve) => void setTimeout(resolve, 500)));
  expect(openNames()).toEqual([ROOT.TOLM_SCREEN, PROFILE.MAIN]);
});

it('takes one choice only, also when a search is still under way', async () => {
  const { openNames, route, events } = open({ input: 'уборка' }, [
    { operation: 'TolmSubmitValidation', kind: 'slow', ms: 200 },
  ]);
  const row = await screen.findByTestId('tolm_service_suggest_31002');
  await search();
  fireEvent.click(row);
  fireEvent.click(row);
  await act(() => new Promise((resolve) => void setTimeout(resolve, 300)));
  expect(openNames()).toEqual([SUMMARY.UK]);
  expect(route()?.params).toMatchObject({ pserviceId: '31002' });
  expect(events.mock.calls.filter(([name]) => name === 'service_search_suggest_selected')).toHaveLength(1);
});

it('asks for the first letter and the whole word only, once, and never shows what comes too late', async () => {
  const { count, stand } = open();
  await screen.findByTestId('tolm_service_suggest_31000');
  vi.useFakeTimers();
  const pass = (ms: number) => act(() => vi.advanceTimersByTimeAsync(ms));
  const write = (value: string) => fireEvent.change(screen.getByTestId('tolm_input'), { target: { value } });
  const shown = () => screen.queryAllByTestId(/^tolm_service_suggest/).map(({ textContent }) => textContent);
  const before = count('Tolm');

  stand.fault({ operation: 'Tolm', kind: 'slow', ms: 3000, times: 2 }); // the services and the specialists for the letter
  const word = 'фотосессия';
  for (let length = 1; length <= word.length; length++) {
    write(word.slice(0, length));
    await pass(80);
  }
  await pass(200);
  const found = shown();
  expect(found).toContain('Семейная фотосессия');
  await pass(3000);
  expect(shown()).toEqual(found);
  expect(count('Tolm') - before).toBe(4);

  write('');
  await pass(0);
  expect(shown()).toContain('Уборка квартиры');
  write(word);
  await pass(100);
  expect(shown()).toEqual(found);
  expect(count('Tolm') - before).toBe(4);
});

const retry = async () => fireEvent.click(await screen.findByText('Попробовать еще раз'));

it('shows no rows that match another text when a search fails', async () => {
  const { stand } = open({ needWhiteModeSuggest: true });
  await screen.findByTestId('tolm_service_suggest_31000');
  stand.fault({ operation: 'Tolm', kind: 'lostReply', times: 2 }); // the services and the specialists
  await type('фотосессия');
  await screen.findByText('Попробовать еще раз');
  screen.getByTestId('tolm_white_mode_suggest');
  expect(screen.queryAllByTestId(/^tolm_(service|profile)_suggest|^tolm_suggest_list_title/)).toEqual([]);
  await retry();
  await screen.findByText('Подходящие услуги или специалисты');
});

it("loads a specialist's own services anew that could not be loaded", async () => {
  open({ chosenSpec }, [{ operation: 'GetProfileServices', kind: 'status', status: 500 }]);
  await retry();
  await screen.findByText('Часто заказывают у этого велто');
  expect(screen.queryAllByTestId(/^tolm_service_suggest/)).not.toEqual([]);
});
