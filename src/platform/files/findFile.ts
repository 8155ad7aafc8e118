import { File, Paths } from 'expo-file-system';
import { inTodaysFolder } from './appFolder';

/** The system gives 0 as the size of a file that can't be read. */
function isReadable(place: string): boolean {
  const { exists, size } = new File(place);
  return exists && size !== 0;
}

/** The file's present address. Undefined if it is gone or empty, or was never on this device. */
export async function findFile(uri: string): Promise<string | undefined> {
  if (!/^(file|content):/.test(uri)) return undefined;
  return [uri, inTodaysFolder(uri, Paths.cache.uri)].find(isReadable);
}
