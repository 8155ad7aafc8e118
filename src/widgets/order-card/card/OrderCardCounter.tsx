import { StyleSheet } from 'react-native';
import { moved, moveStyle, type TransitionStyle } from '@libs/navigation';
import { Counter } from '@libs/uikit-rn';
import { OrderPart, type OrderPartPlace } from '../OrderPart';
import { LateCopy } from './LateCopy';
import { OrderCardDotsMenu } from './OrderCardDotsMenu';

const fadeOut: TransitionStyle = ({ position, startPositionSize, endPositionSize }) => {
  'worklet';
  return { opacity: 1 - position, transform: moved(position, startPositionSize, endPositionSize) };
};
const move = moveStyle();
const fadeIn: TransitionStyle = (flight) => {
  'worklet';
  return { ...move(flight), opacity: flight.position };
};

/** The number of unread messages. On the order's screen, its place is taken by the menu. */
export const OrderCardCounter = ({ updates, ...place }: OrderPartPlace & { updates?: number }) => (
  <>
    {Boolean(updates) && (
      <OrderPart {...place} name="Unread-Counter" transitionStyle={fadeOut}>
        <Counter isNew isInvert>
          {updates}
        </Counter>
      </OrderPart>
    )}
    <LateCopy {...place} name="Dots-Menu" isDirect transitionStyle={fadeIn} style={styles.corner}>
      <OrderCardDotsMenu />
    </LateCopy>
  </>
);

const styles = StyleSheet.create({ corner: { top: 0, right: 0 } });
