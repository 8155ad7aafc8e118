import { Image } from 'react-native';
import { Bubble } from '@entities/profile';
import { createStyleSheet, DeprecatedHeading, SadManImage, useStyleSheet } from '@libs/uikit-rn';

/** Shown while there are no reviews. */
export function EmptyReviews() {
  const styles = useStyleSheet(sheet);
  return (
    <Bubble style={styles.block}>
      <Image source={SadManImage} resizeMode="contain" style={styles.picture} />
      <DeprecatedHeading size="s" color="g500">
        Пока нет отзывов
      </DeprecatedHeading>
    </Bubble>
  );
}

const sheet = createStyleSheet(({ theme: { grids, spaces } }) => ({
  block: {
    alignItems: 'center',
    paddingTop: 80,
    paddingBottom: 100,
    paddingHorizontal: grids.containerHorizontalContent,
  },
  picture: { width: 150, height: 128, marginBottom: spaces[4] },
}));
