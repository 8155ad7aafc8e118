import { View } from 'react-native';
import { Button, createStyleSheet, Divider, useStyleSheet } from '@libs/uikit-rn';
import { getAllReviewsTitle } from '../profileTexts';

type Props = { reviewsCount: number; onPress: () => void; paddingBottom: number };

/** A button below the first reviews that shows all of them. */
export function BlockWithAllReviewButton({ reviewsCount, onPress, paddingBottom }: Props) {
  const styles = useStyleSheet(sheet);
  return (
    <View style={[styles.block, { paddingBottom }]}>
      <Divider />
      <View style={styles.button}>
        <Button fullWidth color="g200" onPress={onPress}>
          {getAllReviewsTitle(reviewsCount)}
        </Button>
      </View>
    </View>
  );
}

const sheet = createStyleSheet(({ theme: { colors, grids } }) => ({
  block: { backgroundColor: colors.g100 },
  button: {
    paddingTop: grids.containerVerticalContent,
    paddingHorizontal: grids.containerHorizontalContent,
  },
}));
