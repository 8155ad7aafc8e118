import { Icon16Plus, Icon24Plus } from '../icons';
import { DeprecatedTypography, type DeprecatedTypographyProps } from '../text/DeprecatedTypography';
import { createStyleSheet, useStyleSheet } from '../theme';
import { BaseBox, type TileProps } from './BaseBox';

export type PlusProps = TileProps & { helpText?: string; textProps?: DeprecatedTypographyProps };

export function AttachFilesPlus({ helpText = 'Добавить фото', textProps, ...tile }: PlusProps) {
  const styles = useStyleSheet(sheet);
  return (
    <BaseBox
      {...tile}
      testID="uiAttachFilesPlusPressable"
      additionalDefaultContentWrapperStyles={[styles.background, tile.additionalDefaultContentWrapperStyles]}
    >
      {tile.size === 's' ? (
        <Icon16Plus testID="uiAttachFilesPlusIconS" style={styles.faint} />
      ) : (
        <Icon24Plus testID="uiAttachFilesPlusIconM" style={styles.faint} />
      )}
      <DeprecatedTypography
        size="s"
        semibold
        color="g500"
        {...textProps}
        style={[styles.faint, styles.text, textProps?.style]}
      >
        {helpText}
      </DeprecatedTypography>
    </BaseBox>
  );
}

const sheet = createStyleSheet(({ theme: { colors, spaces } }) => ({
  background: { borderWidth: 1.4, borderStyle: 'dashed', borderColor: colors.g400 },
  faint: { opacity: 0.5 },
  text: { marginTop: spaces[1], marginHorizontal: spaces[2], textAlign: 'center' },
}));
