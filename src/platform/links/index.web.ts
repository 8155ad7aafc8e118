import type { GetLaunchLink, OnLink } from './types';

/**
 * Browsers don't pass links to the app, so the link is part of the page's address:
 * `/?link=rarazavi%3A%2F%2Fsettings`.
 */
export const getLaunchLink: GetLaunchLink = async () =>
  new URLSearchParams(globalThis.location?.search).get('link');

/** Reloading the page follows its link again. */
export function forgetLaunchLink(): void {}

export const onLink: OnLink = () => () => {};
