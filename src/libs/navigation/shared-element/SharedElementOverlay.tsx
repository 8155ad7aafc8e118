import {
  createElement,
  type FunctionComponent,
  type ReactNode,
  useContext,
  useLayoutEffect,
  useRef,
  useState,
} from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import Animated, { type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import { createAnimatedFunctionComponent } from '@libs/uikit-rn';
import { isCut, type Rectangle } from './measurePlaces';
import { type SharedElementProps, type Traveller, TransitionsContext } from './transitions';
import { emptyStyle, onTheWay, resized } from './transitionStyles';

const keyOf = ({ element: { routeKey, id, tag } }: Traveller) => [routeKey, id, tag].join();

type Child = SharedElementProps['children'];
type ChildType = FunctionComponent<Child['props']>;

const movable = new Map<Child['type'], ChildType>();

/** A plain element is cheaper while it rests on its screen. Its animated type is created when it first moves. */
function movableType(type: Child['type']): ChildType {
  const known = movable.get(type);
  if (known) return known;
  const made = createAnimatedFunctionComponent(type as ChildType) as ChildType;
  movable.set(type, made);
  return made;
}

function TravellingElement({
  element: { isDirect = false, transitionStyle, childTransitionStyle, children },
  start,
  end,
  progress,
}: Traveller & { progress: SharedValue<number> }) {
  // Both positions are measured in this layer, so no insets need to be added.
  const flight = { startPositionSize: start.frame, endPositionSize: end.frame, insetsTop: 0 };
  const own = useAnimatedStyle(() => transitionStyle({ position: progress.get(), ...flight }));
  const childStyle = childTransitionStyle ?? emptyStyle;
  const inner = useAnimatedStyle(() => childStyle({ position: progress.get(), ...flight }));
  const styled = (...styles: object[]) =>
    createElement(movableType(children.type), {
      ...children.props,
      style: [children.props.style, ...styles],
    });
  if (isDirect) return styled(styles.element, own);
  return (
    <Animated.View style={[styles.element, own]}>
      {childTransitionStyle ? styled(inner) : children}
    </Animated.View>
  );
}

type WindowProps = { start: Rectangle; end: Rectangle; progress: SharedValue<number>; children: ReactNode };

/** For an element that is half scrolled out of a list: it emerges from behind the list's edge. */
function Window({ start, end, progress, children }: WindowProps) {
  const { width } = useWindowDimensions();
  const frame = useAnimatedStyle(() => resized(progress.get(), start, end));
  const stillness = useAnimatedStyle(() => ({
    transform: [
      { translateX: -onTheWay(progress.get(), start.x, end.x) },
      { translateY: -onTheWay(progress.get(), start.y, end.y) },
    ],
  }));
  return (
    <Animated.View style={[styles.element, styles.window, frame]}>
      <Animated.View style={[{ width }, stillness]}>{children}</Animated.View>
    </Animated.View>
  );
}

/** The layer above all screens in which elements move from one to another. */
export function SharedElementOverlay() {
  const transitions = useContext(TransitionsContext);
  const view = useRef<View>(null);
  const [travellers, draw] = useState<Traveller[]>([]);
  useLayoutEffect(() => {
    transitions?.setLayer({ view: view.current as unknown as Element, draw });
    return () => transitions?.setLayer(undefined);
  }, [transitions]);
  return (
    <View ref={view} collapsable={false} aria-hidden style={styles.layer}>
      {/* The moving element is only a picture: shared elements inside it aren't registered again. */}
      <TransitionsContext value={null}>
        {transitions &&
          travellers.map((each) => {
            const { progress } = transitions;
            const element = <TravellingElement key={keyOf(each)} {...each} progress={progress} />;
            const { start, end } = each;
            if (!isCut(start) && !isCut(end)) return element;
            return (
              <Window key={keyOf(each)} start={start.visible} end={end.visible} progress={progress}>
                {element}
              </Window>
            );
          })}
      </TransitionsContext>
    </View>
  );
}

const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, overflow: 'hidden', pointerEvents: 'none' },
  element: { position: 'absolute', top: 0, left: 0 },
  window: { overflow: 'hidden' },
});
