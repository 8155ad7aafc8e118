import { Icon24Warning } from '../icons';
import { DeprecatedTypography } from '../text/DeprecatedTypography';
import { createStyleSheet, useStyleSheet } from '../theme';
import { BaseBox, type TileProps } from './BaseBox';

export function AttachFilesError(props: TileProps) {
  const styles = useStyleSheet(sheet);
  const [width, height] = props.size === 'm' ? [22, 19] : [14, 13];
  return (
    <BaseBox {...props} additionalDefaultContentWrapperStyles={styles.background}>
      <Icon24Warning width={width} height={height} style={styles.faint} />
      <DeprecatedTypography
        testID="uiAttachFilesErrorText"
        size="s"
        semibold
        color="error500"
        style={[styles.text, styles.faint]}
      >
        Ошибка загрузки
      </DeprecatedTypography>
    </BaseBox>
  );
}

const sheet = createStyleSheet(({ theme: { colors, spaces } }) => ({
  background: { backgroundColor: colors.error100 },
  faint: { opacity: 0.5 },
  text: { marginTop: spaces[1], textAlign: 'center' },
}));
