import { StyleSheet, View } from 'react-native';
import { interpolate } from 'react-native-reanimated';
import { moved, type TransitionStyle } from '@libs/navigation';
import { OrderPart } from '../OrderPart';
import { OrderCardIndicators } from './OrderCardIndicators';
import { OrderCardTitle, type OrderCardTitleProps } from './OrderCardTitle';

const vanish: TransitionStyle = ({ position, startPositionSize, endPositionSize }) => {
  'worklet';
  return {
    opacity: interpolate(position, [0, 0.8], [1, 0], 'clamp'),
    transform: moved(position, startPositionSize, endPositionSize),
  };
};

/** A card's title. The counts appear next to it once there is something to count. */
export function TitleWithIcons(props: OrderCardTitleProps) {
  const { sharedId, routeKey, viewsCount, repliesCount } = props;
  return (
    <View style={styles.row}>
      <OrderCardTitle {...props} />
      {Boolean(viewsCount || repliesCount) && (
        <OrderPart {...{ sharedId, routeKey }} name="Indicators" isDirect transitionStyle={vanish}>
          <OrderCardIndicators viewsCount={viewsCount} repliesCount={repliesCount} />
        </OrderPart>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'flex-end',
    justifyContent: 'space-between',
    marginTop: 'auto',
    paddingTop: 12,
  },
});
