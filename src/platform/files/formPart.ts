import type { FileRecord } from './types';

/** React Native accepts such a record as a file in a form, although its types don't say so. */
export const toFormPart = async (file: Blob | FileRecord): Promise<Blob> => file as Blob;
