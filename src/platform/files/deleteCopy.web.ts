/** Lets the browser free a picked file. */
export const deleteCopy = (uri: string): void => URL.revokeObjectURL(uri);
