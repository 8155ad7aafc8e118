import type { ProfileMeeting, ProfilePricePhoto } from '@entities/profile';
import { SCREENS, useVeltoNavigation } from '@libs/navigation';
import { ImageGallery } from '@libs/uikit-rn';
import { preparePriceRowProps, type ProfilePriceItem } from './priceProps';
import { ServicePriceRow } from './ServicePriceRow';

const { MEDIA_GALLERY, SERVICE_PRICE } = SCREENS.PROFILE;

/** Where the customer found the specialist. This must be passed on to the screens opened from here. */
export type Meeting = ProfileMeeting & { wizardSessionId?: string };

export function useOpenService({
  profileId,
  orderId,
  wizardSessionId,
  veerAnalyticsInfo,
  listingAnalyticsInfo,
}: Meeting) {
  const { navigate } = useVeltoNavigation();
  return (serviceId: string | null | undefined): void => {
    if (!serviceId) return;
    navigate(SERVICE_PRICE, {
      profileId,
      orderId,
      veerAnalyticsInfo,
      wizardSessionId,
      listingAnalyticsInfo,
      serviceId,
    });
  };
}

/** Shows a service's photos on the whole screen, with its price. */
export function useOpenServicePhotos({ profileId, orderId, wizardSessionId }: Meeting) {
  const { navigate } = useVeltoNavigation();
  return (priceItem: ProfilePriceItem, images: ProfilePricePhoto[], currentImageIndex: number): void =>
    navigate(MEDIA_GALLERY, {
      images,
      currentImageIndex,
      profileId,
      orderId,
      wizardSessionId,
      renderFooter: () => drawPrice(priceItem),
    });
}

function drawPrice(priceItem: ProfilePriceItem) {
  const row = preparePriceRowProps(priceItem);
  if (!row) return null;
  return (
    <ImageGallery.Footer
      additionalFooterContent={
        <ServicePriceRow
          serviceName={row.serviceName}
          price={row.price}
          priceColor="g100"
          serviceNameColor="g100"
        />
      }
    />
  );
}
