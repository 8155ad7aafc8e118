import { emptyScreenOptions, type RootNavigator, SCREENS } from '@libs/navigation';
import { SharedGalleryFullScreen } from './GalleryFullScreen';

export const createGalleryFullscreenStack = (Stack: RootNavigator) => (
  <Stack.Screen
    name={SCREENS.ROOT.GALLERY_FULLSCREEN}
    getComponent={() => SharedGalleryFullScreen}
    options={emptyScreenOptions()}
  />
);
