import { useAnimatedReaction } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { usePersistCallback } from '@core/hooks';
import { useElementLayout } from '@libs/uikit-rn';

type Options = { setContentHeight?: (height: number) => void; safeTop: number };

/** Calculates how much space the header leaves. */
export function useCalculateContentHeight({ setContentHeight, safeTop }: Options) {
  const header = useElementLayout();
  const container = useElementLayout();
  const tell = usePersistCallback((height: number) => setContentHeight?.(height));
  useAnimatedReaction(
    () => container.height.get() - header.height.get() - safeTop,
    (height, before) => {
      if (height !== before) scheduleOnRN(tell, height);
    },
    [safeTop],
  );
  return { headerLayoutProps: header.layoutProps, containerLayoutProps: container.layoutProps };
}
