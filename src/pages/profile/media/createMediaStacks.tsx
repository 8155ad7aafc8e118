import { Animated } from 'react-native';
import { bottomSheetOptions, galleryFullscreenOptions, type RootNavigator, SCREENS } from '@libs/navigation';
import { Media } from './Media';
import { MediaGallery } from './MediaGallery';
import { ReviewsGallery } from './ReviewsGallery';

const { MEDIA, MEDIA_GALLERY, REVIEWS_GALLERY } = SCREENS.PROFILE;

export const createProfileMediaStack = (Stack: RootNavigator) => (
  <Stack.Screen name={MEDIA} getComponent={() => Media} options={bottomSheetOptions} />
);

export const createProfileMediaGalleryStack = (Stack: RootNavigator) => (
  <Stack.Screen name={MEDIA_GALLERY} getComponent={() => MediaGallery} options={bottomSheetOptions} />
);

export const createProfileReviewGalleryStack = (Stack: RootNavigator) => (
  <Stack.Screen
    name={REVIEWS_GALLERY}
    getComponent={() => ReviewsGallery}
    options={galleryFullscreenOptions({ swipeDownOffset: new Animated.Value(1) })}
  />
);
