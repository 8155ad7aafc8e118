import { memo, useState } from 'react';
import { View } from 'react-native';
import { useSharedValue, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import {
  createStyleSheet,
  DeprecatedHeading,
  IntersectionObserver,
  List,
  useStyleSheet,
} from '@libs/uikit-rn';
import type { HorizontalItem } from '../mainScreenList';
import { tellApart } from '../rowKeys';
import { trackHomeRecommendationSelected, trackHomeRecommendationsShowns } from '../trackers';
import { ServiceCard, SERVICE_CARD_HEIGHT, type ServiceCardInfo } from './ServiceCard';

type Cards = NonNullable<HorizontalItem['cards']>;

/** Other types of cards aren't displayed. */
const isHorizontalCardSpecialistsCount = (card: Cards[number]): card is ServiceCardInfo =>
  card?.specialistsCountPretty !== undefined && card?.specialistsCountPretty !== null;

type HorizontalBlockProps = {
  title: string | null;
  cards: HorizontalItem['cards'];
  onServiceClicked?: (pserviceId: string | null, title: string | null) => void;
  /** The block is the start of a white area with round corners. */
  withBorder: boolean;
};

/** Recommended services, in a strip that scrolls horizontally. */
export const HorizontalBlock = memo(function HorizontalBlock({
  title,
  cards,
  onServiceClicked,
  withBorder,
}: HorizontalBlockProps) {
  const styles = useStyleSheet(sheet);
  const { isLoading, skeletonOpacity, endLoading } = useFirstPicture();
  const drawn = (cards ?? []).filter(isHorizontalCardSpecialistsCount);
  const keys = tellApart(drawn.map(({ pserviceId }) => `${pserviceId}`));
  const select = ({ pserviceId, title: name }: ServiceCardInfo) => {
    onServiceClicked?.(pserviceId, name);
    trackHomeRecommendationSelected({ pservice_id: pserviceId, recommended_item_name: name, title });
  };
  const tellShown = () =>
    trackHomeRecommendationsShowns({
      title,
      pservice_ids: (cards ?? []).flatMap((card) => card?.pserviceId ?? []),
    });
  return (
    <IntersectionObserver onVisible={tellShown}>
      <View style={[styles.heading, withBorder && styles.border]}>
        <DeprecatedHeading size="s">{title}</DeprecatedHeading>
      </View>
      <View style={styles.strip}>
        <List
          horizontal
          recycleItems={false}
          data={drawn}
          keyExtractor={(_card, position) => keys[position]!}
          estimatedItemSize={146}
          showsHorizontalScrollIndicator={false}
          ListHeaderComponent={PaddingBoth}
          ListFooterComponent={PaddingBoth}
          ItemSeparatorComponent={Separator}
          renderItem={({ item }) => (
            <ServiceCard
              card={item}
              skeletonOpacity={isLoading ? skeletonOpacity : undefined}
              onLoadEnd={endLoading}
              onPress={() => select(item)}
            />
          )}
        />
      </View>
    </IntersectionObserver>
  );
});

/** All skeletons disappear together, once the first picture has loaded or failed. */
function useFirstPicture() {
  const [isLoading, setIsLoading] = useState(true);
  const skeletonOpacity = useSharedValue(1);
  const endLoading = () =>
    skeletonOpacity.set(withTiming(0, { duration: 200 }, () => scheduleOnRN(setIsLoading, false)));
  return { isLoading, skeletonOpacity, endLoading };
}

const Separator = () => <View style={{ width: 12 }} />;
const PaddingBoth = () => <View style={{ width: 24 }} />;

const sheet = createStyleSheet(({ theme: { colors, radii, spaces } }) => ({
  heading: { paddingTop: spaces[6], paddingHorizontal: spaces[6], backgroundColor: colors.g100 },
  border: { borderTopLeftRadius: radii.xxl, borderTopRightRadius: radii.xxl },
  strip: {
    height: SERVICE_CARD_HEIGHT + spaces[5],
    paddingTop: spaces[5],
    backgroundColor: colors.g100,
  },
}));
