import { useEffect, useState } from 'react';
import { Image } from 'react-native';
import type { Size } from './fitImage';

type Answer = { state: 'success'; size: Size } | { state: 'error' };
type NaturalSize = Answer | { state: 'idle' | 'loading' };

/** Asks how large a picture is, once it is wanted. */
export function useNaturalSize(url: string, enabled: boolean): NaturalSize {
  const [answered, setAnswered] = useState<{ url: string; answer: Answer }>();
  useEffect(() => {
    if (!enabled) return undefined;
    let isWanted = true;
    const tell = (answer: Answer) => isWanted && setAnswered({ url, answer });
    Image.getSize(
      url,
      (width, height) => tell({ state: 'success', size: { width, height } }),
      () => tell(sizeOfAsset(url)),
    );
    return () => {
      isWanted = false;
      // A known size holds. What has failed is seen to be tried again.
      setAnswered((last) => (last?.answer.state === 'error' ? undefined : last));
    };
  }, [url, enabled]);
  if (answered?.url === url) return answered.answer;
  return { state: enabled ? 'loading' : 'idle' };
}

/** The picture may be one of the app's own. */
function sizeOfAsset(uri: string): Answer {
  try {
    const { width, height } = Image.resolveAssetSource({ uri });
    return width && height ? { state: 'success', size: { width, height } } : { state: 'error' };
  } catch {
    return { state: 'error' };
  }
}
