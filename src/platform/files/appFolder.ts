const appFolder = /^file:\/\/.*?\/Application\/[^/]+\//;

/**
 * An iPhone moves the app's folder with every update, so addresses from before no longer work. Returns where such a
 * file is now; `known` is any address in the present folder.
 */
export const inTodaysFolder = (uri: string, known: string): string =>
  uri.replace(appFolder, (old) => appFolder.exec(known)?.[0] ?? old);
