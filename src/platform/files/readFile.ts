/** Fails if there is no file at this address. */
export const readFile = async (uri: string): Promise<Blob> => (await fetch(uri)).blob();
