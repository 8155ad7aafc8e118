import { Icon24FiFileText } from '../icons';
import { DeprecatedTypography } from '../text/DeprecatedTypography';
import { createStyleSheet, useStyleSheet } from '../theme';
import { BaseBox, type TileProps } from './BaseBox';
import { shortFileName } from './fileNames';

export type DocProps = TileProps & { filename: string };

export function AttachFilesDoc({ filename, ...tile }: DocProps) {
  const styles = useStyleSheet(sheet);
  const icon =
    tile.size === 's'
      ? { width: 17, height: 17, testID: 'uiAttachFilesDocIconS' }
      : { width: 26, height: 25, testID: 'uiAttachFilesDocIconM' };
  return (
    <BaseBox aria-label={filename} {...tile}>
      <Icon24FiFileText {...icon} style={styles.faint} />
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

const sheet = createStyleSheet(({ theme: { spaces } }) => ({
  faint: { opacity: 0.5 },
  name: { marginTop: spaces[1], width: '85%', textAlign: 'center' },
}));
