import { expect, it } from 'vitest';
import { pick } from '../../../../stand/chance';
import { readLink } from './linkPath';
import { getRoutesFromDeeplink } from './linkRoutes';

const site = 'https://velto.example';
const review = `${site}/msk/profile/Ab12/reviews/add/?o=640&hsh=a1b2`;
const pathOf = (path: string | null) => ({ kind: 'path', path });

it.each([
  ['rarazavi://chatForOrder?orderId=1&chatId=2', pathOf('/chatForOrder?orderId=1&chatId=2')],
  ['rarazavi-pro://settings', pathOf(null)],
  [`${site}/?a=1&dpl=rarazavi%3A%2F%2Fspecialist%3FspecialistId%3D9`, pathOf('/specialist?specialistId=9')],
  [`${site}/?dpl=rarazavi://settings&dpl=rarazavi://settings`, pathOf(null)],
  [`${site}/dpl`, pathOf(null)],
  [`${site}/profile/Ab12/?albumId=3`, pathOf('/specialist?specialistId=Ab12')],
  [`${site}/profile/Maddy/?from=add`, pathOf('/specialist?specialistId=Maddy')],
  [`${site}/profile/`, pathOf(null)],
  [review, pathOf(`/webview?title=Отзыв&url=${review}`)],
  [`${site}/go/x7?from=sms`, { kind: 'short', hash: 'x7?from=sms' }],
  [`${site}/remont/`, { kind: 'site' }],
  ['https://elsewhere.example/remont/', pathOf(null)],
])('reads the link %s', (link, target) => {
  expect(readLink(link)).toEqual(target);
});

const order = ['orders/detailNoSharedElement', { orderId: '1' }];
const main = ['mainScreen', undefined];
const search = (projectId?: string) => [main, ['tolmScreen', { projectId }]];
const summary = [main, ['summary/uk', { pserviceId: '9' }]];

it.each([
  ['/chatForOrder?orderId=1&chatId=2', [main, order, ['orders/chat', { orderId: '1', chatId: '2' }]]],
  [
    '/chatForOrder?orderId=1&chatId=2&chatType=admin',
    [main, order, ['supportChatScreen', { intercomOrderId: '1', fromSection: 'order_support' }]],
  ],
  ['/chatForOrder?orderId=1', [main]],
  ['/detailsForOrder?orderId=7', [['summary/nk', { orderId: '7' }]]],
  ['/detailsForOrder?orderId=', [main]],
  ['/detailsForOrder?orderId=7&orderId=8&screen=home', [['summary/nk', { orderId: '7' }]]],
  ['/detailsForOrder?orderId=1;drop', [main]],
  [`/leaveReviewForOrder?url=${review}`, [['orders/review', { url: review }]]],
  ['/leaveReviewForOrder?url=https://elsewhere.example/profile/1/reviews/add/?o=1&hsh=2', [main]],
  [
    '/specialist?specialistId=abc',
    [main, ['profile/main', { profileId: 'abc', fromSection: 'deeplink', canCreateOrder: true }]],
  ],
  ['/velto.example/createOrder', search()],
  ['/createOrderSearch?pserviceId=9', summary],
  ['/listing?projectId=5&pserviceId=9', summary],
  ['/listing?projectId=5', search('5')],
  ['/listing', [main]],
  ['/any/chatlistForOrder?orderId=1&titleHeight=9', [order]],
  ['/settings?screen=user-settings/stack/email', [['userSettings/stack', undefined]]],
  [`/webview?title=Отзыв&url=${review}`, [['webview', { title: 'Отзыв', url: review }]]],
  [`/webview?url=${encodeURIComponent(review)}&title=A`, [['webview', { title: 'A', url: review }]]],
  ['/webview?title=Велто&url=https://elsewhere.example', [main]],
  ['/webview?title=Велто&url=/profile/1/reviews/add/?a', [main]],
  ['/Specialist?specialistId=abc', [main]],
  ['/constructor', [main]],
])('opens %s', (path, stack) => {
  expect(getRoutesFromDeeplink(path).map(({ name, params }) => [name, params])).toEqual(stack);
});

const split = (text: string) => text.split(' ');
const elsewhere = 'https://elsewhere.example';
const starts = split(`rarazavi:/ rarazavi:// ${site}/?dpl= ${site} ${elsewhere} http:/ javascript: % 🌱`);
const paths = split(
  '/chatForOrder /detailsForOrder /leaveReviewForOrder /specialist /createOrder /listing /a/chatlistForOrder /webview ' +
    '/settings /profile/Ab12 /go/x /velto.example/webview /__proto__ /constructor /debug /..//webview # @ %E0%A4%A \0',
);
const sound = split(
  'orderId=1&chatId=2 orderId=1&chatId=2&chatType=admin specialistId=Ab12 pserviceId=9 projectId=5 ' +
    `url=${encodeURIComponent(review)} url=${review} title=A&url=${site}/a a=b`,
);
const names = split('orderId chatId chatType specialistId pserviceId title url screen dpl __proto__ url[] %');
const values = split(
  `1 Ab12 % debug \n {} javascript:alert(1) ${'1'.repeat(99)} ${review} ${elsewhere} ${site}@elsewhere.example ` +
    `${elsewhere}?${site} ${encodeURIComponent(elsewhere)} //elsewhere.example`,
);
const allowed: Record<string, string[]> = {
  mainScreen: [],
  'orders/detailNoSharedElement': ['orderId', 'bannedSpecId'],
  'orders/chat': ['orderId', 'chatId'],
  'orders/review': ['url'],
  'profile/main': ['profileId', 'fromSection', 'canCreateOrder'],
  supportChatScreen: ['intercomOrderId', 'fromSection'],
  'summary/nk': ['orderId'],
  'summary/uk': ['pserviceId'],
  tolmScreen: ['projectId'],
  'userSettings/stack': [],
  webview: ['title', 'url'],
};

it('opens nothing else, whatever 10,000 links say', () => {
  const opened = new Set<string>();
  for (let count = 0; count < 10_000; count++) {
    const draw = (list: string[]) => pick(list, count, ...list);
    const odd = `${draw(names)}=${draw(values)}`;
    const address = `${draw(paths)}?${pick([draw(sound), odd, `${odd}&${draw(sound)}`, `${draw(sound)}&${odd}`], count)}`;
    const link = draw(starts) + address;
    const target = readLink(link);
    // The server also resolves a short link to a path.
    const path = target.kind === 'path' ? target.path : address;
    for (const { name, params = {} } of path ? getRoutesFromDeeplink(path) : []) {
      opened.add(name);
      expect(allowed[name], link).toEqual(expect.arrayContaining(Object.keys(params)));
      const { url } = params as { url?: string };
      if (url) expect(new URL(url).host, link).toBe('velto.example');
    }
  }
  expect([...opened].toSorted()).toEqual(Object.keys(allowed).toSorted());
});
