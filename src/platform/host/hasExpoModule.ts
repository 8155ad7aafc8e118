import { TurboModuleRegistry } from 'react-native';

type Host = { expo?: { modules?: Record<string, unknown> } };
type Installer = { installModules?: () => void };

/**
 * Whether the host has the native part of an Expo package. Check this before you first use the package: without the
 * native part it throws while loading, and an error inside `require` crashes the app even if it is caught.
 */
export function hasExpoModule(name: string): boolean {
  const host = globalThis as Host;
  if (!host.expo) (TurboModuleRegistry.get('ExpoModulesCore') as Installer | null)?.installModules?.();
  return Boolean(host.expo?.modules?.[name]);
}
