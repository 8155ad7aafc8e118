import { useEffect, useState } from 'react';
import { Image } from 'react-native';

/** The size of a remote picture. If loading fails, `isLoaded` also becomes true, and the size is 0. */
export function useImageSize(address?: string | null) {
  const [size, setSize] = useState({ width: 0, height: 0 });
  const [isLoaded, setIsLoaded] = useState(false);
  useEffect(() => {
    if (!address) return;
    let isCurrent = true;
    const finish = (measured?: typeof size) => {
      if (!isCurrent) return;
      if (measured) setSize(measured);
      setIsLoaded(true);
    };
    Image.getSize(
      address,
      (width, height) => finish({ width, height }),
      () => finish(),
    );
    return () => {
      isCurrent = false;
    };
  }, [address]);
  return { size, isLoaded };
}
