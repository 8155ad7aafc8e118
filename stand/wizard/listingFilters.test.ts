import { readFileSync } from 'node:fs';
import type { ExecutionResult } from 'graphql';
import { beforeEach, expect, it } from 'vitest';
import type { WizardListingFiltersVoverOInput } from '@contract/inputs.generated';
import { answer } from '../answer';
import { servicesOf } from '../profile/specialists';
import { aContext, makeWorld, type World } from '../world';

const read = (path: string) => readFileSync(`src/${path}.graphql`, 'utf8');
const filtersQuery = read('features/wizard/api/WizardListingFilters');
const runQuery = read('features/wizard/api/WizardRun');
const listingQuery = read('entities/profile/api/ListingProfiles').replaceAll(
  /query (?:ListingProfiles|ListingProfileAvatarsBeforeOrder)\([\s\S]*?\n}\n/g,
  '',
);

type Content = {
  slideId: string;
  questionId: string;
  label: string;
  answerBoundWithEntity: object;
  selected: boolean;
  subContents?: Content[];
};
type Filters = { options: { sessionId: string }; blocks: { hasAnswers: boolean; contents: Content[] }[] };

let world: World;
beforeEach(() => {
  world = makeWorld('customer');
});

async function ask(query: string, variables: Record<string, unknown>) {
  const result = await answer({ query, variables }, aContext({ world, customer: world.customers[0] }));
  const { data, errors } = result as ExecutionResult;
  expect(errors).toBeUndefined();
  return data!;
}
const serviceId = '40100';
const load = async (input: WizardListingFiltersVoverOInput) =>
  (await ask(filtersQuery, { input: { serviceId, ...input } })).wizardListingFiltersVoverO as Filters;
const sessionOf = async (input: WizardListingFiltersVoverOInput) => (await load(input)).options.sessionId;

it('goes on with a session until a new one is asked for', async () => {
  const first = await sessionOf({});
  expect(await sessionOf({ sessionId: first, forceNew: false })).toBe(first);
  const second = await sessionOf({ sessionId: first, forceNew: true });
  expect(second).not.toBe(first);
  expect(await sessionOf({})).toBe(second);
  expect(await sessionOf({ serviceId: '22100' })).not.toBe(second);
});

it('narrows the listing by what is chosen, and counts who is left', async () => {
  const sessionId = await sessionOf({});
  const listed = async (page = 1): Promise<string[]> => {
    const variables = { wizardSessionId: sessionId, geoCityId: 'msk', pserviceId: Number(serviceId), page };
    const { vxf } = (await ask(listingQuery, variables)) as {
      vxf: { profiles: { totalCount: number; edges: { node: { _id: string } }[] } };
    };
    const ids = vxf.profiles.edges.map(({ node }) => node._id);
    const later = ids.length > 0 ? await listed(page + 1) : [];
    if (page === 1) expect(vxf.profiles.totalCount).toBe(ids.length + later.length);
    return [...ids, ...later];
  };
  const contents = async () => {
    const { blocks } = await load({ sessionId });
    return blocks.flatMap((block) => block.contents.flatMap((each) => [each, ...(each.subContents ?? [])]));
  };
  const tap = async (label: string) => {
    const { slideId, questionId, answerBoundWithEntity } = (await contents()).find(
      (content) => content.label === label,
    )!;
    const answers = [{ questionId: Number(questionId), answers: [answerBoundWithEntity] }];
    await ask(runQuery, {
      input: { method: 'HeadlessSubmit', sessionId, nodeId: Number(slideId), answers },
    });
    const chosen = (await contents()).filter(({ selected }) => selected);
    expect(chosen.map((content) => content.label)).toContain(label);
    return listed();
  };
  const specialist = (id: string) => world.specialists.find((each) => each.id === id)!;

  const all = await listed();
  const atHome = await tap('У специалиста');
  expect(atHome).toEqual(
    all.filter((id) => specialist(id).ways.includes('HOME') && specialist(id).cityId === 'msk'),
  );
  const near = await tap('Арбатская');
  expect(near.length).toBeLessThan(atHome.length);
  expect(near.length).toBeGreaterThan(0);
  const offering = (name: string) =>
    near.filter((id) => servicesOf(specialist(id)).some((service) => service.name === name));
  const services = ['Русский язык', 'Физика', 'Помощь с уроками', 'Подготовка к экзаменам'];
  for (const name of services) expect(await tap(name)).toEqual(offering(name));
  expect(services.some((name) => offering(name).length < near.length)).toBe(true);
});
