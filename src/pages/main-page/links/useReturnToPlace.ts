import { useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import { takePlaceToReturnTo } from '@features/auth';
import type { Navigation } from '@libs/navigation';
import { openRoutes } from './openRoutes';

/** Opens the screen on which the customer was signed out, once they have signed in again. */
export function useReturnToPlace(customerId: string | undefined): void {
  const navigation = useNavigation<Navigation>();
  useEffect(() => {
    const place = customerId && takePlaceToReturnTo(customerId);
    if (place) void openRoutes(navigation, [place]);
  }, [customerId, navigation]);
}
