import { File, Paths } from 'expo-file-system';

/**
 * Deletes the copy that a picker made for the app. Leaves anything else alone, such as the customer's original
 * picture.
 */
export function deleteCopy(uri: string): void {
  const copy = new File(uri);
  if (uri.startsWith(Paths.cache.uri) && copy.exists) copy.delete();
}
