import { View } from 'react-native';
import Animated, { type SharedValue, useSharedValue } from 'react-native-reanimated';
import { Button } from '../button/Button';
import { ButtonSizes } from '../button/ButtonSizes';
import { getLayoutHeight } from '../layout/layoutInfo';
import { Typography } from '../text/Typography';
import { createStyleSheet, useStyleSheet, useTheme } from '../theme';
import { useBottomPadding } from './BottomBar';
import { useDescriptionAnimatedStyles } from './useDescriptionAnimatedStyles';

export const BUTTON_HEIGHT = ButtonSizes.m.height;
export const BUTTON_PADDING_TOP_SPACE_KEY = 6;

type BottomBarWithCollapsingDescriptionProps = {
  buttonText: string;
  onPress: () => void;
  /** Covers the button's text with a loader. Until this is over, the button can't be pressed. */
  isWaiting?: boolean;
  descriptionText: string;
  /** The scroll offset of the list above the bar. */
  scrollOffset: Readonly<SharedValue<number>>;
};

/** A button at the bottom of a scrolling screen, with a description that hides while scrolling down. */
export function BottomBarWithCollapsingDescription({
  buttonText,
  onPress,
  isWaiting,
  descriptionText,
  scrollOffset,
}: BottomBarWithCollapsingDescriptionProps) {
  const styles = useStyleSheet(sheet);
  const { spaces } = useTheme();
  const bottom = useBottomPadding();
  const descriptionHeight = useSharedValue(0);
  const { descriptionBlockStyle, descriptionTextStyle } = useDescriptionAnimatedStyles({
    descriptionHeight,
    scrollOffset,
  });
  return (
    <>
      <Animated.View
        style={[styles.card, { paddingBottom: bottom + BUTTON_HEIGHT + spaces[4] }, descriptionBlockStyle]}
      >
        <Animated.View
          style={descriptionTextStyle}
          onLayout={(event) => descriptionHeight.set(getLayoutHeight(event) + spaces[4])}
        >
          <Typography font="HeadingXS" color="g500">
            {descriptionText}
          </Typography>
        </Animated.View>
      </Animated.View>
      <View style={[styles.buttonRow, { bottom }]}>
        <Button
          fullWidth
          color="veltoBrand"
          titleNumberOfLines={1}
          titleEllipsizeMode="clip"
          loading={isWaiting}
          disabled={isWaiting}
          onPress={onPress}
        >
          {buttonText}
        </Button>
      </View>
    </>
  );
}

/** How much of the screen the bar covers at least. With the flag, a list ends slightly above it. */
export function useBarHeightWithoutDescription(withSpaceAbove = true): number {
  const padding = useTheme().spaces[BUTTON_PADDING_TOP_SPACE_KEY];
  return padding + BUTTON_HEIGHT + useBottomPadding() + (withSpaceAbove ? padding : 0);
}

const sheet = createStyleSheet(({ theme: { colors, grids, radii, shadows, spaces } }) => ({
  card: {
    ...shadows.cardL,
    position: 'absolute',
    bottom: 0,
    width: '100%',
    paddingTop: spaces[BUTTON_PADDING_TOP_SPACE_KEY],
    paddingHorizontal: grids.containerHorizontalContent,
    borderTopLeftRadius: radii.xl,
    borderTopRightRadius: radii.xl,
    borderCurve: 'continuous',
    backgroundColor: colors.g100,
  },
  buttonRow: {
    position: 'absolute',
    width: '100%',
    paddingHorizontal: grids.containerHorizontalContent,
    backgroundColor: colors.g100,
  },
}));
