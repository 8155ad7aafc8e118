import { memo } from 'react';
import Animated, { FadeInDown, FadeOutUp } from 'react-native-reanimated';
import { Typography } from '@libs/uikit-rn';
import { ANIMATION_DURATION } from '../constants';
import { viewsText } from '../viewsText';

const appearing = FadeInDown.duration(ANIMATION_DURATION);
const leaving = FadeOutUp.duration(ANIMATION_DURATION);

type CounterProps = { value: number; boostedValue: number | null };

/** How many specialists have viewed the order, as shown in the pill. */
export const Counter = memo(function Counter({ value, boostedValue }: CounterProps) {
  const gained = Math.max(0, boostedValue ?? 0); // specialists who have replied are no longer included
  return (
    <Animated.View
      key={`${value}_${gained}`}
      entering={appearing}
      exiting={leaving}
      style={{ minWidth: gained > 0 ? 140 : 100 }}
    >
      <Typography font="BodyS" color="g300" numberOfLines={1}>
        {`${viewsText(value)} `}
        {gained > 0 && (
          <Typography font="BodyS" color="warning500">
            {`(+${gained})`}
          </Typography>
        )}
      </Typography>
    </Animated.View>
  );
});
