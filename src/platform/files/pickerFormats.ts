/** The formats an iPhone's picker can filter by. */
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
 * Android and browsers accept any MIME type. For an iPhone, returns every format above that includes one of the
 * requested types.
 */
export function mimeTypesToPickerFormats(mimeTypes: string[], system: string): string[] {
  if (system !== 'ios') return mimeTypes;
  return iosFormats.filter((format) => {
    const beginning = format.split('*')[0]!;
    return beginning !== '' && mimeTypes.some((wanted) => wanted.startsWith(beginning));
  });
}
