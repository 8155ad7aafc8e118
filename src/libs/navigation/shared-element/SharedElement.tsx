import { useContext, useLayoutEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { type SharedElementProps, TransitionsContext } from './transitions';

/** An element that appears on two screens. It moves from one to the other when the upper screen opens or closes. */
export function SharedElement(props: SharedElementProps) {
  const elements = useContext(TransitionsContext)?.elements;
  const view = useRef<View>(null);
  const latest = useRef(props);
  const [isAway, setIsAway] = useState(false);
  useLayoutEffect(() => {
    latest.current = props;
  });
  useLayoutEffect(() => {
    const element = {
      getProps: () => latest.current,
      getView: () => view.current as unknown as Element,
      setIsAway,
    };
    elements?.add(element);
    return () => void elements?.delete(element);
  }, [elements]);
  return (
    // Stops Android from flattening the view, which would rebuild its children when it is hidden.
    <View
      ref={view}
      collapsable={false}
      aria-hidden={props['aria-hidden']}
      testID={props.testID}
      style={[props.style, isAway && styles.away]}
    >
      {props.children}
    </View>
  );
}

const styles = StyleSheet.create({ away: { opacity: 0 } });
