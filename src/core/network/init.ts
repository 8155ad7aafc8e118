import { type CoreLogger, setCoreLogger } from './coreLogger';
import { type NativeTokenService, setNativeTokenService } from './token';

/** For a host that can't store a token, which is then only stored on this device. */
const noHost: NativeTokenService = {
  getNativeToken: async () => null,
  setNativeToken: async () => {},
  deleteNativeToken: () => {},
};

export function init({
  logger,
  nativeTokenService = noHost,
}: {
  logger: CoreLogger;
  nativeTokenService?: NativeTokenService;
}): void {
  setCoreLogger(logger);
  setNativeTokenService(nativeTokenService);
}
