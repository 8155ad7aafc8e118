import { type ComponentProps, memo, type ReactNode, useRef } from 'react';
import { type TextInput, View } from 'react-native';
import {
  AutoSuggestView,
  BottomSheetFlatList,
  BottomSheetInput,
  BottomSheetWrapper,
  Icon24FiMap,
  Icon24Search,
  NavigationBarPlaceholder,
  TextRow,
  useFullScreenBottomSheetHeightWithWindowInsets,
  useTheme,
  useWindowInsets,
} from '@libs/uikit-rn';
import type { AddressSuggestItem, RecentAddressItem } from './addresses';
import { GeoFailErrorMessage } from './GeoFailErrorMessage';
import { RecentAddressList } from './RecentAddresses';

type Props = Pick<ComponentProps<typeof BottomSheetWrapper>, 'ref' | 'onClosed'> & {
  /** The typed text. */
  address: string;
  onChangeInputTerm: (text: string) => void;
  suggestions: AddressSuggestItem[];
  isLoading: boolean;
  onSuggestionSelected: (item: AddressSuggestItem) => void;
  recentAddresses: readonly RecentAddressItem[];
  onRecentAddressSelected: (item: RecentAddressItem) => void;
  onClose: () => void;
  /** There is no search any more: the typed text is the address. */
  geoTotalFailure: boolean;
  geoFailText?: string;
  onGeoFailureManualTextEntry: (text: string) => void;
  /** The slide's buttons, for an address typed here. */
  methods: ReactNode;
};

/** An address search that covers the whole map. */
export const YandexSuggestCurtain = memo(function YandexSuggestCurtain({
  ref,
  address,
  onChangeInputTerm,
  suggestions,
  isLoading,
  onSuggestionSelected,
  recentAddresses,
  onRecentAddressSelected,
  onClose,
  onClosed,
  geoTotalFailure,
  geoFailText,
  onGeoFailureManualTextEntry,
  methods,
}: Props) {
  const { colors, spaces } = useTheme();
  const { bottom } = useWindowInsets();
  const height = useFullScreenBottomSheetHeightWithWindowInsets();
  const input = useRef<TextInput>(null);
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
        onClosed={onClosed}
      >
        <AutoSuggestView<AddressSuggestItem>
          InputComponent={BottomSheetInput}
          inputProps={{
            ref: input,
            testID: 'YandexGeoBottomSheetInput',
            placeholder: 'Введите ваш адрес',
            leading: <Icon24Search color={colors.g500} />,
            selectionColor: colors.veltoBrand,
            value: address,
            onChangeText: geoTotalFailure ? onGeoFailureManualTextEntry : onChangeInputTerm,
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
