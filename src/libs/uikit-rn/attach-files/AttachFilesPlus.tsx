import { StyleSheet } from 'react-native';
import { Icon16Plus, Icon24Plus } from '../icons';
import { DeprecatedTypography, type DeprecatedTypographyProps } from '../text/DeprecatedTypography';
import { TOKENS } from '../tokens';
import { BaseBox, type TileProps } from './BaseBox';

const { colors, spaces } = TOKENS;

export type PlusProps = TileProps & { helpText?: string; textProps?: DeprecatedTypographyProps };

export function AttachFilesPlus({ helpText = 'Добавить фото', textProps, ...tile }: PlusProps) {
  return (
    <BaseBox
      {...tile}
      testID="uiAttachFilesPlusPressable"
      additionalDefaultContentWrapperStyles={[styles.ground, tile.additionalDefaultContentWrapperStyles]}
    >
      {tile.size === 's' ? (
        <Icon16Plus testID="uiAttachFilesPlusIconS" color={colors.g500} style={styles.faint} />
      ) : (
        <Icon24Plus testID="uiAttachFilesPlusIconM" color={colors.g500} style={styles.faint} />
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

const styles = StyleSheet.create({
  ground: { borderWidth: 1.4, borderStyle: 'dashed', borderColor: colors.g400 },
  faint: { opacity: 0.5 },
  text: { marginTop: spaces[1], marginHorizontal: spaces[2], textAlign: 'center' },
});
