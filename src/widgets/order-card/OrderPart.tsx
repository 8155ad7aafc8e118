import { StyleSheet, View } from 'react-native';
import { SharedElement, type SharedElementProps } from '@libs/navigation';
import type { ORDER_CARD_SHARED_PARTS } from './sharedIds';

/** Where a part of an order is drawn: `sharedId` is the order's, `routeKey` that of the screen. */
export type OrderPartPlace = { sharedId: string; routeKey: string };

type OrderPartProps = OrderPartPlace &
  Omit<SharedElementProps, 'id'> & {
    name: (typeof ORDER_CARD_SHARED_PARTS)[number];
    /** Looks like the part on the other screen. It is only seen on the way there. */
    isCopy?: boolean;
  };

/** What a card and the order's screen both show, so that it travels between them. Without a shared id it stays. */
export function OrderPart({ sharedId, name, isCopy = false, style, ...element }: OrderPartProps) {
  if (!sharedId)
    return (
      !isCopy && (
        <View testID={element.testID} style={style}>
          {element.children}
        </View>
      )
    );
  return (
    <SharedElement
      {...element}
      id={`${sharedId}-${name}`}
      aria-hidden={isCopy}
      style={[style, isCopy && styles.copy]}
    />
  );
}

const styles = StyleSheet.create({ copy: { position: 'absolute', opacity: 0 } });
