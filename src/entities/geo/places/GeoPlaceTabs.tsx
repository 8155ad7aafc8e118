import { Pressable, View } from 'react-native';
import { createStyleSheet, Typography, useStyleSheet, useTheme } from '@libs/uikit-rn';
import { GeoPlaceIcon, type ProfileGeoValue } from './GeoPlaceIcon';

type GeoPlaceTabsProps<Item> = {
  items: readonly Item[];
  /** -1 when no place is active. */
  activeIndex: number;
  onPress: (item: Item) => void;
};

/** Shows the places as tabs, one of which can be active. */
export function GeoPlaceTabs<Item extends ProfileGeoValue | null>({
  items,
  activeIndex,
  onPress,
}: GeoPlaceTabsProps<Item>) {
  const styles = useStyleSheet(sheet);
  const { colors } = useTheme();
  return (
    <View role="tablist" style={styles.tabs}>
      {items.map((item, index) => {
        const isActive = index === activeIndex;
        const backgroundColor = colors[isActive ? 'g280' : 'g200'];
        return (
          <Pressable
            // oxlint-disable-next-line react/no-array-index-key -- places have no other key
            key={index}
            role="tab"
            aria-selected={isActive}
            onPress={() => onPress(item)}
            style={[styles.tab, { backgroundColor }]}
          >
            <Typography color="g500">
              <GeoPlaceIcon value={item} borderColor={backgroundColor} />
              {item?.text}
              {index < items.length - 1 && ' '}
            </Typography>
          </Pressable>
        );
      })}
    </View>
  );
}

const sheet = createStyleSheet(({ theme: { radii, spaces } }) => ({
  tabs: { flexDirection: 'row', flexWrap: 'wrap' },
  tab: { padding: spaces[2], marginRight: spaces[2], marginBottom: spaces[2], borderRadius: radii.s },
}));
