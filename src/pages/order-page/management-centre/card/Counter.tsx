import Animated, { LinearTransition } from 'react-native-reanimated';
import { createStyleSheet, Icon16EyeOpen, Typography, useStyleSheet, useTheme } from '@libs/uikit-rn';
import { ANIMATION_DURATION } from '../constants';
import { viewsText } from '../viewsText';

const moving = LinearTransition.duration(ANIMATION_DURATION);

/** On the open card: how many specialists have viewed the order, and how many of them since the last boost. */
export function Counter({ count, boostCount }: { count: number; boostCount: number }) {
  const styles = useStyleSheet(sheet);
  const { colors } = useTheme();
  const gained = boostCount > 0 && `(+${boostCount})`; // it can fall, because viewers who reply no longer count
  return (
    <Animated.View
      layout={moving}
      aria-label={gained ? `${viewsText(count)} ${gained}` : viewsText(count)}
      style={styles.counter}
    >
      <Icon16EyeOpen color={colors.g200} />
      <Typography font="BodyM" color="g200">
        {count}
      </Typography>
      {gained && (
        <Typography font="BodyM" color="warning500">
          {gained}
        </Typography>
      )}
    </Animated.View>
  );
}

const sheet = createStyleSheet(({ theme: { colors } }) => ({
  counter: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    paddingVertical: 7,
    paddingHorizontal: 10,
    borderWidth: 2,
    borderColor: colors.g500,
    borderRadius: 45,
    backgroundColor: 'rgba(51, 51, 51, 1)',
  },
}));
