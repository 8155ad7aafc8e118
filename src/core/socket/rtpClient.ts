import { getApiConfig } from '../endpoints/apiConfig';
import { authEndpoint, fetchWithAuthentication } from '../network/authFetch';
import { commonAuthHeaders, getHeaders } from '../network/authHeaders';
import { coreLogger } from '../network/coreLogger';
import { getToken } from '../network/token';
import { Rtp, type RtpOptions } from './Rtp';
import { RtpAuthServiceWrapper } from './RtpAuthServiceWrapper';

type Options = RtpOptions &
  ConstructorParameters<typeof RtpAuthServiceWrapper>[0] & { rtpEndpoint: () => Promise<string> };

export function createRtp(options: Options) {
  const { logger, transports, headers, rtpEndpoint } = options;
  const rtp = new Rtp({ logger, transports, headers });

  /** Connects the signed-in customer. Visitors have no connection. */
  async function initRtp(): Promise<void> {
    const { getAccessToken, revalidateToken } = new RtpAuthServiceWrapper(options);
    if (!(await getAccessToken())) return;
    rtp.setConnectionUrl(await rtpEndpoint());
    // Nobody waits for the connection, and it retries by itself.
    rtp
      .connect(getAccessToken, revalidateToken)
      .catch((error: unknown) => logger.debug({ error }, 'The socket does not connect'));
  }

  return { rtp, initRtp };
}

export const { rtp, initRtp } = createRtp({
  logger: coreLogger,
  authEndpoint,
  rtpEndpoint: async () => (await getApiConfig()).rtpEndpoint,
  transports: ['websocket'],
  headers: getHeaders(commonAuthHeaders),
  getToken,
  fetchWithAuthentication,
});
