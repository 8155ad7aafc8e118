import { File, Paths } from 'expo-file-system';

/** Deletes the copy that a picker has made for the app. Anything else, like the customer's own picture, is left alone. */
export function deleteCopy(uri: string): void {
  const copy = new File(uri);
  if (uri.startsWith(Paths.cache.uri) && copy.exists) copy.delete();
}
