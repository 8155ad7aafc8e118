import { type GetDeeplinkQuery, useGetDeeplinkQuery } from '../api/GetDeeplink.generated';
import {
  type MobileAppUrlInterpreterQuery,
  useMobileAppUrlInterpreterQuery,
} from '../api/MobileAppUrlInterpreter.generated';
import { useMainScreenVariables } from '../mainBlocksQuery';
import { readLink, removeAppPrefix } from './linkPath';

const selectShortLinkPath = ({ getDeeplink }: GetDeeplinkQuery): string | null => {
  const path = removeAppPrefix(getDeeplink?.deeplink ?? '');
  return path.startsWith('/') ? path : null;
};

function selectSitePath({ filterSet }: MobileAppUrlInterpreterQuery): string | null {
  const projectId = filterSet?.searchFilter?.projectId;
  const pserviceId = filterSet?.models?.pservice?._id;
  if (!projectId) return null;
  return `/createOrder?projectId=${projectId}${pserviceId ? `&pserviceId=${pserviceId}` : ''}`;
}

/** Converts a link into a path of the app. `isLoading` is true while the server resolves it. */
export function useDeeplinkConverter(url: string | null): { path: string | null; isLoading: boolean } {
  const target = url ? readLink(url) : null;
  const { data: shortLinkPath, isFetching: isShortLinkAsked } = useGetDeeplinkQuery(
    { hash: target?.kind === 'short' ? target.hash : '' },
    { enabled: target?.kind === 'short', select: selectShortLinkPath },
  );
  const { data: sitePath, isFetching: isSiteAsked } = useMobileAppUrlInterpreterQuery(
    { url: target?.kind === 'site' ? url : null, ...useMainScreenVariables() },
    { enabled: target?.kind === 'site', select: selectSitePath },
  );
  const paths = { path: target?.kind === 'path' ? target.path : null, short: shortLinkPath, site: sitePath };
  return {
    path: (target && paths[target.kind]) ?? null,
    isLoading: isShortLinkAsked || isSiteAsked,
  };
}
