import type { FileRecord } from './types';

/** React Native's forms accept such a record as a file, although its types do not say so. */
export const toFormPart = async (file: Blob | FileRecord): Promise<Blob> => file as Blob;
