import type { GetLaunchLink, OnLink } from './types';

/** A browser gives no link to an app, so the page's own address brings it: `/?link=rarazavi%3A%2F%2Fsettings`. */
export const getLaunchLink: GetLaunchLink = async () =>
  new URLSearchParams(globalThis.location?.search).get('link');

export const onLink: OnLink = () => () => {};
