import { useEffect, useState } from 'react';
import { Image } from 'react-native';

/** The small picture that the screen below has shown, until the full one is there. */
export function useProfileAvatar(avatar?: string, lowQualityAvatar?: string): string | undefined {
  const [loaded, setLoaded] = useState<string>();
  const isAwaited = Boolean(avatar && lowQualityAvatar && avatar !== lowQualityAvatar);
  useEffect(() => {
    if (!isAwaited || !avatar) return;
    Image.prefetch(avatar).then(
      () => setLoaded(avatar),
      () => {}, // the small picture stays
    );
  }, [isAwaited, avatar]);
  return isAwaited && loaded !== avatar ? lowQualityAvatar : avatar || lowQualityAvatar;
}
