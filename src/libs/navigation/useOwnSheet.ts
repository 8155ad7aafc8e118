import { useNavigation } from '@react-navigation/native';
import { Keyboard } from 'react-native';
import { useTimeStampedName } from '@core/hooks';
import type { Navigation } from './screenProps';

/** Returns a name for the `ScreenPortal` of the calling widget, and a function that opens that sheet. */
export function useOwnSheet(prefix: string) {
  const navigation = useNavigation<Navigation>();
  const name = useTimeStampedName(prefix);
  const open = () => {
    Keyboard.dismiss();
    // A second tap does nothing, because the sheet is already open. The guard isn't needed here, and would ignore a
    // tap soon after another sheet.
    navigation.navigate(name);
  };
  return { name, open };
}
