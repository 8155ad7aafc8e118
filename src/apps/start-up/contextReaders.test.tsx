import { afterEach, expect, it } from 'vitest';
import { fetchOnce, getAccountQueries, setAccountQueries } from '@core/logger';
import { withStand } from '../../../tests/withStand';
import { handInContextReaders } from './contextReaders';

afterEach(() => setAccountQueries(undefined));

it('tells log entries and events whom they come from, and where that is', async () => {
  const { queryClient } = withStand();
  handInContextReaders();
  const queries = getAccountQueries()!;
  expect([
    await fetchOnce(queryClient, queries.account),
    await fetchOnce(queryClient, queries.ipPlace),
    await fetchOnce(queryClient, queries.city('ala')),
  ]).toMatchObject([
    { type: 'ClientUser', client: { id: '42', geoCityId: 'msk', avatar: expect.any(String) } },
    { geoIp: { country: 'ru' }, geoCity: { id: 'msk', uId: 'ru' } },
    { uId: 'kz' },
  ]);
});
