import { File, Paths } from 'expo-file-system';
import { inTodaysFolder } from './appFolder';

/** Where the file of this address is now; nothing when it is gone, or was never one of this device. */
export async function findFile(uri: string): Promise<string | undefined> {
  if (!/^(file|content):/.test(uri)) return undefined;
  return [uri, inTodaysFolder(uri, Paths.cache.uri)].find((place) => new File(place).exists);
}
