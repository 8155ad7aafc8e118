import type { ComponentType } from 'react';
import { type ColorValue, type StyleProp, View, type ViewStyle } from 'react-native';
import Animated, { useReducedMotion } from 'react-native-reanimated';
import { useIsFocused } from '@libs/navigation';
import {
  Icon24CheckAsPng,
  Icon24CloseCircleAsPng,
  Icon24DoubleCheckAsPng,
  Icon24Edit,
  Icon24EditAsPng,
  Icon24MessageBubbleAsPng,
  Icon24Search,
  Icon24SearchAsPng,
  pictureIcon,
} from '@libs/uikit-rn';
import type { OrderProfileStatusType } from './profileStatus';

const size = { width: 24, height: 24 };
const pictures = {
  gotOrder: pictureIcon(Icon24CheckAsPng, size),
  chosen: pictureIcon(Icon24CheckAsPng, size),
  sentZayavka: pictureIcon(Icon24MessageBubbleAsPng, size),
  viewingOrder: pictureIcon(Icon24SearchAsPng, size),
  viewedOrder: pictureIcon(Icon24DoubleCheckAsPng, size),
  writingZayavka: pictureIcon(Icon24EditAsPng, size),
  refusedOrder: pictureIcon(Icon24CloseCircleAsPng, size),
};
const hasPicture = (type: OrderProfileStatusType): type is keyof typeof pictures => type in pictures;

/** In fractions of the icon's width, and in degrees. */
const pose = (x: number, y: number, degrees: number, width: number) => ({
  transform: [{ translateX: x * width }, { translateY: y * width }, { rotate: `${degrees}deg` }],
});

/** The magnifying glass circles over the page and sways. */
const searching = (width: number) => ({
  animationName: {
    '0%': pose(-0.08, 0.03, -5, width),
    '25%': pose(0.03, -0.03, 0, width),
    '50%': pose(0.09, 0.01, 5, width),
    '75%': pose(0.03, 0.07, 0, width),
    '100%': pose(-0.08, 0.03, -5, width),
  },
  animationDuration: 4800,
});

/** The pencil writes a line, then slides back to its start. */
const writing = (width: number) => ({
  animationName: {
    '0%': pose(-0.15, 0, 0, width),
    '12%': pose(-0.1, 0.05, -10, width),
    '24%': pose(-0.05, 0, 0, width),
    '35%': pose(0.05, 0.05, -10, width),
    '47%': pose(0.05, 0, 0, width),
    '59%': pose(0.15, 0.05, -10, width),
    '76%': pose(0.15, 0, 0, width),
    '100%': pose(-0.15, 0, 0, width),
  },
  animationDuration: 2560,
});

const moving = {
  viewingOrder: { Icon: Icon24Search, movement: searching },
  writingZayavka: { Icon: Icon24Edit, movement: writing },
};
const canMove = (type: OrderProfileStatusType): type is keyof typeof moving => type in moving;

type IconProps = { width: number; height: number; style?: StyleProp<ViewStyle> };

/** Larger than the static icons, so that there is room to move. The margins keep the row at the same height. */
function MovingIcon({ type, width, height, style }: IconProps & { type: keyof typeof moving }) {
  const isFocused = useIsFocused();
  const reducesMotion = useReducedMotion();
  const { Icon, movement } = moving[type];
  const running =
    isFocused && !reducesMotion
      ? { ...movement(width), animationIterationCount: 'infinite' as const }
      : undefined;
  return (
    <View style={[{ marginTop: -2, marginBottom: -5 }, style]}>
      <Animated.View style={running}>
        <Icon width={width} height={height} color="#86888F" />
      </Animated.View>
    </View>
  );
}

type Props = IconProps & { statusType: OrderProfileStatusType; color?: ColorValue; animated?: boolean };

/** The small icon next to a specialist's status. Some statuses have none. */
export function OrderProfileStatusIcon({ statusType, animated = false, color, ...look }: Props) {
  if (animated && canMove(statusType))
    return <MovingIcon {...look} type={statusType} width={look.width + 4} height={look.height + 4} />;
  if (!hasPicture(statusType)) return null;
  const Picture = pictures[statusType] as ComponentType<IconProps & { color?: ColorValue }>;
  return <Picture {...look} color={color} />;
}
