import { useCallback, useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useEventSubscribe } from '@core/event-bus';
import { needToRequestPermissionsAfterZOZ } from '@entities/notifications';
import { type ScreenProps, SCREENS, useFocusEffect, useFreshOnFocus } from '@libs/navigation';
import { FollowedLink } from './links/FollowedLink';
import {
  getMainBlocksKey,
  useInvalidateMainScreenQuery,
  useMainScreenQuery,
  useMainScreenVariables,
} from './mainBlocksQuery';
import { MainScreenBody } from './MainScreenBody';
import { MainScreenContext, makeMainScreenValues } from './MainScreenContext';
import { selectMainScreenList } from './mainScreenList';
import { useMainScreenHeaderInsets } from './mainScreenSizes';
import { TouchBlocker } from './TouchBlocker';
import { trackMainPageShown } from './trackers';
import { useOrderOpening } from './useOrderOpening';

/** The server may only do what a customer wants with an order after they have returned from its screen. */
function useLateOrderChanges({ isFocused }: ScreenProps['navigation']): void {
  const subscribe = useEventSubscribe();
  const fetchAgain = useInvalidateMainScreenQuery();
  useEffect(() => {
    for (const topic of ['order:update', 'order:refetch', 'order:invalidate'] as const)
      subscribe(topic, 'MainScreen', () => {
        if (isFocused()) void fetchAgain();
      });
  }, [subscribe, isFocused, fetchAgain]);
}

/** The first screen of every visit: the customer's orders, then services they might need next. */
export function MainScreen({ navigation }: ScreenProps) {
  const { height } = useMainScreenHeaderInsets();
  const [values] = useState(() => makeMainScreenValues(height));
  const { data: mainScreenList, isError } = useMainScreenQuery({
    select: selectMainScreenList,
    notifyOnChangeProps: ['data', 'isFetched', 'isError'],
  });
  useFocusEffect(trackMainPageShown);
  useFreshOnFocus(getMainBlocksKey(useMainScreenVariables()), { onlyOnReturn: true });
  useLateOrderChanges(navigation);
  const { layerTop, ...opening } = useOrderOpening();

  const isLoaded = mainScreenList !== undefined;
  /** Permissions are only requested after this, because the content is more urgent. */
  const isSettled = isLoaded || isError;
  const hasAsked = useRef(false);
  useFocusEffect(
    useCallback(() => {
      if (!isSettled || hasAsked.current) return;
      // If permissions can't be requested now, they are requested next time.
      void needToRequestPermissionsAfterZOZ().then(
        (isNeeded) => {
          if (!isNeeded || !navigation.isFocused()) return;
          hasAsked.current = true;
          navigation.navigate(SCREENS.ROOT.PERMISSION_FROM_ZOZ);
        },
        () => {},
      );
    }, [isSettled, navigation]),
  );

  return (
    <MainScreenContext value={values}>
      <View style={styles.screen}>
        <MainScreenBody {...opening} {...{ mainScreenList, isError }} />
        <FollowedLink />
        {isLoaded && <TouchBlocker layerTop={layerTop} />}
      </View>
    </MainScreenContext>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1, overflow: 'hidden' } });
