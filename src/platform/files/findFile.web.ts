import { readFile } from './readFile';

/** A picked file exists until its page is closed. */
export async function findFile(uri: string): Promise<string | undefined> {
  if (!/^(blob|data):/.test(uri)) return undefined;
  return readFile(uri).then(
    () => uri,
    () => undefined,
  );
}
