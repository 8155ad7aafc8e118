import type { Ref } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { DeprecatedHeading, type DeprecatedHeadingProps } from '../text/DeprecatedHeading';
import { DeprecatedTypography } from '../text/DeprecatedTypography';
import { createStyleSheet, useStyleSheet, useTheme } from '../theme';
import type { ColorToken } from '../tokens';

type News = {
  /** Highlights the number to show that something is new. */
  isNew?: boolean;
  /** For use on a white background. By default, the counter itself is white. */
  isInvert?: boolean;
};

export function getColorState({ isInvert, isNew }: News): { background: ColorToken; text: ColorToken } {
  if (isInvert)
    return isNew ? { background: 'veltoBrand', text: 'g100' } : { background: 'g200', text: 'g400' };
  return { background: 'g100', text: isNew ? 'veltoBrand' : 'g400' };
}

type CounterProps = Omit<DeprecatedHeadingProps, 'ref' | 'size' | 'style'> &
  News & { ref?: Ref<View>; size?: 's' | 'm' | 'l'; isLarge?: boolean; style?: StyleProp<ViewStyle> };

/** A number with a rounded background. */
export function Counter({
  ref,
  isNew,
  isInvert,
  size = 's',
  isLarge,
  style,
  children,
  ...props
}: CounterProps) {
  const styles = useStyleSheet(sheet);
  const state = getColorState({ isNew, isInvert });
  const backgroundColor = useTheme().colors[state.background];
  return (
    <View
      ref={ref}
      testID="uiCounterContainer"
      style={[isLarge ? styles.largePill : styles.pill, { backgroundColor }, style]}
    >
      {isLarge ? (
        <DeprecatedHeading
          size={size}
          color={state.text}
          testID="uiCounterHeading"
          style={styles.largeNumber}
          {...props}
        >
          {children}
        </DeprecatedHeading>
      ) : (
        <DeprecatedTypography semibold size={size} color={state.text} testID="uiCounterTypography" {...props}>
          {children}
        </DeprecatedTypography>
      )}
    </View>
  );
}

const sheet = createStyleSheet(({ theme: { radii } }) => ({
  pill: {
    minWidth: 24,
    height: 24,
    paddingVertical: 4,
    paddingHorizontal: 6,
    borderRadius: radii.m,
    alignItems: 'center',
    justifyContent: 'center',
  },
  largePill: { padding: 8, borderRadius: radii.xxl, alignItems: 'center' },
  largeNumber: { minWidth: 24, height: 24, lineHeight: 24, textAlign: 'center' },
}));
