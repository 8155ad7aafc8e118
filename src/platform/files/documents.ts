import { getDocumentAsync } from 'expo-document-picker';
import { Platform } from 'react-native';
import { PickerError } from './PickerError';
import { mimeTypesToPickerFormats } from './pickerFormats';
import type { PickedDocument } from './types';

const system = Platform.OS;

export const documents = {
  /** Without MIME types, the customer may pick any file. */
  async pick({ multiple = false, mimeTypes = [] as string[] }): Promise<PickedDocument[]> {
    const formats = mimeTypesToPickerFormats(mimeTypes, system);
    const type = formats.length > 0 ? formats : '*/*';
    const { assets } = await getDocumentAsync({ multiple, type, base64: false });
    if (!assets) throw new PickerError('E_PICKER_CANCELLED');
    return assets.map(({ uri, name, mimeType, size }) => ({
      uri: system === 'ios' ? decodeURIComponent(uri) : uri,
      name,
      // Android returns null if the document's provider doesn't know the type.
      type: mimeType ?? 'application/octet-stream',
      size: size ?? 0,
    }));
  },
};
