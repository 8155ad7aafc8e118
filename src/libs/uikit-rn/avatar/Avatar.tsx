import { type StyleProp, View, type ViewStyle } from 'react-native';
import { WithHole } from '@platform/masked';
import { createStyleSheet, useStyleSheet } from '../theme';
import { AvatarPicture, type PictureProps } from './AvatarPicture';
import { EmptyAvatar } from './EmptyAvatar';
import type { AvatarFrame } from './frame';
import { dotHole, dotPlace, getWidthAndHeightValue } from './sizes';

type AvatarProps = PictureProps &
  AvatarFrame & {
    /** Without an address, shows a placeholder. */
    img?: { uri?: string } | null;
    /** Shows that the person is online. */
    greenDot?: boolean;
    /** Shows that there is something unread. */
    redDot?: boolean;
    style?: StyleProp<ViewStyle>;
  };

/** A person's picture. All other props are passed to the image. */
export function Avatar(props: AvatarProps) {
  const styles = useStyleSheet(sheet);
  const {
    img,
    size,
    circled,
    borderWidth,
    borderColor,
    greenDot = false,
    redDot = false,
    style,
    ...image
  } = props;
  const frame = { size, circled, borderWidth, borderColor };
  const content = (
    <>
      {img?.uri ? <AvatarPicture {...image} img={img} frame={frame} /> : <EmptyAvatar {...frame} />}
      {redDot && (
        <View style={styles.unread}>
          <View style={styles.unreadCore} />
        </View>
      )}
    </>
  );
  const dot = dotPlace(frame);
  return (
    <View style={[styles.container, style]}>
      {greenDot ? (
        <View>
          <WithHole {...getWidthAndHeightValue(frame)} hole={dotHole(frame)}>
            {content}
          </WithHole>
          <View
            testID="uiGreenDot"
            style={[
              styles.online,
              { width: dot.width, height: dot.width, right: dot.offset, bottom: dot.offset },
            ]}
          />
        </View>
      ) : (
        <View>{content}</View>
      )}
    </View>
  );
}

const sheet = createStyleSheet(({ theme: { colors } }) => ({
  container: { alignItems: 'center' },
  online: { position: 'absolute', borderRadius: 100, backgroundColor: colors.success500 },
  unread: {
    position: 'absolute',
    right: 0,
    top: 0,
    width: 12,
    height: 12,
    borderRadius: 6,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.g100,
  },
  unreadCore: { width: 8, height: 8, borderRadius: 4, backgroundColor: colors.veltoBrand },
}));
