import { Pressable, View } from 'react-native';
import Animated, { interpolate, useAnimatedStyle } from 'react-native-reanimated';
import { createStyleSheet, getLayoutWidth, Icon24ChevronUp, useStyleSheet, useTheme } from '@libs/uikit-rn';
import { CHEVRON_UP_ICON_SIZE, EYE_SIZE } from '../constants';
import { StatusIcon } from '../status-icon/StatusIcon';
import { statusIcons } from '../status-icon/statusIcons';
import { SmallCardMask } from './SmallCardMask';
import { StatusText, type StatusTextProps } from './StatusText';
import {
  ICON_GAP,
  ICON_OPEN_VERTICAL_PADDING,
  ICON_VERTICAL_PADDING,
  type SmallCardHandlers,
} from './useSmallCardAnimation';

export type DefaultSmallCardProps = StatusTextProps &
  Pick<
    SmallCardHandlers,
    | 'contentOpacity'
    | 'contentWidth'
    | 'isAside'
    | 'maxContentWidth'
    | 'opacity'
    | 'translateX'
    | 'translateY'
  > & {
    iconType: string | null;
    /** Whether the pill is expanded into the card. */
    isOpen: boolean;
    onContentWidthChange: (width: number) => void;
    onPress: () => void;
  };

export function DefaultSmallCard({
  contentOpacity,
  contentWidth,
  isAside,
  maxContentWidth,
  opacity,
  translateX,
  translateY,
  isOpen,
  onContentWidthChange,
  onPress,
  ...status
}: DefaultSmallCardProps) {
  const styles = useStyleSheet(sheet);
  const { colors } = useTheme();
  const { runningAction, circleProgressHandlers } = status;
  const iconType = status.iconType ?? '';
  const pill = useAnimatedStyle(() => ({
    opacity: opacity.get(),
    pointerEvents: opacity.get() > 0 ? 'auto' : 'none',
    transform: [{ translateX: translateX.get() }, { translateY: translateY.get() }],
  }));
  const icon = useAnimatedStyle(() => ({
    paddingLeft: interpolate(
      contentOpacity.get(),
      [0, 1],
      [ICON_VERTICAL_PADDING, ICON_OPEN_VERTICAL_PADDING],
    ),
  }));
  const content = useAnimatedStyle(() => ({ width: contentWidth.get(), opacity: contentOpacity.get() }));
  return (
    <Animated.View style={pill}>
      <Pressable
        role="button"
        aria-expanded={isOpen}
        aria-label={isAside ? (status.status ?? undefined) : undefined}
        style={styles.body}
        onPress={onPress}
      >
        <Animated.View style={[styles.icon, icon]}>
          <StatusIcon {...{ iconType, runningAction, circleProgressHandlers }} />
        </Animated.View>
        <Animated.View testID="OrderManagementCenterSmallCardContent" style={[styles.content, content]}>
          <View style={[styles.texts, { width: maxContentWidth }]}>
            <View
              style={styles.text}
              onLayout={(event) => onContentWidthChange(Math.round(getLayoutWidth(event)))}
            >
              <StatusText {...status} />
            </View>
          </View>
          <View style={styles.chevron}>
            <Icon24ChevronUp color={colors.g100} />
          </View>
        </Animated.View>
        <SmallCardMask color={statusIcons[iconType]?.flash} {...{ iconType, circleProgressHandlers }} />
      </Pressable>
    </Animated.View>
  );
}

const sheet = createStyleSheet(({ theme: { colors, shadows } }) => ({
  body: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    height: EYE_SIZE,
    minWidth: EYE_SIZE,
    borderRadius: EYE_SIZE,
    overflow: 'hidden',
    backgroundColor: colors.g500,
    ...shadows.cardL,
  },
  icon: { paddingRight: ICON_GAP },
  content: { height: EYE_SIZE, alignItems: 'flex-end', overflow: 'hidden' },
  // As wide as possible, so that the text keeps its natural width however narrow the pill is.
  texts: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    left: 0,
    alignItems: 'flex-start',
    justifyContent: 'center',
  },
  text: { maxWidth: '100%' },
  chevron: {
    width: CHEVRON_UP_ICON_SIZE,
    height: EYE_SIZE,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.g500,
  },
}));
