import { useContext, useLayoutEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { type SharedElementProps, TransitionsContext } from './transitions';

/** An element that two screens have in common. It travels when one of them opens or closes above the other. */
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
    // Kept whole for Android, which would otherwise rebuild its views when it is hidden.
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
