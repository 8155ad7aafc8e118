import { useCallback, useEffect, useRef, useState } from 'react';
import { View } from 'react-native';
import { needToRequestPermissionsAfterZOZ } from '@entities/notifications';
import { type ScreenProps, SCREENS, useFocusEffect } from '@libs/navigation';
import { createStyleSheet, Loader, useStyleSheet } from '@libs/uikit-rn';
import { useDeeplinkEffect } from './links/useDeeplinkEffect';
import { useInvalidateMainScreenQuery, useMainScreenQuery } from './mainBlocksQuery';
import { MainScreenBody } from './MainScreenBody';
import { MainScreenContext, makeMainScreenValues } from './MainScreenContext';
import { selectMainScreenList } from './mainScreenList';
import { useMainScreenHeaderInsets } from './mainScreenSizes';
import { TouchBlocker } from './TouchBlocker';
import { trackMainPageShown } from './trackers';
import { useOrderOpening } from './useOrderOpening';

/** What every visit begins with: the customer's orders, then what they might need next. */
export function MainScreen({ navigation }: ScreenProps) {
  const styles = useStyleSheet(sheet);
  const { height } = useMainScreenHeaderInsets();
  const [values] = useState(() => makeMainScreenValues(height));
  const { data: mainScreenList } = useMainScreenQuery({
    select: selectMainScreenList,
    notifyOnChangeProps: ['data', 'isFetched', 'isError'],
  });
  useFocusEffect(trackMainPageShown);
  const fetchAgain = useInvalidateMainScreenQuery();
  const hasBeenShown = useRef(false);
  useFocusEffect(
    useCallback(() => {
      // The first time, the query itself fetches what is missing or old.
      if (hasBeenShown.current) void fetchAgain();
      hasBeenShown.current = true;
    }, [fetchAgain]),
  );
  const { isDeeplinkProcessing } = useDeeplinkEffect();
  const { layerTop, ...opening } = useOrderOpening();

  useEffect(() => {
    const ask = () => navigation.navigate(SCREENS.ROOT.PERMISSION_FROM_ZOZ);
    // Whoever could not be asked now is asked the next time.
    void needToRequestPermissionsAfterZOZ().then(
      (isNeeded) => isNeeded && ask(),
      () => {},
    );
  }, [navigation]);

  return (
    <MainScreenContext value={values}>
      <View style={styles.screen}>
        <MainScreenBody {...opening} mainScreenList={mainScreenList} />
        {isDeeplinkProcessing && (
          <View style={styles.following}>
            <Loader color="g500" />
          </View>
        )}
        {mainScreenList && <TouchBlocker layerTop={layerTop} />}
      </View>
    </MainScreenContext>
  );
}

const sheet = createStyleSheet(({ theme: { colors } }) => ({
  screen: { flex: 1, overflow: 'hidden' },
  following: {
    position: 'absolute',
    width: '100%',
    height: '100%',
    zIndex: 3,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.g100,
  },
}));
