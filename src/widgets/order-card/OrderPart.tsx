import { StyleSheet, View } from 'react-native';
import { SharedElement, type SharedElementProps } from '@libs/navigation';
import type { ORDER_CARD_SHARED_PARTS, OrderCardSharedElementId } from './sharedIds';

/** Where part of an order is drawn. `sharedId` identifies the order, and `routeKey` the screen. */
export type OrderPartPlace = { sharedId: string; routeKey: string };

type OrderPartProps = OrderPartPlace &
  Omit<SharedElementProps, 'id'> & {
    name: (typeof ORDER_CARD_SHARED_PARTS)[number];
    /** Looks like the part on the other screen. Only visible during the animation. */
    isCopy?: boolean;
  };

/**
 * An element that both the card and the order's screen contain, and that moves between them. Without a shared ID,
 * it doesn't move.
 */
export function OrderPart({ sharedId, name, isCopy = false, style, ...element }: OrderPartProps) {
  if (!sharedId)
    return (
      !isCopy && (
        <View testID={element.testID} style={style}>
          {element.children}
        </View>
      )
    );
  const id: OrderCardSharedElementId = `${sharedId}-${name}`;
  return <SharedElement {...element} id={id} aria-hidden={isCopy} style={[style, isCopy && styles.copy]} />;
}

const styles = StyleSheet.create({ copy: { position: 'absolute', opacity: 0 } });
