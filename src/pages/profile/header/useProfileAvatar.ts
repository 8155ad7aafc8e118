import { useEffect, useState } from 'react';
import { Image } from 'react-native';

/** The small picture from the previous screen, until the full-size one has loaded. */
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
