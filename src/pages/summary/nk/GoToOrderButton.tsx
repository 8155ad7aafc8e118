import {
  Button,
  createStyleSheet,
  Icon24ArrowUp,
  TitleRow,
  useStyleSheet,
  useTheme,
  useWindowInsets,
} from '@libs/uikit-rn';

/** The bar at the bottom of an order's summary, which returns to its offers. */
export function GoToOrderButton({ onPress }: { onPress: () => void }) {
  const styles = useStyleSheet(sheet);
  const { colors, spaces } = useTheme();
  const { bottom } = useWindowInsets();
  return (
    <TitleRow
      noMargin
      size="s"
      onPress={onPress}
      // The button is higher than its row, and Android's buttons are as high as the usual space below.
      style={[styles.bar, { paddingBottom: Math.max(spaces[12], bottom + spaces[2]) }]}
      trailing={
        <Button
          iconOnly
          size="s"
          color="veltoBrand"
          aria-label="К предложениям"
          onPress={onPress}
          style={styles.iconButton}
        >
          <Icon24ArrowUp color={colors.g100} />
        </Button>
      }
    >
      Предложения
    </TitleRow>
  );
}

const sheet = createStyleSheet(({ theme: { colors, grids, radii } }) => ({
  bar: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    paddingTop: grids.containerVerticalContent,
    paddingHorizontal: grids.containerHorizontalContent,
    borderTopLeftRadius: radii.xl,
    borderTopRightRadius: radii.xl,
    backgroundColor: colors.g100,
    shadowColor: 'black',
    shadowOpacity: 0.25,
    shadowRadius: 3.84,
    shadowOffset: { width: 0, height: 2 },
    elevation: 5,
  },
  iconButton: { borderRadius: radii.s },
}));
