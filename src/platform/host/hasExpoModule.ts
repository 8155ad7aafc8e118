import { TurboModuleRegistry } from 'react-native';

type Host = { expo?: { modules?: Record<string, unknown> } };
type Installer = { installModules?: () => void };

/**
 * Whether the host has the native half of an Expo package. Check it before the package is first used: without that half
 * the package throws while it loads, and an error inside `require` crashes the app even if it is caught.
 */
export function hasExpoModule(name: string): boolean {
  const host = globalThis as Host;
  if (!host.expo) (TurboModuleRegistry.get('ExpoModulesCore') as Installer | null)?.installModules?.();
  return Boolean(host.expo?.modules?.[name]);
}
