// Where links lead: the only screens that can be opened from outside, and the only parameters they accept.
import { readAddress, webSite, whereToOpen } from '@core/endpoints';
import type { GivenParams, ScreenName } from '@libs/navigation';
import { SCREENS } from '@libs/navigation/screens';
import { linkedScreens } from './linkedScreens';

export type LinkRoute = { name: ScreenName; params?: object };

const isNumber = (text: string) => /^\d{1,18}$/.test(text);
const isWord = (text: string) => /^[\w-]{1,64}$/.test(text);
const isOwnPage = (url: string) => whereToOpen(readAddress(url)) === 'here';

/** Everything else in a link is ignored. */
const checks = {
  orderId: isNumber,
  pserviceId: isNumber,
  projectId: isWord,
  chatId: isWord,
  chatType: isWord,
  specialistId: isWord,
  bannedSpecId: isWord,
  title: (text: string) => text.length <= 100,
  url: (text: string) => isOwnPage(text) || /^\/profile\/\w+\/reviews\/add\/\?/.test(text),
};
type LinkParams = Partial<Record<keyof typeof checks, string>>;

/** The first value of each known parameter, if it has the right format. */
function readParams(query: string): LinkParams {
  const given = new URLSearchParams(query);
  // An address with its own parameters comes last and isn't encoded.
  const [, address] = /(?:^|&)url=(https?:\/\/[^&?]*\?.*|\/[^&?]*\?.*)/s.exec(query) ?? [];
  if (address) given.set('url', address);
  return Object.fromEntries(
    Object.entries(checks).flatMap(([name, isRight]) => {
      const value = given.get(name);
      return value && isRight(value) ? [[name, value]] : [];
    }),
  );
}

const route = <Name extends ScreenName>(name: Name, ...[params]: GivenParams<Name>): LinkRoute => ({
  name,
  params,
});

const { ORDER, PROFILE, ROOT, SUMMARY, USER_SETTINGS } = SCREENS;
const MAIN = route(ROOT.MAIN_SCREEN);
const orderRoute = (orderId: string, bannedSpecId?: string) =>
  route(ORDER.DETAIL_NO_SHARED_ELEMENT, { orderId, bannedSpecId });

/** Ordered from the bottom of the stack to the top. Undefined if a parameter is missing. */
type LinkBuilder = (params: LinkParams) => LinkRoute[] | undefined;

const openChat: LinkBuilder = ({ chatId, chatType, orderId }) => {
  if (!chatId || !orderId) return undefined;
  const chat =
    chatType === 'admin'
      ? route(ROOT.SUPPORT_CHAT_SCREEN, { intercomOrderId: orderId, fromSection: 'order_support' })
      : route(ORDER.CHAT, { orderId, chatId });
  return [MAIN, orderRoute(orderId), chat];
};

const openProfile: LinkBuilder = ({ specialistId }) => {
  if (!specialistId) return undefined;
  const params = { profileId: specialistId, fromSection: 'deeplink', canCreateOrder: true };
  return [MAIN, route(PROFILE.MAIN, params)];
};

const createOrder: LinkBuilder = ({ projectId, pserviceId }) => [
  MAIN,
  pserviceId ? route(SUMMARY.UK, { pserviceId }) : route(ROOT.TOLM_SCREEN, { projectId }),
];
const createListedOrder: LinkBuilder = (params) =>
  params.projectId || params.pserviceId ? createOrder(params) : undefined;

const customDeeplinks = new Map<string, LinkBuilder>([
  ['/chatForOrder', openChat],
  ['/detailsForOrder', ({ orderId }) => (orderId ? [route(SUMMARY.NK, { orderId })] : undefined)],
  ['/leaveReviewForOrder', ({ url }) => (url ? [route(ORDER.REVIEW, { url })] : undefined)],
  ['/specialist', openProfile],
  ['/createOrder', createOrder],
  ['/createOrderSearch', createOrder],
  ['/listing', createListedOrder],
  ['/listingSelectService', createListedOrder],
]);

/** The screens that all other paths open. */
const pages: Partial<Record<string, LinkBuilder>> = {
  [ORDER.DETAIL_NO_SHARED_ELEMENT]: ({ bannedSpecId, orderId }) =>
    orderId ? [orderRoute(orderId, bannedSpecId)] : undefined,
  [ROOT.WEBVIEW]: ({ title, url }) =>
    url && isOwnPage(url) ? [route(ROOT.WEBVIEW, { title, url })] : undefined,
  [USER_SETTINGS.STACK]: () => [route(USER_SETTINGS.STACK)],
};

/** Links with the app's scheme may contain our website's hostname before the path. */
const siteSegment = webSite.replace(/^\w+:\//, '');

/** The stack that a path opens. Unknown paths open the main screen. */
export function getRoutesFromDeeplink(path: string): LinkRoute[] {
  const ownPath = path.startsWith(`${siteSegment}/`) ? path.slice(siteSegment.length) : path;
  const [, name = '', query = ''] = /^([^?]*)\??(.*)/s.exec(ownPath) ?? [];
  const [page = ''] =
    Object.entries(linkedScreens).find(([, pattern]) => name.endsWith(pattern.slice(1))) ?? [];
  const build = customDeeplinks.get(name) ?? pages[page];
  return build?.(readParams(query)) ?? [MAIN];
}
