import { File, Paths } from 'expo-file-system';
import { inTodaysFolder } from './appFolder';

/** The system reports size 0 for files that can't be read. */
function isReadable(place: string): boolean {
  const { exists, size } = new File(place);
  return exists && size !== 0;
}

/** The file's current address, or undefined if it is gone, empty, or was never on this device. */
export async function findFile(uri: string): Promise<string | undefined> {
  if (!/^(file|content):/.test(uri)) return undefined;
  return [uri, inTodaysFolder(uri, Paths.cache.uri)].find(isReadable);
}
