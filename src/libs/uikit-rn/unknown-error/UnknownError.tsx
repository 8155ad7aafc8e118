import type { ReactNode } from 'react';
import { Image, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { NBSP } from '@core/russian';
import { AnnouncedHeading } from '../announcement/AnnouncedText';
import { BrokenVaseImage, DogImage, GearImage, SadManImage, ToolsImage } from '../pictures';
import { DeprecatedTypography } from '../text/DeprecatedTypography';

export type UnknownErrorImage = 'gear' | 'tools' | 'sadMan' | 'dog' | 'brokenVase';

const getPicture = (image: UnknownErrorImage) => {
  if (image === 'tools') return { source: ToolsImage, width: 128 };
  if (image === 'sadMan') return { source: SadManImage, width: 128 };
  if (image === 'dog') return { source: DogImage, width: 165 };
  if (image === 'brokenVase') return { source: BrokenVaseImage, width: 141 };
  return { source: GearImage, width: 128 };
};

const HELP = `Проверьте соединение с${NBSP}интернетом и${NBSP}попробуйте еще${NBSP}раз`;

type UnknownErrorProps = {
  image?: UnknownErrorImage;
  title?: string;
  helpText?: string;
  hideHelpText?: boolean;
  /** Centres the message in the available height. */
  centered?: boolean;
  /** While this is true, another try is running. If it fails, the title is announced again. */
  isTrying?: boolean;
  /** Buttons that may help. */
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
};

/** Shown instead of content that has failed. */
export function UnknownError({
  image = 'gear',
  title = 'У нас что-то сломалось',
  helpText = HELP,
  hideHelpText = false,
  centered = true,
  isTrying,
  children,
  style,
}: UnknownErrorProps) {
  const { source, width } = getPicture(image);
  return (
    <View style={[centered && styles.filling, style]}>
      <View style={[styles.container, centered && styles.centered]}>
        <Image source={source} style={[styles.picture, { width }]} />
        <AnnouncedHeading isQuiet={isTrying} style={styles.text}>
          {title}
        </AnnouncedHeading>
        {!hideHelpText && (
          <DeprecatedTypography color="g450" style={[styles.text, styles.help]}>
            {helpText}
          </DeprecatedTypography>
        )}
        {children && <View style={styles.actions}>{children}</View>}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  filling: { flex: 1 },
  container: { width: '100%', maxWidth: 300, alignSelf: 'center', alignItems: 'center' },
  centered: { flex: 1, justifyContent: 'center' },
  picture: { height: 128, marginBottom: 28 },
  text: { textAlign: 'center' },
  help: { marginTop: 8 },
  actions: { alignSelf: 'stretch', marginTop: 32 },
});
