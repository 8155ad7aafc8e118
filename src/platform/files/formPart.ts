import type { FileRecord } from './types';

/** React Native's forms take such a record for a file; its types do not say so. */
export const toFormPart = async (file: Blob | FileRecord): Promise<Blob> => file as Blob;
