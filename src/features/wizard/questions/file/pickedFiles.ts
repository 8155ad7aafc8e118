import type { SelectedFile } from '@libs/files';
import { type AnswerFile, FILE_TYPE_ENUMS } from '../../model';

const BYTES_IN_MB = 1024 ** 2;

/** Rounded to two decimals. */
export const bytesToMB = (bytes: number): number => Math.round((bytes / BYTES_IN_MB) * 100) / 100;

const isImage = (mimeType: string | undefined): boolean => Boolean(mimeType?.startsWith('image'));

/** The type as named in analytics. */
export const getFileTypeFromMime = (mimeType: string | undefined): 'photo' | 'document' =>
  isImage(mimeType) ? 'photo' : 'document';

type Limits = { maxFileSizeMB: number; maxCountFiles: number };
/** The result for a picked file. The rejection reason contains no file name, because analytics uses it. */
type PickedFile =
  | { mimeType: string; answer: AnswerFile }
  | { mimeType: string; reason: string; message: string };

/** Silently skips files that are already attached. */
export function mapFilesToFileAnswers(
  files: readonly SelectedFile[],
  attached: readonly AnswerFile[],
  { maxFileSizeMB, maxCountFiles }: Limits,
): PickedFile[] {
  let count = attached.length;
  return files
    .filter(({ uri }) => !attached.some(({ url }) => url === uri))
    .map(({ uri, name, size, mimeType }) => {
      if (bytesToMB(size) > maxFileSizeMB) {
        const tooLarge = `превышает допустимые ${maxFileSizeMB}мб.`;
        return {
          mimeType,
          reason: `Размер фотографии ${tooLarge}`,
          message: `Размер фотографии ${name} ${tooLarge}`,
        };
      }
      if (count >= maxCountFiles) {
        const reason = `Максимальное количество файлов не должно быть больше ${maxCountFiles} шт.`;
        return { mimeType, reason, message: reason };
      }
      count += 1;
      const fileType = isImage(mimeType) ? FILE_TYPE_ENUMS.IMAGE : FILE_TYPE_ENUMS.DOCUMENT;
      return { mimeType, answer: { url: uri, fileName: name, fileType, type: 'AnswerFile' } };
    });
}
