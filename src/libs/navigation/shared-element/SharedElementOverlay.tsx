import { cloneElement, useContext, useLayoutEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import { type Traveller, TransitionsContext } from './transitions';
import { emptyStyle } from './transitionStyles';

const keyOf = ({ element: { routeKey, id, tag } }: Traveller) => [routeKey, id, tag].join();

function TravellingElement({
  element: { isDirect = false, transitionStyle, childTransitionStyle, children },
  start,
  end,
  progress,
}: Traveller & { progress: SharedValue<number> }) {
  // Both places are measured in this layer, so there is no inset between them.
  const flight = { startPositionSize: start, endPositionSize: end, insetsTop: 0 };
  const own = useAnimatedStyle(() => transitionStyle({ position: progress.get(), ...flight }));
  const childStyle = childTransitionStyle ?? emptyStyle;
  const inner = useAnimatedStyle(() => childStyle({ position: progress.get(), ...flight }));
  const styled = (...styles: object[]) =>
    cloneElement(children, { style: [children.props.style, ...styles] });
  if (isDirect) return styled(styles.element, own);
  return (
    <Animated.View style={[styles.element, own]}>
      {childTransitionStyle ? styled(inner) : children}
    </Animated.View>
  );
}

/** The layer above all screens in which elements travel from one to another. */
export function SharedElementOverlay() {
  const transitions = useContext(TransitionsContext);
  const view = useRef<View>(null);
  const [travellers, draw] = useState<Traveller[]>([]);
  useLayoutEffect(() => {
    transitions?.setLayer({ view: view.current as unknown as HTMLElement, draw });
    return () => transitions?.setLayer(undefined);
  }, [transitions]);
  return (
    <View ref={view} collapsable={false} aria-hidden style={styles.layer}>
      {/* What travels is only a picture: shared elements inside it are not registered again. */}
      <TransitionsContext value={null}>
        {transitions &&
          travellers.map((each) => (
            <TravellingElement key={keyOf(each)} {...each} progress={transitions.progress} />
          ))}
      </TransitionsContext>
    </View>
  );
}

const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, overflow: 'hidden', pointerEvents: 'none' },
  element: { position: 'absolute', top: 0, left: 0 },
});
