import { TurboModuleRegistry } from 'react-native';

type Host = { expo?: { modules?: Record<string, unknown> } };
type Installer = { installModules?: () => void };

/**
 * Whether the host has the native half of an Expo package. Without it the package throws while it loads, and what throws
 * in a require at run time counts as fatal, whatever catches it. So ask before its first use.
 */
export function hasExpoModule(name: string): boolean {
  const host = globalThis as Host;
  if (!host.expo) (TurboModuleRegistry.get('ExpoModulesCore') as Installer | null)?.installModules?.();
  return Boolean(host.expo?.modules?.[name]);
}
