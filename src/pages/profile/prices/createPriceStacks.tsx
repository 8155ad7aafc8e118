import { bottomSheetOptions, type RootNavigator, SCREENS } from '@libs/navigation';
import { ServicePrice } from './ServicePrice';
import { ServicesPriceList } from './ServicesPriceList';

const { SERVICE_PRICE, SERVICES_PRICES_LIST } = SCREENS.PROFILE;

export const createProfileServicesPriceListStack = (Stack: RootNavigator) => (
  <Stack.Screen
    name={SERVICES_PRICES_LIST}
    getComponent={() => ServicesPriceList}
    options={bottomSheetOptions}
  />
);

export const createProfileServicePriceStack = (Stack: RootNavigator) => (
  <Stack.Screen name={SERVICE_PRICE} getComponent={() => ServicePrice} options={bottomSheetOptions} />
);
