import { useNavigation } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import type { Navigation } from './screenProps';

/**
 * Becomes true when the screen's opening transition has ended. Use it to delay work that would make the animation
 * stutter.
 */
export function useHasOpened(): boolean {
  const navigation = useNavigation<Navigation>();
  const [hasOpened, setHasOpened] = useState(false);
  useEffect(
    () => navigation.addListener('transitionEnd', ({ data }) => !data.closing && setHasOpened(true)),
    [navigation],
  );
  return hasOpened;
}
