const appFolder = /^file:\/\/.*?\/Application\/[^/]+\//;

/**
 * iPhones move the app's folder with every update, so old file addresses stop working. Returns the file's current
 * address. `known` is any address in the current folder.
 */
export const inTodaysFolder = (uri: string, known: string): string =>
  uri.replace(appFolder, (old) => appFolder.exec(known)?.[0] ?? old);
