import { type TurboModule, TurboModuleRegistry } from 'react-native';
import { keepLaunchLinkForgotten } from '../links';
import type { HostAppModule, HostTokenModule } from './types';

/** Stands in for a module the host lacks. Any use throws an error that tells developers what to do. */
const missing = (title: string) =>
  new Proxy({} as never, {
    get() {
      throw new Error(
        `The ${title} package doesn't seem to be linked. On iOS, install the native dependencies. Rebuild the app ` +
          'after the package was installed, and do not run it in a managed environment without own native code.',
      );
    },
  });

/** A host made by `expo prebuild` can restart the scripts by itself. */
type ExpoHost = { expo?: { reloadAppAsync?(reason: string): Promise<void> } };
const appOfExpo: HostAppModule = {
  reloadAppBundle() {
    const { expo } = globalThis as ExpoHost;
    if (expo?.reloadAppAsync) void expo.reloadAppAsync('The app asks for it');
    else (missing('app control') as HostAppModule).reloadAppBundle();
  },
};

const tokenOfHost = TurboModuleRegistry.get<HostTokenModule & TurboModule>('VoverONativeToken');
const appOfHost = TurboModuleRegistry.get<HostAppModule & TurboModule>('AppControllManager');

export const isHostLinked = tokenOfHost !== null;
export const tokenModule: HostTokenModule = tokenOfHost ?? missing('native token');
export const appModule: HostAppModule = {
  reloadAppBundle() {
    keepLaunchLinkForgotten();
    (appOfHost ?? appOfExpo).reloadAppBundle();
  },
};
