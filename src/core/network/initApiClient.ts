import { deleteNativeToken, getNativeToken, isHostLinked, setNativeToken } from '@platform/host';
import { logger } from '../logger';
import { init } from './init';

const nativeTokenService = {
  getNativeToken,
  deleteNativeToken,
  setNativeToken: async (token: string) => setNativeToken(token),
};

/** Call it once when the app starts. Requests must also work in a host without the token module. */
export function initApiClient(): void {
  init({ logger, nativeTokenService: isHostLinked ? nativeTokenService : undefined });
}
