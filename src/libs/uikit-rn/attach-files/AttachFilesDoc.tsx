import { StyleSheet } from 'react-native';
import { Icon24FiFileText } from '../icons';
import { DeprecatedTypography } from '../text/DeprecatedTypography';
import { TOKENS } from '../tokens';
import { BaseBox, type TileProps } from './BaseBox';
import { shortFileName } from './fileNames';

const { colors, spaces } = TOKENS;

export type DocProps = TileProps & { filename: string };

export function AttachFilesDoc({ filename, ...tile }: DocProps) {
  const icon =
    tile.size === 's'
      ? { width: 17, height: 17, testID: 'uiAttachFilesDocIconS' }
      : { width: 26, height: 25, testID: 'uiAttachFilesDocIconM' };
  return (
    <BaseBox accessibilityLabel={filename} {...tile}>
      <Icon24FiFileText {...icon} color={colors.g500} style={styles.faint} />
      <DeprecatedTypography
        testID="uiAttachFilesDocName"
        size="s"
        color="g500"
        style={[styles.faint, styles.name]}
      >
        {shortFileName(filename, tile.size)}
      </DeprecatedTypography>
    </BaseBox>
  );
}

const styles = StyleSheet.create({
  faint: { opacity: 0.5 },
  name: { marginTop: spaces[1], width: '85%', textAlign: 'center' },
});
