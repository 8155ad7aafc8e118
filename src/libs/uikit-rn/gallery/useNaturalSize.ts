import { useEffect, useState } from 'react';
import { Image } from 'react-native';
import type { Size } from './fitImage';

type Answer = { state: 'success'; size: Size } | { state: 'error' };
type NaturalSize = Answer | { state: 'idle' | 'loading' };

/** Loads the size of a picture while `enabled`. */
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
      // Keeps a known size. Clears an error, so that the next attempt shows the loader.
      setAnswered((last) => (last?.answer.state === 'error' ? undefined : last));
    };
  }, [url, enabled]);
  if (answered?.url === url) return answered.answer;
  return { state: enabled ? 'loading' : 'idle' };
}

/** After a failure, checks whether the picture is part of the app. */
function sizeOfAsset(uri: string): Answer {
  try {
    const { width, height } = Image.resolveAssetSource({ uri });
    return width && height ? { state: 'success', size: { width, height } } : { state: 'error' };
  } catch {
    return { state: 'error' };
  }
}
