import { ScrollView, type StyleProp, View, type ViewStyle } from 'react-native';
import { FILE_TYPE_ENUMS } from '@features/wizard';
import { AttachFiles, createStyleSheet, useStyleSheet } from '@libs/uikit-rn';
import { markSensitive } from '@platform/monitoring';
import type { SummaryFileBlockAnswerFragment } from '../api/Summary.generated';
import type { SummaryFile } from '../data/summary';
import { DefaultAnswer } from './DefaultAnswer';
import { AnswerSkeleton, useSkeleton } from './skeleton';

type FileAnswerProps = SummaryFileBlockAnswerFragment & {
  title: string;
  invalid: boolean;
  disabled: boolean;
  containerStyle?: StyleProp<ViewStyle>;
  onPress: () => void;
};

/** Photos and documents. They are added and removed in the questionnaire, which every tile opens. */
export function FileAnswer({ files, placeholder, title, ...answer }: FileAnswerProps) {
  const styles = useStyleSheet(sheet);
  const isHidden = useSkeleton();
  const { hasPersonalData, invalid, disabled, containerStyle, onPress } = answer;
  if (!files?.length) return <DefaultAnswer {...answer} title={placeholder || title} />;

  const renderFileCard = ({ fileName, fileType, url }: SummaryFile, index: number) => {
    const tile = { size: 's', onPress, style: styles.tile } as const;
    const key = url || index;
    return fileType === FILE_TYPE_ENUMS.IMAGE ? (
      <AttachFiles key={key} type="preview" imgPreview={{ uri: url ?? '' }} {...tile} />
    ) : (
      <AttachFiles key={key} type="doc" backgroundMode="white" filename={fileName ?? ''} {...tile} />
    );
  };
  return (
    <View ref={hasPersonalData ? markSensitive : undefined}>
      <ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        style={[
          styles.strip,
          invalid && styles.invalid,
          disabled && styles.disabled,
          isHidden && styles.hidden,
          containerStyle,
        ]}
        contentContainerStyle={styles.tiles}
      >
        <AttachFiles
          type="plus"
          size="s"
          helpText={'Фото\nили файл'}
          textProps={{ style: styles.wide }}
          onPress={onPress}
          style={styles.tile}
        />
        {files.map(renderFileCard)}
      </ScrollView>
      <AnswerSkeleton containerStyle={[styles.skeleton, containerStyle]} />
    </View>
  );
}

const sheet = createStyleSheet(({ theme: { colors, radii, spaces } }) => ({
  strip: { borderRadius: radii.m, borderCurve: 'continuous', backgroundColor: colors.g200 },
  invalid: { backgroundColor: colors.error100 },
  disabled: { opacity: 0.5 },
  hidden: { opacity: 0 },
  tiles: { flexDirection: 'row', paddingHorizontal: spaces[4], paddingVertical: spaces[5] },
  tile: { margin: spaces[1] },
  wide: { width: '100%', textAlign: 'center' },
  skeleton: { borderRadius: radii.m },
}));
