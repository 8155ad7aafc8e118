import { expect, it } from 'vitest';
import { damage } from '../../../tests/damage';
import { withStand } from '../../../tests/withStand';
import { useGetProfileQuery as useAvatarsQuery } from './api/avatars/GetProfile.generated';
import { type GetProfileQuery, useGetProfileQuery } from './api/GetProfile.generated';
import { useGetProfileServicesQuery } from './api/GetProfileServices.generated';
import {
  type ListingProfilesBeforeOrderQuery,
  useListingProfilesBeforeOrderQuery,
  useListingProfilesQuery,
} from './api/ListingProfiles.generated';
import { useSimpleProfileQuery, useSimpleProfileWithOrderFieldsQuery } from './api/SimpleProfile.generated';
import { selectFullProfile } from './fullProfile';
import {
  selectListingProfilesBeforeOrder,
  selectListingProfilesTotalCount,
  selectListingProfilesWithTotalCount,
} from './listingProfiles';
import { selectProfileBlocks } from './profileBlocks';
import { fullProfileVariables } from './profileQuery';
import { selectSimpleProfile, selectSimpleProfileWithOrderFields } from './simpleProfile';
import { selectProfilesAvatar } from './useProfilesAvatar';
import { selectProfileServices } from './useProfilesServices';

it('reads every answer, whichever of its parts is missing', async () => {
  const { world } = withStand();
  world.specialists.splice(2); // two are enough
  const profileId = '1001';
  const inOrder = { profileId, orderId: '640' };
  const listing = { orderId: '640', seamlessOrderId: 640, page: 1, geoCityId: 'msk' };

  async function check<Answer extends object>(
    load: () => Promise<Answer>,
    ...selectors: ((answer: Answer) => unknown)[]
  ) {
    const answer = await load();
    for (const select of selectors) {
      expect(select(answer)).toBeTruthy();
      for (const part of damage(answer)) expect(() => select({ ...answer }), part).not.toThrow();
    }
  }
  await check(
    useGetProfileQuery.fetcher(fullProfileVariables(inOrder)),
    selectFullProfile,
    selectProfileBlocks,
  );
  await check(
    useListingProfilesBeforeOrderQuery.fetcher({ geoCityId: 'msk' }),
    (answer) => selectListingProfilesBeforeOrder({ pages: [answer], pageParams: [] }),
    selectListingProfilesTotalCount,
  );
  await check(useListingProfilesQuery.fetcher(listing), selectListingProfilesWithTotalCount);
  await check(useSimpleProfileQuery.fetcher({ profileId }), selectSimpleProfile);
  await check(useSimpleProfileWithOrderFieldsQuery.fetcher(inOrder), selectSimpleProfileWithOrderFields);
  await check(useAvatarsQuery.fetcher({ profilesId: [profileId] }), selectProfilesAvatar);
  await check(useGetProfileServicesQuery.fetcher({ profileId }), selectProfileServices);
});

type Profile = NonNullable<NonNullable<GetProfileQuery['vxf']>['profile']>;
const anAnswer = (profile: Partial<Profile>) => ({ vxf: { profile: profile as Profile } });
const aPhoto = (tags: string, ...services: string[]) => ({
  node: { srcSmall: `//cdn/${tags}`, tags, services: services.map((_id) => ({ _id, name: null })) },
});
const aTable = (title: string, ...rows: string[]) => ({
  title,
  data: rows.map((id) => ({ id, title: id, year: null, verification: null })),
});

it.each<[Partial<Profile>, object]>([
  [{ shortName: 'Марина Ким' }, { firstName: 'Марина', lastName: 'Ким' }],
  [{ shortName: 'Марина' }, { firstName: 'Марина', lastName: undefined }],
  [{ shortName: 'Марина  Ким' }, { firstName: 'Марина', lastName: '' }],
  [{}, { shortName: '', firstName: '', newRank: '', avatar: '', badges: [], documents: [], gender: null }],
  [
    { avatar: '//cdn/1.jpg', model: '' },
    { avatar: 'http://cdn/1.jpg', model: undefined },
  ],
  [{ geoCity: { tmzone: 0 } }, { deltaTimeZoneFromMoscow: 0 }],
  [
    {
      reviews: {
        servicesWithReviewsCount: [
          { serviceId: '1', count: 3 },
          null,
          { serviceId: '', count: 9 },
          { serviceId: '2', count: null },
          { serviceId: '1', count: 4 },
        ],
        availableReviewsSorts: null,
      },
    },
    { servicesWithReviewsCountMap: { 1: 4, 2: 0 }, availableReviewsSorts: [] },
  ],
  [
    {
      photoFiles: {
        totalCount: 3,
        edges: [aPhoto('до;после', '1', '2'), aPhoto('', '2'), aPhoto('nowhere')],
      } as unknown as Profile['photoFiles'],
    },
    {
      pricesPhotos: {
        1: [expect.objectContaining({ urlOriginal: '//cdn/до;после', tags: ['до', 'после'], date: '' })],
        2: [expect.anything(), expect.objectContaining({ tags: undefined })],
      },
    },
  ],
])('reads a profile with %j', (profile, expected) => {
  expect(selectFullProfile(anAnswer(profile))).toMatchObject(expected);
});

it('finds the tables of a profile by their titles', () => {
  const info = (__typename: string, ...oioTable: object[]) => ({ __typename, oioTable });
  const assembledInfo = [
    info('ProfileAssembledInfoWithOiO', aTable('Опыт', 'old'), aTable('Хобби', 'none')),
    info('ProfileAssembledInfoListingWithOiO', aTable('Образование', 'none')),
    info('ProfileAssembledInfoWithOiO', aTable('Опыт', 'new'), aTable('Достижения', 'prize')),
  ] as Profile['assembledInfo'];
  const empty = { facts: [], education: [], experience: [], achievements: [] };
  expect(selectProfileBlocks(anAnswer({ assembledInfo }))).toEqual({
    ...empty,
    experience: aTable('', 'new').data,
    achievements: aTable('', 'prize').data,
  });
  expect(selectProfileBlocks(anAnswer({}))).toEqual(empty);
  expect(selectProfileBlocks({ vxf: {} })).toBeNull();
});

type Profiles = NonNullable<NonNullable<ListingProfilesBeforeOrderQuery['vxf']>['profiles']>;
type Node = NonNullable<NonNullable<NonNullable<Profiles['edges']>[number]>['node']>;
const aPage = (...nodes: (Partial<Node> | null)[]): ListingProfilesBeforeOrderQuery => ({
  vxf: { profiles: { totalCount: 9, edges: nodes.map((node) => ({ node: node as Node | null })) } },
});
const aBadge = (type: string) => ({ type, text: type, description: null });
const aMetro = (text: string | null, mmetro: object | null) => ({ text, mmetro }) as never;

it('counts cards over all pages, and pages as they were loaded', () => {
  const pages = [{ vxf: {} }, aPage({ _id: 'a' }, null, { _id: 'b' }), { vxf: null }, aPage({ _id: 'c' })];
  const select = (given: ListingProfilesBeforeOrderQuery[]) =>
    selectListingProfilesBeforeOrder({ pages: given, pageParams: [] }).pages.map(({ index, items }) => [
      index,
      ...items.map(({ profileId, itemIndex }) => `${profileId}${itemIndex}`),
    ]);
  expect(select(pages)).toEqual([
    [1, 'a0', 'b1'],
    [3, 'c2'],
  ]);
  expect(select(pages.slice(3))).toEqual([[0, 'c0']]);
});

it.each<[Partial<Node>, object]>([
  [
    { badges: [aBadge('unverified'), null, aBadge('certification')] },
    { isVerified: true, unverifiedBadge: aBadge('unverified'), badges: ['unverified', 'certification'] },
  ],
  [{ badges: [aBadge('uncertified')] }, { isVerified: false, unverifiedBadge: aBadge('uncertified') }],
  [
    { badges: [aBadge('verified'), aBadge('great'), aBadge('')], trustBadges: [aBadge('great')] },
    { isVerified: true, greatBadge: aBadge('great'), badges: ['verified', 'great', 'highly_praised'] },
  ],
  [{}, { profileAvatar: '', isOnline: false, isVerified: false, badges: [], geoGroup: [] }],
  [
    {
      geo: [
        null,
        {
          geoType: 'LEAVE',
          title: 'Выезжает',
          values: [
            null,
            {
              values: [
                aMetro('Арбатская', {
                  lines: [{ color: '0078be' }, null, { color: null }, { color: 'd41317' }],
                }),
                aMetro(null, null),
              ],
            },
            { values: [{ text: 'Вся Москва' }, null] },
          ],
        },
      ],
    },
    {
      geoGroup: [
        {
          geoType: 'LEAVE',
          title: 'Выезжает',
          geoItems: [
            { geoItemText: 'Арбатская', metroLinesColors: ['0078be', 'd41317'] },
            { geoItemText: '', metroLinesColors: [] },
            { geoItemText: 'Вся Москва' },
          ],
        },
      ],
    },
  ],
])('makes a card of %j', (node, expected) => {
  const listing = selectListingProfilesBeforeOrder({ pages: [aPage(node)], pageParams: [] });
  expect(listing.pages[0]?.items[0]).toMatchObject(expected);
});
