import { expect, it } from 'vitest';
import { answer } from '../answer';
import { daysAgo } from '../dates';
import { aSpecialist } from '../profile/specialists';
import { aContext, makeWorld } from '../world';
import { aReview } from './reviews';

const fields = '_id veltoMark prettyDateReceived { timestamp } services { main { name } }';
const query = `query Reviews($after: String, $sort: sortArgs, $filter: ReviewsServiceFilterOptionsInput) {
  profiles(id: ["1"]) {
    averageReviewsRank
    reviewsCount
    reviews(first: 20, after: $after, sort: $sort, reviewsFilterOptions: $filter) {
      totalCount
      filteredCount
      pageInfo { endCursor hasNextPage }
      reviewsMarksHistogram { value count }
      servicesWithReviewsCount { serviceId count }
      edges { node { ... on WrittenReview { ${fields} } ... on OrderMark { ${fields} } } }
    }
  }
}`;
type Node = {
  _id: string;
  veltoMark: string;
  prettyDateReceived: { timestamp: number };
  services: { main: { name: string }[] };
};
type Profile = {
  averageReviewsRank: string;
  reviewsCount: number;
  reviews: {
    totalCount: number;
    filteredCount: number;
    pageInfo: { endCursor: string; hasNextPage: boolean };
    reviewsMarksHistogram: { value: string; count: number }[];
    servicesWithReviewsCount: { serviceId: string; count: number }[];
    edges: { node: Node }[];
  };
};

/** A specialist with many reviews, some of them by this world's customers. */
function aReadWorld() {
  const world = makeWorld();
  const now = world.clock.now();
  world.specialists = [aSpecialist({ id: '1', reviewsCount: 333, praise: 70 })];
  world.reviews = [
    aReview({ id: 'today', profileId: '1', received: daysAgo(0, now) }),
    aReview({ id: 'old', profileId: '1', mark: '3', serviceId: '22100', received: daysAgo(200, now) }),
    aReview({ id: 'oldest', profileId: '1', mark: '1', received: daysAgo(9999, now) }),
    aReview({ id: 'unpublished', profileId: '1', status: 1 }),
  ];
  const context = aContext({ world });
  return async (variables: object) => {
    const nodes: Node[] = [];
    for (let after: string | undefined; ;) {
      const result = await answer({ query, variables: { ...variables, after } }, context);
      const [profile] = (result as unknown as { data: { profiles: [Profile] } }).data.profiles;
      const { edges, pageInfo } = profile.reviews;
      nodes.push(...edges.map(({ node }) => node));
      if (!pageInfo.hasNextPage) return { ...profile, nodes };
      after = pageInfo.endCursor;
    }
  };
}

const timeOf = ({ prettyDateReceived }: Node) => prettyDateReceived.timestamp;
const markOf = ({ veltoMark }: Node) => (veltoMark === '5+' ? 6 : Number(veltoMark));
const serviceOf = ({ services }: Node) => services.main[0]?.name;

it('pages through all reviews of a specialist in any order', async () => {
  const read = aReadWorld();
  const inOrder = async (by: string, order: string) => {
    const { nodes } = await read({ sort: { by, order } });
    expect(new Set(nodes.map(({ _id }) => _id)).size).toBe(336);
    expect(nodes).toHaveLength(336);
    return nodes;
  };
  const newest = await inOrder('DATE', 'DESC');
  expect(newest.map(timeOf)).toEqual(newest.map(timeOf).toSorted((a, b) => b - a));
  expect(await inOrder('DATE', 'ASC')).toEqual(newest.toReversed());

  const best = newest.toSorted((a, b) => markOf(b) - markOf(a));
  expect(await inOrder('MARK', 'DESC')).toEqual(best);
  expect(await inOrder('MARK', 'ASC')).toEqual(newest.toSorted((a, b) => markOf(a) - markOf(b)));

  const byService = (await inOrder('SERVICE', 'DESC')).map(serviceOf);
  const runs = byService.filter((name, index) => name !== byService[index - 1]);
  expect(runs).toHaveLength(new Set(byService).size);
});

it('counts what can be read', async () => {
  const read = aReadWorld();
  const { nodes, reviews, averageReviewsRank, reviewsCount } = await read({});
  const marks = nodes.map((node) => Math.min(5, markOf(node)));
  const average = marks.reduce((sum, mark) => sum + mark, 0) / marks.length;
  expect(averageReviewsRank).toBe(average.toFixed(1).replace('.', ','));
  expect([reviewsCount, reviews.totalCount, reviews.filteredCount]).toEqual([336, 336, 336]);
  for (const { value, count } of reviews.reviewsMarksHistogram)
    expect(marks.filter((mark) => mark === Number(value))).toHaveLength(count);

  const [first, second] = reviews.servicesWithReviewsCount.map(({ serviceId }) => serviceId);
  const ids = [first!, second!];
  const filter = { type: 'BY_SERVICE', servicesFilter: [], excludeServicesFilter: [] };
  const asked = await read({ filter: { ...filter, servicesFilter: ids } });
  const others = await read({ filter: { ...filter, excludeServicesFilter: ids } });
  const counted = reviews.servicesWithReviewsCount.slice(0, 2).reduce((sum, { count }) => sum + count, 0);
  expect([asked.nodes.length, asked.reviews.filteredCount]).toEqual([counted, counted]);
  expect([...asked.nodes, ...others.nodes].map(({ _id }) => _id).toSorted()).toEqual(
    nodes.map(({ _id }) => _id).toSorted(),
  );
});

it('refuses a review that cannot be one', async () => {
  const world = makeWorld();
  const { id: orderId, hash } = world.orders.find(({ appointedId }) => appointedId === '1001')!;
  const send = async (changes: object) => {
    const input = {
      orderId,
      hash,
      profileId: '1001',
      text: 'Спасибо',
      grades: [9],
      isShowedOrderWorksStarted: false,
    };
    const context = aContext({ world });
    const mutation =
      'mutation Send($input: SendReviewInput!) { sendReview(input: $input) { review { _id } } }';
    return (
      'errors' in (await answer({ query: mutation, variables: { input: { ...input, ...changes } } }, context))
    );
  };
  const wrong = [
    { hash: '1' },
    { profileId: '1002' },
    { grades: [] },
    { grades: [2] },
    { oFileIds: ['1'] },
    { price: -1 },
  ];
  for (const changes of wrong) expect(await send(changes), JSON.stringify(changes)).toBe(true);
  expect(await send({})).toBe(false);
});
