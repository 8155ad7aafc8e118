import { useSharedValue } from 'react-native-reanimated';

/** Shows the mini header while the avatar and the status above it are scrolled out of sight. */
export function useMiniHeaderVisible() {
  const isVisibleMiniHeader = useSharedValue(false);
  const avatarHeight = useSharedValue(0);
  const statusHeight = useSharedValue(0);
  return {
    isVisibleMiniHeader,
    setAvatarHeight: (height: number) => avatarHeight.set(height),
    setStatusHeight: (height: number) => statusHeight.set(height),
    onScroll: (offset: number): void => {
      'worklet';
      if (avatarHeight.get() === 0) return; // not laid out yet
      isVisibleMiniHeader.set(offset > avatarHeight.get() + statusHeight.get());
    },
  };
}
