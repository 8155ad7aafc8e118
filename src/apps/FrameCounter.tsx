import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { useFrameCallback, useSharedValue } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { Typography } from '@libs/uikit-rn';

/** Shows how many frames were drawn during the last second. */
export function FrameCounter() {
  const [shown, show] = useState(0);
  const begun = useSharedValue(0);
  const frames = useSharedValue(0);
  useFrameCallback(({ timestamp }) => {
    frames.set(frames.get() + 1);
    if (timestamp - begun.get() < 1000) return;
    scheduleOnRN(show, frames.get());
    begun.set(timestamp);
    frames.set(0);
  });
  return (
    <Typography font="BodyS" color="error500" style={styles.corner}>
      {shown}
    </Typography>
  );
}

const styles = StyleSheet.create({
  corner: { position: 'absolute', right: 4, bottom: 4, pointerEvents: 'none' },
});
