const appFolder = /^file:\/\/.*?\/Application\/[^/]+\//;

/**
 * An iPhone moves the app's folder when it updates the app, and addresses from before are out of date. Gives where such a
 * file is now; `known` is any address in the folder of today.
 */
export const inTodaysFolder = (uri: string, known: string): string =>
  uri.replace(appFolder, (old) => appFolder.exec(known)?.[0] ?? old);
