import { deleteNativeToken, getNativeToken, isHostLinked, setNativeToken } from '@platform/host';
import { logger } from '../logger';
import { init } from './init';

const nativeTokenService = {
  getNativeToken,
  deleteNativeToken,
  setNativeToken: async (token: string) => setNativeToken(token),
};

/** Once, at the app's start. A host without the module must not make every request fail. */
export function initApiClient(): void {
  init({ logger, nativeTokenService: isHostLinked ? nativeTokenService : undefined });
}
