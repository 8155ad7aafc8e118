import { useWindowDimensions, View } from 'react-native';
import { logger } from '@core/logger';
import { Bubble, BubbleContent, BubbleTitle } from '@entities/profile';
import { SCREENS, useVeltoNavigation, useVeltoRoute } from '@libs/navigation';
import {
  Button,
  Carousel,
  CAROUSEL_MARGIN_BETWEEN_ITEMS,
  createStyleSheet,
  IntersectionObserver,
  useStyleSheet,
  useTheme,
} from '@libs/uikit-rn';
import { useProfileContext } from '../ProfileContext';
import { type ChosenPrices, choosePrices } from './choosePrices';
import { getPricePhotos, type ProfilePriceItem, servicesText } from './priceProps';
import { ServicePriceBlock } from './ServicePriceBlock';
import { ServicePriceList } from './ServicePriceList';
import { useOpenService, useOpenServicePhotos } from './serviceScreens';
import { slideKey, usePriceEvents } from './usePriceEvents';

const { MAIN, SERVICES_PRICES_LIST } = SCREENS.PROFILE;

/** The specialist's services. Those the customer asked for come first. */
export function Prices() {
  const { servicesIds } = useVeltoRoute<typeof MAIN>().params;
  const { profile } = useProfileContext();
  const chosen = profile && choosePrices(profile, servicesIds);
  return chosen ? <ChosenPricesBlock chosen={chosen} /> : null;
}

function ChosenPricesBlock({ chosen }: { chosen: ChosenPrices }) {
  const styles = useStyleSheet(sheet);
  const { layout, prices, moreCount } = chosen;
  const { trackShown, trackNewSlide } = usePriceEvents(chosen);
  const hasContent = layout !== 'carousel' || moreCount > 0;
  return (
    <IntersectionObserver triggerOnVisibleOnce onVisible={trackShown}>
      <Bubble>
        <BubbleTitle title="Услуги и цены" style={styles.title} />
        {layout === 'carousel' && <PricesCarousel prices={prices} onSlideChanged={trackNewSlide} />}
        {hasContent && (
          <BubbleContent showDivider={false}>
            {layout === 'card' && <PriceCard priceItem={prices[0]!} />}
            {layout === 'list' && <PriceRows prices={prices} />}
            {moreCount > 0 && <MoreButton count={moreCount} layout={layout} />}
          </BubbleContent>
        )}
      </Bubble>
    </IntersectionObserver>
  );
}

const tellFailedScroll = () =>
  logger.warn(
    { tags: ['#profile'], event: { action: 'carousel onScrollIndexFailed' } },
    'Profile prices carousel on scroll index failed',
  );

type PricesCarouselProps = { prices: ProfilePriceItem[]; onSlideChanged: (index: number) => void };

function PricesCarousel({ prices, onSlideChanged }: PricesCarouselProps) {
  const { containerHorizontalContent } = useTheme().grids;
  const width = useWindowDimensions().width - 2 * containerHorizontalContent - CAROUSEL_MARGIN_BETWEEN_ITEMS;
  const { pricesPhotos } = useProfileContext().profile ?? {};
  const openService = useOpenService(useVeltoRoute<typeof MAIN>().params);
  return (
    <Carousel
      items={prices.map((item, index) => ({ key: slideKey(item, index), data: item }))}
      paddingHorizontal={containerHorizontalContent}
      viewOffset={containerHorizontalContent}
      onSlideChanged={onSlideChanged}
      onScrollToIndexFailed={tellFailedScroll}
      renderer={(priceItem) => (
        <ServicePriceBlock
          withBackground
          priceItem={priceItem}
          width={width}
          photos={getPricePhotos({ pricesPhotos, priceItem })}
          photoMode="count"
          onPress={() => openService(priceItem.price?.serviceId)}
        />
      )}
    />
  );
}

function PriceCard({ priceItem }: { priceItem: ProfilePriceItem }) {
  const { pricesPhotos } = useProfileContext().profile ?? {};
  const { params } = useVeltoRoute<typeof MAIN>();
  const openService = useOpenService(params);
  const openPhotos = useOpenServicePhotos(params);
  const photos = getPricePhotos({ pricesPhotos, priceItem });
  return (
    <ServicePriceBlock
      priceItem={priceItem}
      photos={photos}
      onPhotoPressed={(index) => openPhotos(priceItem, photos, index)}
      onPress={() => openService(priceItem.price?.serviceId)}
    />
  );
}

function PriceRows({ prices }: { prices: ProfilePriceItem[] }) {
  const { pricesPhotos } = useProfileContext().profile ?? {};
  const openService = useOpenService(useVeltoRoute<typeof MAIN>().params);
  return <ServicePriceList prices={prices} pricesPhotos={pricesPhotos} onPricePress={openService} />;
}

type MoreButtonProps = { count: number; layout: ChosenPrices['layout'] };

/** Opens all prices. */
function MoreButton({ count, layout }: MoreButtonProps) {
  const styles = useStyleSheet(sheet);
  const { navigate } = useVeltoNavigation();
  const { profileId, orderId, wizardSessionId, veerAnalyticsInfo, listingAnalyticsInfo } =
    useVeltoRoute<typeof MAIN>().params;
  const openAll = () =>
    navigate(SERVICES_PRICES_LIST, {
      profileId,
      orderId,
      veerAnalyticsInfo,
      fromSection: layout === 'carousel' ? 'carousel' : 'list',
      wizardSessionId,
      listingAnalyticsInfo,
    });
  return (
    <View style={styles.more}>
      <Button fullWidth color="g200" onPress={openAll}>
        {`Ещё ${servicesText(count)}`}
      </Button>
    </View>
  );
}

const sheet = createStyleSheet(({ theme: { grids } }) => ({
  title: { paddingHorizontal: grids.containerHorizontalContent },
  more: { marginTop: grids.containerVerticalContent },
}));
