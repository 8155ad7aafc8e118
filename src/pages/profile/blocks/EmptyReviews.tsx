import { Image } from 'react-native';
import { Bubble } from '@entities/profile';
import { createStyleSheet, DeprecatedHeading, SadManImage, useStyleSheet } from '@libs/uikit-rn';

type Props = {
  /** How much of the block's lower end is covered. */
  coveredHeight: number;
};

/** Shown while there are no reviews. */
export function EmptyReviews({ coveredHeight }: Props) {
  const styles = useStyleSheet(sheet);
  return (
    <Bubble style={[styles.block, { paddingBottom: Math.max(100, coveredHeight) }]}>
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
    paddingHorizontal: grids.containerHorizontalContent,
  },
  picture: { width: 150, height: 128, marginBottom: spaces[4] },
}));
