import { expect, it } from 'vitest';
import { answer } from '../answer';
import { kindsOf, reviewAt } from '../review/reviews';
import { aContext, makeWorld } from '../world';
import { careerOf } from './career';
import { aSpecialist, makeSpecialists } from './specialists';
import { aboutOf } from './stories';

it('leaves no gaps in what is told of specialists, and by them', () => {
  const now = Date.now();
  const texts = makeSpecialists().flatMap((specialist) => [
    aboutOf({ ...specialist, sentences: 9 }),
    ...careerOf(specialist, now).flatMap(({ data }) => data.map(({ title }) => title)),
    ...kindsOf(specialist)
      .slice(0, Math.min(specialist.reviewsCount, 20))
      .map((kind, index) => reviewAt(specialist, index, kind, now))
      .flatMap(({ author, text, reply = '' }) => [author, text, reply]),
  ]);
  expect(texts.filter((text) => /[{}<>|]|undefined|NaN/.test(text))).toEqual([]);
});

const query = `query Listing($page: Int) {
  vxf(vxf: { geoCityId: "msk", searchFilter: { p: $page, pservice: 22100, model: "provider.specialist" } }) {
    ... on ListingableVXF { profiles { totalCount pageInfo { hasNextPage } edges { node { _id } } } }
  }
}`;

it('lists whoever can do the work for people of a city', async () => {
  const world = makeWorld();
  const able = Array.from({ length: 25 }, (_, index) => aSpecialist({ id: `${index}` }));
  world.specialists = [
    aSpecialist({ id: 'from afar', cityId: 'spb', ways: ['REMOTE'], isOnline: false }),
    ...able,
    aSpecialist({ id: 'far', cityId: 'spb' }),
    aSpecialist({ id: 'banned', isBanned: true }),
    aSpecialist({ id: 'company', gender: 'ANY' }),
    aSpecialist({ id: 'cleaner', trade: 'cleaner' }),
  ];
  const context = aContext({ world });
  const load = async (page: number) => {
    const result = await answer({ query, variables: { page } }, context);
    return (result as { data: object }).data;
  };
  const ids = [...able.map(({ id }) => id), 'from afar'];
  const page = (hasNextPage: boolean, shown: string[]) => ({
    vxf: {
      profiles: { totalCount: 26, pageInfo: { hasNextPage }, edges: shown.map((_id) => ({ node: { _id } })) },
    },
  });
  expect(await load(1)).toEqual(page(true, ids.slice(0, 20)));
  expect(await load(2)).toEqual(page(false, ids.slice(20)));
});

it('has a profile for each extreme that the README names', async () => {
  const text = `query Profiles {
    profiles(id: ["1462", "1461", "1407", "1366", "1026", "1999"]) {
      avatar reviewsCount isBanned badges { type } geo { geoType } files { totalCount } priceList { totalCount }
    }
  }`;
  const result = await answer({ query: text }, aContext({ world: makeWorld() }));
  expect((result as { data: object }).data).toMatchObject({
    profiles: [
      { avatar: null, reviewsCount: 0, geo: [], files: { totalCount: 0 } },
      { priceList: { totalCount: 61 }, badges: [{}, {}, {}], geo: [{}, {}, {}] },
      { reviewsCount: 4381 },
      { files: { totalCount: 257 } },
      { isBanned: true },
    ],
  });
});
