import type { ReactNode } from 'react';
import { useUserGeo } from '@entities/geo';
import { useFullProfile } from '@entities/profile';
import { SCREENS, useVeltoRoute } from '@libs/navigation';
import { ImageGallery } from '@libs/uikit-rn';
import { Gallery } from './Gallery';
import type { ProfileGalleryImage } from './pictures';

const { MEDIA_GALLERY } = SCREENS.PROFILE;

export type MediaGalleryParams = {
  images: ProfileGalleryImage[];
  currentImageIndex?: number;
  profileId: string;
  orderId?: string;
  wizardSessionId?: string;
  /** Replaces the specialist's name, the date and the tags. */
  renderFooter?: (index: number) => ReactNode;
};

declare module '@libs/navigation/routeParams' {
  interface RouteParams {
    [MEDIA_GALLERY]: MediaGalleryParams;
  }
}

/** A specialist's own pictures. */
export function MediaGallery() {
  const { images, currentImageIndex, renderFooter, ...request } =
    useVeltoRoute<typeof MEDIA_GALLERY>().params;
  const geoCityId = useUserGeo(({ geoCity }) => geoCity?.id);
  const { data: profile } = useFullProfile({ ...request, geoCityId });
  const author = { avatar: profile?.avatar, name: profile?.shortName ?? '' };
  const drawFooter = (index: number) => (
    <ImageGallery.Footer
      key={index}
      author={author}
      rightCornerBlock={images[index]?.date}
      tags={images[index]?.tags}
    />
  );
  return (
    <Gallery
      images={images}
      currentImageIndex={currentImageIndex}
      renderFooter={renderFooter ?? drawFooter}
    />
  );
}
