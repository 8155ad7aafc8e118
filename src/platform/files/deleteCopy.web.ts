/** Lets the browser forget a picked file. */
export const deleteCopy = (uri: string): void => URL.revokeObjectURL(uri);
