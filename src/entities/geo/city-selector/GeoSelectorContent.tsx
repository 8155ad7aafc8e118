import { StyleSheet } from 'react-native';
import { useFocusEffect } from '@libs/navigation';
import { ActionToastWithCancel, BottomSheetFlatList, BottomSheetInput, showToast } from '@libs/uikit-rn';
import { useUserGeo } from '../provider/GeoProvider';
import type { GeoSuggestionItem } from '../suggestions';
import { GeoSuggest } from './GeoSuggest';
import { trackCityChanged, trackCitySelectorShown } from './trackers';
import { useCloseAfterKeyboard } from './useCloseAfterKeyboard';
import { usePresentGeo } from './usePresentGeo';

type GeoSelectorContentProps = { clientId: string; onClose: () => void };

/** The sheet's content. A choice applies immediately, and a toast offers to undo it. */
export function GeoSelectorContent({ clientId, onClose }: GeoSelectorContentProps) {
  const { present, currentCountry, initialSelectedGeo } = usePresentGeo();
  const setUserGeo = useUserGeo((geo) => geo.setUserGeo);
  const close = useCloseAfterKeyboard(onClose);
  useFocusEffect(trackCitySelectorShown);

  function changeCity({ node }: GeoSuggestionItem): void {
    const goBack = present && (() => void setUserGeo(present, clientId));
    showToast(<ActionToastWithCancel cancel={goBack}>Город изменен</ActionToastWithCancel>);
    trackCityChanged(node.geoCityId);
    void setUserGeo(node, clientId);
    close();
  }

  return (
    <GeoSuggest
      currentCountry={currentCountry}
      initialSelectedGeo={initialSelectedGeo}
      onGeoSelected={changeCity}
      InputComponent={BottomSheetInput}
      FlatListComponent={BottomSheetFlatList}
      style={styles.list}
    />
  );
}

const styles = StyleSheet.create({ list: { flex: 1 } });
