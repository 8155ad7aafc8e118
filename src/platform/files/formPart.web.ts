import { readFile } from './readFile';
import type { FileRecord } from './types';

export const toFormPart = async (file: Blob | FileRecord): Promise<Blob> =>
  file instanceof Blob ? file : new File([await readFile(file.uri)], file.name, { type: file.type });
