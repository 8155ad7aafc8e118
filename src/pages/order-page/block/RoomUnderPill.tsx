import { View } from 'react-native';
import { useWindowInsets } from '@libs/uikit-rn';

/** The end of the last section. The order's pill floats above it. */
export function RoomUnderPill() {
  const { bottom } = useWindowInsets();
  return <View style={{ height: 72 + bottom + 8 }} />;
}
