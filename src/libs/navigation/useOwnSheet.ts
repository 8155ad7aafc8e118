import { useNavigation } from '@react-navigation/native';
import { Keyboard } from 'react-native';
import { useTimeStampedName } from '@core/hooks';
import type { Navigation } from './screenProps';

/** A name for a sheet that the calling widget declares with a `ScreenPortal`, and what opens it. */
export function useOwnSheet(prefix: string) {
  const navigation = useNavigation<Navigation>();
  const name = useTimeStampedName(prefix);
  const open = () => {
    Keyboard.dismiss();
    // A second tap finds the sheet open. So this needs no guard, which would ignore a tap soon after another sheet.
    navigation.navigate(name);
  };
  return { name, open };
}
