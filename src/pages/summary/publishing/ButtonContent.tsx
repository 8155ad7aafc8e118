// The building blocks of the publish buttons.
import type { ComponentProps, ReactNode, Ref } from 'react';
import { Platform, Pressable, StyleSheet, View, type ViewProps } from 'react-native';
import Animated from 'react-native-reanimated';
import {
  changeRgbaAlpha,
  type ColorToken,
  DeprecatedTypography,
  TOKENS,
  useWindowInsets,
} from '@libs/uikit-rn';
import { BOTTOM, contentSize, MARGIN_BETWEEN_TITLE_AND_CONTENT, stackingContextConfig, TOP } from '../layout';

const { colors, grid, radius, deprecatedShadows } = TOKENS;

type ButtonContentProps = Omit<ComponentProps<typeof Animated.View>, 'ref' | 'children' | 'testID'> & {
  ref?: Ref<View>;
  children?: ReactNode;
  /** Drawn behind the children, across the whole panel. */
  background?: ReactNode;
  backgroundColor?: string;
  /** Makes the whole area a single button. Otherwise, its children can be pressed. */
  interceptPress?: boolean;
  disabled?: boolean;
  onPress?: () => void;
  /** The button's name for screen readers. */
  label?: string;
  testID?: string;
};

/** The panel at the bottom of a summary. */
export function ButtonContent({
  children,
  background,
  backgroundColor,
  interceptPress = true,
  disabled,
  onPress,
  label,
  testID,
  style,
  ...props
}: ButtonContentProps) {
  const { bottom } = useWindowInsets();
  return (
    <Animated.View {...props} style={[styles.panel, { backgroundColor }, style]}>
      {background}
      {onPress && (
        <Pressable
          testID={testID}
          role="button"
          aria-label={label}
          aria-hidden={!interceptPress}
          tabIndex={interceptPress ? 0 : -1}
          disabled={disabled}
          onPress={interceptPress ? onPress : undefined}
          style={StyleSheet.absoluteFill}
        />
      )}
      <View
        pointerEvents={interceptPress ? 'none' : 'box-none'}
        aria-hidden={interceptPress}
        style={[styles.area, { paddingBottom: bottom + BOTTOM }]}
      >
        {children}
      </View>
    </Animated.View>
  );
}

export const Row = ({ style, ...props }: ViewProps) => <View {...props} style={[styles.row, style]} />;

const subtitleColor = changeRgbaAlpha(colors.g100, 0.8);

export const Subtitle = ({ style, ...props }: ComponentProps<typeof DeprecatedTypography>) => (
  <DeprecatedTypography {...props} size={contentSize} style={[styles.subtitle, style]} />
);

type OrderIconButtonProps = {
  children: ReactNode;
  backgroundColor?: string;
  borderColor?: ColorToken;
  borderSize?: number;
};

/** Looks like a button, but the panel around it handles the press. */
export const OrderIconButton = ({
  children,
  backgroundColor,
  borderColor,
  borderSize = 2,
}: OrderIconButtonProps) => (
  <View
    style={[
      styles.icon,
      { backgroundColor },
      borderColor && { borderColor: colors[borderColor], borderWidth: borderSize },
    ]}
  >
    {children}
  </View>
);

const styles = StyleSheet.create({
  panel: {
    borderTopLeftRadius: radius.xl,
    borderTopRightRadius: radius.xl,
    boxShadow: Platform.OS === 'android' ? '0px 5px 30px #0000000d' : deprecatedShadows.cardL,
  },
  area: {
    flexGrow: 1,
    overflow: 'hidden', // texts leave over the upper edge
    zIndex: stackingContextConfig.publishButton,
    paddingTop: TOP,
    paddingHorizontal: grid.containerHorizontalContent,
  },
  row: { flexDirection: 'row', alignItems: 'center' },
  subtitle: { marginTop: MARGIN_BETWEEN_TITLE_AND_CONTENT, color: subtitleColor },
  icon: {
    width: 40,
    height: 40,
    marginLeft: 'auto',
    alignSelf: 'flex-start',
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radius.s,
  },
});
