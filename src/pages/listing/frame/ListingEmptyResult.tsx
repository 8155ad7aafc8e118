import { Image } from 'react-native';
import Animated, { type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import { NBSP } from '@core/russian';
import { useVeltoNavigation } from '@libs/navigation';
import {
  AnnouncedHeading,
  Button,
  createStyleSheet,
  DeprecatedTypography,
  EmptyListingImage,
  useStyleSheet,
} from '@libs/uikit-rn';

type ListingEmptyResultProps = {
  isFiltered: boolean;
  onReset: () => void;
  /** Its distance from the top. It is hidden until this is known. */
  headerOffset: Readonly<SharedValue<number>>;
};

export function ListingEmptyResult({ isFiltered, onReset, headerOffset }: ListingEmptyResultProps) {
  const styles = useStyleSheet(sheet);
  const navigation = useVeltoNavigation();
  const place = useAnimatedStyle(() => ({
    display: headerOffset.get() > 0 ? 'flex' : 'none',
    marginTop: headerOffset.get(),
  }));
  return (
    <Animated.View style={[styles.content, place]}>
      <Image source={EmptyListingImage} style={styles.picture} />
      <AnnouncedHeading>Ничего не нашлось</AnnouncedHeading>
      <DeprecatedTypography size="l" color="g450" style={styles.text}>
        {isFiltered
          ? `Попробуйте изменить или${NBSP}сбросить фильтры`
          : `Похоже, в${NBSP}вашем городе нет${NBSP}таких специалистов`}
      </DeprecatedTypography>
      {isFiltered ? (
        <Button size="s" color="g500" onPress={onReset}>
          Сбросить фильтры
        </Button>
      ) : (
        <Button size="s" color="g500" onPress={() => navigation.popToTop()}>
          {`На${NBSP}главную`}
        </Button>
      )}
    </Animated.View>
  );
}

const sheet = createStyleSheet(({ theme: { spaces } }) => ({
  content: { flex: 1, alignItems: 'center', justifyContent: 'center', marginHorizontal: spaces[6] },
  picture: { width: 128, height: 128, marginBottom: spaces[4] },
  text: { textAlign: 'center', marginTop: spaces[2], marginBottom: spaces[6], maxWidth: 300 },
}));
