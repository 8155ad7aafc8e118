import { ScrollView, type StyleProp, View, type ViewStyle } from 'react-native';
import { useMount } from '@core/hooks';
import {
  Chip,
  ChipMode,
  createStyleSheet,
  DefaultAutoSuggestItem,
  Divider,
  Icon16FiClock,
  Icon24FiClock,
  useStyleSheet,
  useTheme,
} from '@libs/uikit-rn';
import type { QuestionWidgetProps } from '../questionWidget';
import { placeKey, type RecentAddressItem } from './addresses';

type ListProps = {
  recentAddresses: readonly RecentAddressItem[];
  onAddressSelected: (address: RecentAddressItem) => void;
  style?: StyleProp<ViewStyle>;
};

/** Shown below the search, with regions. */
export function RecentAddressList({ recentAddresses, onAddressSelected, style }: ListProps) {
  const styles = useStyleSheet(sheet);
  const { g400 } = useTheme().colors;
  if (recentAddresses.length === 0) return null;
  return (
    <View style={style}>
      {recentAddresses.map((address, index) => (
        <View key={placeKey(address.coords)}>
          <Divider style={styles.divider} />
          <DefaultAutoSuggestItem
            testID="YangexGeoBottomSheetRecentSuggest"
            item={{ text: address.value, description: address.location }}
            itemKey={String(index)}
            index={index}
            trailing={<Icon24FiClock color={g400} />}
            verticalAlign="flex-start"
            onSuggestionSelected={() => onAddressSelected(address)}
          />
        </View>
      ))}
    </View>
  );
}

type TagsProps = Pick<QuestionWidgetProps, 'analyticsAction'> & {
  recentAddresses: readonly RecentAddressItem[];
  onAddressPress: (address: RecentAddressItem) => void;
  style?: StyleProp<ViewStyle>;
};

/** Shown below the field, to choose with a single tap. */
export function RecentAddressesTags({ recentAddresses, onAddressPress, analyticsAction, style }: TagsProps) {
  const styles = useStyleSheet(sheet);
  const { g400 } = useTheme().colors;
  const { length } = recentAddresses;
  useMount(() => {
    if (length > 0)
      analyticsAction({ name: 'wizard_recent_addresses_shown', recent_addresses_count: length });
  });
  if (length === 0) return null;
  return (
    <ScrollView
      testID="YangexGeoRecentAddressesScroll"
      horizontal
      showsHorizontalScrollIndicator={false}
      style={style}
      contentContainerStyle={styles.tags}
    >
      {recentAddresses.map((address) => (
        <Chip
          key={placeKey(address.coords)}
          testID="YandexGeoRecentAddress"
          chipMode={ChipMode.grayMode}
          leading={<Icon16FiClock color={g400} />}
          onPress={() => onAddressPress(address)}
        >
          {address.value}
        </Chip>
      ))}
    </ScrollView>
  );
}

const sheet = createStyleSheet(({ theme: { spaces } }) => ({
  divider: { marginVertical: spaces[1] },
  tags: { flexDirection: 'row', gap: spaces[3], paddingTop: spaces[4], paddingHorizontal: spaces[6] },
}));
