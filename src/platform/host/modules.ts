import { type TurboModule, TurboModuleRegistry } from 'react-native';
import type { HostAppModule, HostTokenModule } from './types';

/** Replaces a module that the host lacks. Every use of it throws an error that tells a developer what to do. */
const missing = (title: string) =>
  new Proxy({} as never, {
    get() {
      throw new Error(
        `The ${title} package doesn't seem to be linked. On iOS, install the native dependencies. Rebuild the app ` +
          'after the package was installed, and do not run it in a managed environment without own native code.',
      );
    },
  });

const tokenOfHost = TurboModuleRegistry.get<HostTokenModule & TurboModule>('VoverONativeToken');
const appOfHost = TurboModuleRegistry.get<HostAppModule & TurboModule>('AppControllManager');

export const isHostLinked = tokenOfHost !== null;
export const tokenModule: HostTokenModule = tokenOfHost ?? missing('native token');
export const appModule: HostAppModule = appOfHost ?? missing('app control');
