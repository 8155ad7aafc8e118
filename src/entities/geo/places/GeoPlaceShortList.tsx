import { Pressable } from 'react-native';
import { plural } from '@core/russian';
import {
  createStyleSheet,
  DeprecatedTypography,
  Icon24ChevronDown,
  useStyleSheet,
  useTheme,
} from '@libs/uikit-rn';
import type { ProfileGeoValue } from './GeoPlaceIcon';
import { GeoPlaceList } from './GeoPlaceList';

const SHOWN = 3;

type GeoPlaceShortListProps<Item> = {
  items: readonly Item[];
  /** Receives all items, including those already shown. */
  onExpandClick: (items: readonly Item[]) => void;
};

/** The first few places, and the number of remaining ones. */
export function GeoPlaceShortList<Item extends ProfileGeoValue | null>({
  items,
  onExpandClick,
}: GeoPlaceShortListProps<Item>) {
  const styles = useStyleSheet(sheet);
  const { colors } = useTheme();
  const others = items.length - SHOWN;
  return (
    <>
      <GeoPlaceList items={items.slice(0, SHOWN)} />
      {others > 0 && (
        <Pressable role="button" hitSlop={10} onPress={() => onExpandClick(items)} style={styles.row}>
          <DeprecatedTypography size="l" color="g400">
            {`Еще ${others} ${plural(others, 'район', 'района', 'районов')}`}
          </DeprecatedTypography>
          <Icon24ChevronDown color={colors.g400} />
        </Pressable>
      )}
    </>
  );
}

const sheet = createStyleSheet(({ theme: { spaces } }) => ({
  row: { marginTop: spaces[4], flexDirection: 'row', justifyContent: 'space-between' },
}));
