import { useState } from 'react';
import { Image, Modal, View } from 'react-native';
import { plainLogger } from '@core/logger';
import { Button, Typography } from '@libs/uikit-rn';
import { FilePicker, PhotoCropper, type SelectedFile } from '.';

function Pick({ cropping = false }) {
  const [isOpen, setOpen] = useState(false);
  const [files, setFiles] = useState<SelectedFile[]>([]);
  return (
    <View style={{ gap: 16 }}>
      <Button color="g200" onPress={() => setOpen(true)}>
        Прикрепить
      </Button>
      {files.map(({ name, uri, size, mimeType }) => (
        <View key={uri} style={{ gap: 8 }}>
          <Typography role="status">{`${name}, ${mimeType}, ${size} Б`}</Typography>
          {mimeType.startsWith('image') && (
            <Image source={{ uri }} aria-label={name} style={{ width: 150, height: 200 }} />
          )}
        </View>
      ))}
      {isOpen && (
        <Modal transparent>
          <FilePicker
            logger={plainLogger}
            allowDocuments
            allowMultiple={!cropping}
            cropping={cropping}
            mimeTypes={['application/pdf']}
            onSelected={setFiles}
            onClosed={() => setOpen(false)}
          />
          {cropping && <PhotoCropper />}
        </Modal>
      )}
    </View>
  );
}

export const Several = () => <Pick />;
export const Cropped = () => <Pick cropping />;
