import Animated, { FadeIn, FadeOut } from 'react-native-reanimated';
import { Typography } from '@libs/uikit-rn';
import { ANIMATION_DURATION } from '../constants';
import type { SmallCardRecord } from '../managementCenter';
import { Counter } from './Counter';
import type { SmallCardHandlers } from './useSmallCardAnimation';

export type StatusTextProps = Pick<
  SmallCardRecord,
  'status' | 'statusDescription' | 'statusDescriptionType'
> &
  Pick<SmallCardHandlers, 'circleProgressHandlers' | 'runningAction'> & {
    /** The number of specialists who have viewed the order. */
    viewedCount: number;
    /** How many of them have viewed it since the last boost. */
    viewsCountDuringBoost: number | null;
  };

const running = { BOOST_ORDER: 'Выделяем заказ', PUBLICATE_TO_BO: 'Публикуем заказ' };
const appearing = FadeIn.duration(ANIMATION_DURATION);
const leaving = FadeOut.duration(ANIMATION_DURATION);

/** The pill's two lines. */
export function StatusText({
  status,
  statusDescription,
  statusDescriptionType,
  circleProgressHandlers: { isRunning },
  runningAction,
  viewedCount,
  viewsCountDuringBoost,
}: StatusTextProps) {
  const title = runningAction ? running[runningAction.type] : status;
  const second = isRunning ? 'Один момент...' : statusDescription;
  const hasViews = !isRunning && /^VIEWS(_WITH_BOOST)?$/.test(statusDescriptionType ?? '');
  return (
    <Animated.View key={`${title}_${second}`} entering={appearing} exiting={leaving}>
      <Typography font="BodySSemiBold" color="g100" numberOfLines={1}>
        {title}
      </Typography>
      {hasViews ? (
        <Counter value={viewedCount} boostedValue={viewsCountDuringBoost} />
      ) : (
        <Typography font="BodyS" color="g300" numberOfLines={1}>
          {second}
        </Typography>
      )}
    </Animated.View>
  );
}
