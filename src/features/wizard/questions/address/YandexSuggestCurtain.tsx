import { type ComponentProps, memo, type ReactNode, useRef } from 'react';
import { type TextInput, View } from 'react-native';
import { useDeferredTrue } from '@core/hooks';
import {
  AutoSuggestView,
  BottomSheetFlatList,
  BottomSheetWrapper,
  Icon24FiMap,
  Icon24Search,
  NavigationBarPlaceholder,
  TextRow,
  useFullScreenBottomSheetHeightWithWindowInsets,
  useSuggestionsFetcher,
  useTheme,
  useWindowInsets,
} from '@libs/uikit-rn';
import type { AddressSuggestItem, RecentAddressItem } from './addresses';
import { GeoFailErrorMessage } from './GeoFailErrorMessage';
import { RecentAddressList } from './RecentAddresses';

/** Milliseconds without typing before a search, and those that a search may take before it is shown. */
const PAUSE = 300;

/** The list stays as it is until the next one has arrived. */
function useSuggestions(onSuggestionsRequested: (query: string) => Promise<AddressSuggestItem[]>) {
  const { isLoading, ...suggestions } = useSuggestionsFetcher({
    onSuggestionsRequested,
    debounceTime: PAUSE,
  });
  return { ...suggestions, isLoading: useDeferredTrue(isLoading, { ms: PAUSE }) };
}

type Props = Pick<ComponentProps<typeof BottomSheetWrapper>, 'ref'> & {
  /** What is typed. */
  address: string;
  onChangeInputTerm: (text: string) => void;
  /** Never fails. */
  onSuggestionsRequested: (query: string) => Promise<AddressSuggestItem[]>;
  onSuggestionSelected: (item: AddressSuggestItem) => void;
  recentAddresses: readonly RecentAddressItem[];
  onRecentAddressSelected: (item: RecentAddressItem) => void;
  onClose: () => void;
  /** Nothing is searched any more: what is typed is the address. */
  geoTotalFailure: boolean;
  geoFailText?: string;
  onGeoFailureManualTextEntry: (text: string) => void;
  /** The slide's buttons, for an address that is typed here. */
  methods: ReactNode;
};

/** Searches for an address, over the whole map. */
export const YandexSuggestCurtain = memo(function YandexSuggestCurtain({
  ref,
  address,
  onChangeInputTerm,
  onSuggestionsRequested,
  onSuggestionSelected,
  recentAddresses,
  onRecentAddressSelected,
  onClose,
  geoTotalFailure,
  geoFailText,
  onGeoFailureManualTextEntry,
  methods,
}: Props) {
  const { colors, spaces } = useTheme();
  const { bottom } = useWindowInsets();
  const height = useFullScreenBottomSheetHeightWithWindowInsets();
  const input = useRef<TextInput>(null);
  const { suggestions, isLoading, onFetchSuggestions } = useSuggestions(onSuggestionsRequested);

  const search = (text: string) => {
    onChangeInputTerm(text);
    onFetchSuggestions(text);
  };
  const wayOn = (
    <View>
      <TextRow
        testID="YandexGeoReturnMap"
        size="l"
        leading={<Icon24FiMap color={colors.g400} />}
        onPress={onClose}
      >
        Выбрать на карте
      </TextRow>
      <RecentAddressList
        recentAddresses={recentAddresses}
        style={{ marginTop: spaces[6] }}
        onAddressSelected={(item) => {
          onClose();
          onRecentAddressSelected(item);
        }}
      />
    </View>
  );

  return (
    <>
      <BottomSheetWrapper
        ref={ref}
        label="Адрес"
        snapPoints={[height]}
        keyboardBehavior="extend"
        enableBlurKeyboardOnGesture
        backdropComponent={null}
        onOpened={() => input.current?.focus()}
        onClosed={onClose}
      >
        <AutoSuggestView<AddressSuggestItem>
          inputProps={{
            ref: input,
            testID: 'YandexGeoBottomSheetInput',
            placeholder: 'Введите ваш адрес',
            leading: <Icon24Search color={colors.g500} />,
            trailing: undefined, // one magnifier is enough
            selectionColor: colors.veltoBrand,
            value: address,
            onChangeText: geoTotalFailure ? onGeoFailureManualTextEntry : search,
          }}
          FlatListComponent={BottomSheetFlatList}
          scrollableProps={{ keyboardDismissMode: 'on-drag' }}
          suggestions={geoTotalFailure ? [] : suggestions}
          isLoading={isLoading}
          onSuggestionSelected={(_key, item) => {
            onClose();
            onSuggestionSelected(item);
          }}
          ListEmptyComponent={
            geoTotalFailure ? <View>{geoFailText && <GeoFailErrorMessage text={geoFailText} />}</View> : wayOn
          }
          style={{ flex: 1, minHeight: 0 }}
          listContainerStyle={{ paddingBottom: bottom }}
        />
        {geoTotalFailure && methods}
      </BottomSheetWrapper>
      <NavigationBarPlaceholder />
    </>
  );
});
