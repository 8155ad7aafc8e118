import { File, Paths } from 'expo-file-system';
import { inTodaysFolder } from './appFolder';

/** The file's present address. Undefined if it is gone, or was never on this device. */
export async function findFile(uri: string): Promise<string | undefined> {
  if (!/^(file|content):/.test(uri)) return undefined;
  return [uri, inTodaysFolder(uri, Paths.cache.uri)].find((place) => new File(place).exists);
}
