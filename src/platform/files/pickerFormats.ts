/** What the picker of an iPhone can be asked for. */
const iosFormats = [
  '*/*',
  'audio/*',
  'image/*',
  'text/*',
  'video/*',
  'application/json',
  'application/msword',
  'application/pdf',
  'application/rtf',
  'application/vnd.ms-excel',
  'application/vnd.ms-powerpoint',
  'application/vnd.openxmlformats-officedocument.presentationml.presentation',
  'application/vnd.openxmlformats-officedocument.spreadsheetml.sheet',
  'application/vnd.openxmlformats-officedocument.wordprocessingml.document',
  'application/zip',
];

/**
 * Android and browsers take any MIME type. On an iPhone this returns each of the formats above that includes a wanted
 * type.
 */
export function mimeTypesToPickerFormats(mimeTypes: string[], system: string): string[] {
  if (system !== 'ios') return mimeTypes;
  return iosFormats.filter((format) => {
    const beginning = format.split('*')[0]!;
    return beginning !== '' && mimeTypes.some((wanted) => wanted.startsWith(beginning));
  });
}
