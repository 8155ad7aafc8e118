import { useState } from 'react';
import { View } from 'react-native';
import { useOwnSheet } from '@libs/navigation';
import { AttachFiles, createStyleSheet, useStyleSheet } from '@libs/uikit-rn';
import { markSensitive } from '@platform/monitoring';
import { type AnswerFile, answersOf, DOMAINS, FILE_TYPE_ENUMS } from '../../model';
import { useWizardData } from '../../player/wizardData';
import type { WidgetOf } from '../questionWidget';
import { NewFile } from './NewFile';
import { useFileHelpers } from './useFileHelpers';
import { useFilteredFiles } from './useFilteredFiles';
import { WizardFilesPreview } from './WizardFilesPreview';

const FILES_PER_ROW = 3;

const isImage = ({ fileType }: AnswerFile): boolean => fileType === FILE_TYPE_ENUMS.IMAGE;

/** Asks for photos and documents. They stay on the phone until the order is published. */
export function FileQuestion(props: WidgetOf<'File'>) {
  const { values, maxCountFiles, allowedFormats, fileTypes, hasPersonalData, analyticsAction } = props;
  const styles = useStyleSheet(sheet);
  const { found, isGone } = useFilteredFiles(answersOf(values, 'AnswerFile'));
  const { uploadFiles, removeFile } = useFileHelpers({ ...props, isGone });
  const canDeleteFiles = useWizardData().settings.parameters.domain === DOMAINS.UK;
  const gallery = useOwnSheet('wizardGallery');
  const [openIndex, setOpenIndex] = useState(0);

  return (
    <View ref={hasPersonalData ? markSensitive : undefined} style={styles.files}>
      {values.length < maxCountFiles && (
        <View style={styles.file}>
          <NewFile
            allowedFormats={allowedFormats}
            fileTypes={fileTypes}
            onItemsSelected={uploadFiles}
            analyticsAction={analyticsAction}
          />
        </View>
      )}
      {found.map(({ answer, place }, index) => {
        const { url, fileName } = answer;
        const isPhoto = isImage(answer);
        // Photos can always be removed in the gallery, but tapping a document doesn't open it.
        const tile = { hasCloseButton: canDeleteFiles || !isPhoto, onClose: () => void removeFile(url) };
        const isSecond = found.findIndex((file) => file.answer.url === url) < index;
        return (
          <View key={isSecond ? `${url} ${index}` : url} style={styles.file}>
            {isPhoto ? (
              <AttachFiles
                type="preview"
                imgPreview={{ uri: place }}
                onPress={() => {
                  setOpenIndex(index);
                  gallery.open();
                }}
                {...tile}
              />
            ) : (
              <AttachFiles type="doc" filename={fileName} {...tile} />
            )}
          </View>
        );
      })}
      <WizardFilesPreview
        name={gallery.name}
        files={found.map(({ answer, place }) => ({
          url: place,
          documentName: isImage(answer) ? undefined : answer.fileName,
        }))}
        initialIndex={openIndex}
        hasPersonalData={Boolean(hasPersonalData)}
        onItemRemoved={(index) => {
          const file = found[index];
          if (file) void removeFile(file.answer.url);
        }}
      />
    </View>
  );
}

const gap = 8;
const sheet = createStyleSheet(() => ({
  files: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    rowGap: 2 * gap,
    marginTop: 16,
    marginHorizontal: -gap / 2,
  },
  file: { width: `${100 / FILES_PER_ROW}%`, paddingHorizontal: gap / 2 },
}));
