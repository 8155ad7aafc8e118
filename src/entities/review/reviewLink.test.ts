import { expect, it, vi } from 'vitest';
import { getReviewAuthLinkPayload } from './reviewLink';

const path = '/profile/77/reviews/add/';
const payload = { profileId: '77', orderId: '640', hash: 'a1b2' };

it.each([
  [`${path}?o=640&hsh=a1b2`, payload],
  [`${path}?hsh=a1b2&o=640`, payload],
  [`https://any.host/msk${path}?o=640&hsh=a1b2`, payload],
  [`${path}?o=0640&hsh=a%2Bb+c`, { ...payload, orderId: '0640', hash: 'a+b c' }],
  ['profile/7/reviews/add/8/reviews/add/?o=640&hsh=a1b2', { ...payload, profileId: '7/reviews/add/8' }],
])('reads the link %s', (link, expected) => {
  expect(getReviewAuthLinkPayload(link)).toEqual(expected);
});

const noQuery = 'No profileId or query in authReviewLink ';
const noOrder = 'No hash or orderId in authReviewLink ';

it.each([
  ['/profile/77/reviews/?o=640&hsh=***', noQuery],
  ['/profile//reviews/add/?o=640&hsh=***', noQuery],
  [path, noQuery],
  [`${path}?o=640`, noOrder],
  [`${path}?hsh=***`, noOrder],
  [`${path}?o=0&hsh=***`, noOrder],
  [`${path}?o=abc&hsh=***`, noOrder],
  [`${path}?o=640&hsh=***&hsh=***`, noOrder],
])('reports the link %s, and keeps its hash to itself', (link, problem) => {
  vi.spyOn(console, 'error').mockReturnValue(undefined); // the logger isn't running here
  const log = vi.spyOn(console, 'warn').mockReturnValue(undefined);
  expect(getReviewAuthLinkPayload(link.replaceAll('***', 'a1b2'))).toBeNull();
  expect(log).toHaveBeenCalledExactlyOnceWith(problem + link, {
    tags: ['#review'],
    event: { action: 'parseLinkData' },
  });
});
