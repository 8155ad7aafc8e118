import type { ApiEndpoints } from '@core/endpoints';

/** Each character can only match in one way. Otherwise, checking a long text would take seconds. */
const address = (schemes: string) => new RegExp(`^(${schemes})://[^\\s/?#][^\\s?#]*$`, 'i');
const secure = { web: address('https'), socket: address('https|wss') };
const any = { web: address('https?'), socket: address('https?|wss?') };

/**
 * Returns undefined if one of them is unusable, because the app could not even start with it. `allowPlain` also
 * accepts unencrypted addresses, for developer builds.
 */
export function checkEndpoints(
  { gateEndpoint, rtpEndpoint, logEndpoint }: { [Name in keyof ApiEndpoints]?: unknown },
  { allowPlain }: { allowPlain: boolean },
): ApiEndpoints | undefined {
  const { web, socket } = allowPlain ? any : secure;
  const read = (value: unknown, form: RegExp) =>
    typeof value === 'string' && form.test(value) ? value.replace(/(?<!\/)\/+$/, '') : undefined;
  const gate = read(gateEndpoint, web);
  const rtp = read(rtpEndpoint, socket);
  const log = logEndpoint ? read(logEndpoint, web) : ''; // an empty one uses the default
  return gate && rtp && log !== undefined
    ? { gateEndpoint: gate, rtpEndpoint: rtp, logEndpoint: log }
    : undefined;
}
