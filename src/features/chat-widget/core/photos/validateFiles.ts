import { plural } from '../messages/plural';

/** A photo that the customer has picked. */
type File = { type: string; size: number };

/** Sizes are in bytes. A limit that is missing or 0 doesn't apply. */
export type FileLimits = {
  acceptTypes?: readonly string[];
  maxFiles?: number;
  maxSize?: number;
  maxTotalSize?: number;
};

type FileError =
  | { code: 'FILE_INVALID_TYPE'; constraint: string; value: string }
  | { code: 'FILE_INVALID_MAX_SIZE'; constraint: number; value: number }
  | { code: 'FILE_TOTAL_SIZE_EXCEEDED' | 'FILE_TOTAL_FILES_EXCEEDED'; constraint: number };

export type RejectedFile<Picked extends File = File> = { file: Picked; errors: FileError[] };

/** Some browsers use this type for dropped files instead of their real one. */
const unknownType = 'application/x-moz-file';

/** The errors of a single file, regardless of the others. */
function errorsOf({ type, size }: File, { acceptTypes, maxSize }: FileLimits): FileError[] {
  const errors: FileError[] = [];
  if (acceptTypes && type !== unknownType && !acceptTypes.includes(type))
    errors.push({ code: 'FILE_INVALID_TYPE', constraint: acceptTypes.join(','), value: type });
  if (maxSize && size > maxSize)
    errors.push({ code: 'FILE_INVALID_MAX_SIZE', constraint: maxSize, value: size });
  return errors;
}

/** Selects files to add to those already attached. Rejected ones don't count towards the limits. */
export function validateFiles<Picked extends File>(
  files: readonly Picked[],
  limits: FileLimits,
  { totalFiles = 0, totalSize = 0 }: { totalFiles?: number; totalSize?: number } = {},
): [accepted: Picked[], rejected: RejectedFile<Picked>[]] {
  const { maxFiles, maxTotalSize } = limits;
  const accepted: Picked[] = [];
  const rejected: RejectedFile<Picked>[] = [];
  let size = totalSize;

  const check = (file: Picked): FileError[] => {
    if (maxFiles && totalFiles + accepted.length >= maxFiles)
      return [{ code: 'FILE_TOTAL_FILES_EXCEEDED', constraint: maxFiles }];
    const errors = errorsOf(file, limits);
    if (errors.length === 0 && maxTotalSize && size + file.size > maxTotalSize)
      return [{ code: 'FILE_TOTAL_SIZE_EXCEEDED', constraint: maxTotalSize }];
    return errors;
  };
  for (const file of files) {
    const errors = check(file);
    if (errors.length > 0) {
      rejected.push({ file, errors });
      continue;
    }
    accepted.push(file);
    size += file.size;
  }
  return [accepted, rejected];
}

/** Divides by 1024 `power` times. The result has at most one decimal, and is always rounded down. */
export const byteToXByte = (bytes: number, power: number) => Math.floor((bytes / 1024 ** power) * 10) / 10;
export const byteToMbyte = (bytes: number) => byteToXByte(bytes, 2);

function describe(error: FileError): string {
  switch (error.code) {
    case 'FILE_INVALID_TYPE':
      return 'Можно прикреплять только картинки';
    case 'FILE_INVALID_MAX_SIZE':
      return `Максимальный размер файла ${byteToMbyte(error.constraint)}Мб`;
    case 'FILE_TOTAL_SIZE_EXCEEDED':
      return `Максимальный размер всех файлов ${byteToMbyte(error.constraint)}Мб`;
    case 'FILE_TOTAL_FILES_EXCEEDED': {
      const files = plural(error.constraint, ['файла', 'файлов', 'файлов']);
      return `Прикрепить за раз можно не больше ${error.constraint} ${files}`;
    }
  }
}

/** The message about rejected files. Each reason appears once. */
export function getFilesValidationErrorMessage(rejected: readonly RejectedFile[]) {
  const count = rejected.length;
  const firstOfEach = new Map<string, FileError>();
  for (const error of rejected.flatMap(({ errors }) => errors))
    if (!firstOfEach.has(error.code)) firstOfEach.set(error.code, error);
  return {
    title: `Не удалось прикрепить ${count} ${plural(count, ['файл', 'файла', 'файлов'])}`,
    details: [...firstOfEach.values()].map(describe),
  };
}
