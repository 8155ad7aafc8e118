import { useState } from 'react';
import { type LayoutChangeEvent, useWindowDimensions, View } from 'react-native';
import { GeoPlaceList, type ProfileGeoValue } from '@entities/geo';
import { SCREENS, useNavigationCommonContext, useVeltoNavigation, useVeltoRoute } from '@libs/navigation';
import {
  bottomSheetHandleStyles,
  BottomSheetScrollView,
  BottomSheetWrapper,
  createStyleSheet,
  DeprecatedHeading,
  useBottomPadding,
  useBottomSheetDynamicSnapPoints,
  useStyleSheet,
} from '@libs/uikit-rn';

export type GeoplacesScreenParams = { title: string; items: readonly (ProfileGeoValue | null)[] };

declare module '@libs/navigation/routeParams' {
  interface RouteParams {
    [SCREENS.GEO.GEOPLACES]: GeoplacesScreenParams;
  }
}

/** The maximum height of the sheet, as a fraction of the window. */
const LIMIT = 0.9;
const atLimit = ['90%'];

/** All of a specialist's places, in a sheet as high as its content. */
export function GeoplacesScreen() {
  const styles = useStyleSheet(sheet);
  const { title, items } = useVeltoRoute<typeof SCREENS.GEO.GEOPLACES>().params;
  const { goBack } = useVeltoNavigation();
  const { ignoreNavigatingRef } = useNavigationCommonContext();
  const bottom = useBottomPadding();
  const window = useWindowDimensions();
  const [isAtLimit, setAtLimit] = useState(false);
  const { animatedSnapPoints, animatedContentHeight, animatedHandleHeight, handleContentLayout } =
    useBottomSheetDynamicSnapPoints(['CONTENT_HEIGHT']);

  function handleLayout(event: LayoutChangeEvent): void {
    handleContentLayout(event);
    if (event.nativeEvent.layout.height > LIMIT * window.height) setAtLimit(true);
  }

  function leave(): void {
    // Otherwise, closing the sheet while it is still opening would leave an invisible screen on top of everything.
    ignoreNavigatingRef.current = true;
    goBack();
  }

  const list = <GeoPlaceList items={items} />;
  return (
    <BottomSheetWrapper
      snapPoints={isAtLimit ? atLimit : animatedSnapPoints}
      contentHeight={isAtLimit ? undefined : animatedContentHeight}
      handleHeight={animatedHandleHeight}
      handleStyle={bottomSheetHandleStyles.absolute}
      onClosed={leave}
    >
      <View
        style={[styles.content, { paddingBottom: bottom }, isAtLimit && styles.asHighAsSheet]}
        onLayout={handleLayout}
      >
        <DeprecatedHeading size="m" color="g500" style={styles.title}>
          {title}
        </DeprecatedHeading>
        {isAtLimit ? (
          <BottomSheetScrollView contentContainerStyle={styles.endOfLongList}>{list}</BottomSheetScrollView>
        ) : (
          list
        )}
      </View>
    </BottomSheetWrapper>
  );
}

const sheet = createStyleSheet(({ theme: { colors, radii, spaces } }) => ({
  content: {
    paddingTop: spaces[8],
    paddingHorizontal: spaces[6],
    borderRadius: radii.xxl,
    backgroundColor: colors.g100,
  },
  asHighAsSheet: { flex: 1 },
  title: { marginBottom: spaces[4] },
  endOfLongList: { paddingBottom: spaces[12] },
}));
