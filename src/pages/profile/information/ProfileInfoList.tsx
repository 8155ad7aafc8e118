import { type ReactNode, useState } from 'react';
import { type ColorValue, View } from 'react-native';
import { ProfileInfoListItem } from '@entities/profile';
import { SCREENS, useScreenRemoval, useVeltoRoute } from '@libs/navigation';
import {
  BOTTOM_SHEET_BORDER_RADIUS,
  BottomSheetScrollView,
  BottomSheetWrapper,
  createStyleSheet,
  DeprecatedHeading,
  getLayoutHeight,
  NavigationBarPlaceholder,
  useBottomPadding,
  useFullScreenBottomSheetHeightWithWindowInsets,
  useStyleSheet,
} from '@libs/uikit-rn';
import type { InfoList } from './InfoBlockPreview';
import { getInfoListHeight } from './infoListHeight';

const { FULL_INFO_LIST } = SCREENS.PROFILE;

export type ProfileInfoListParams = {
  title: string;
  list: InfoList;
  /** By default, entries have a bullet. */
  getIcon?: (color: ColorValue) => ReactNode;
};

declare module '@libs/navigation/routeParams' {
  interface RouteParams {
    [FULL_INFO_LIST]: ProfileInfoListParams;
  }
}

/** All of a specialist's entries on one subject. */
export function ProfileInfoList() {
  const styles = useStyleSheet(sheet);
  const { title, list, getIcon } = useVeltoRoute<typeof FULL_INFO_LIST>().params;
  const removeScreen = useScreenRemoval();
  const bottom = useBottomPadding();
  const [contentHeight, setContentHeight] = useState(0);
  const height = getInfoListHeight({
    full: useFullScreenBottomSheetHeightWithWindowInsets(),
    content: contentHeight,
    bottomInset: bottom,
  });
  return (
    <>
      <BottomSheetWrapper snapPoints={[height]} style={styles.sheet} onClosed={removeScreen}>
        <BottomSheetScrollView contentContainerStyle={{ paddingBottom: bottom }}>
          <View style={styles.content} onLayout={(event) => setContentHeight(getLayoutHeight(event))}>
            <DeprecatedHeading size="m">{title}</DeprecatedHeading>
            <View style={styles.list}>
              {list.map((item, index) => (
                <ProfileInfoListItem key={item.id ?? index} item={item} getIcon={getIcon} />
              ))}
            </View>
          </View>
        </BottomSheetScrollView>
      </BottomSheetWrapper>
      <NavigationBarPlaceholder />
    </>
  );
}

const sheet = createStyleSheet(({ theme: { grids, spaces } }) => ({
  sheet: {
    borderTopLeftRadius: BOTTOM_SHEET_BORDER_RADIUS,
    borderTopRightRadius: BOTTOM_SHEET_BORDER_RADIUS,
    borderCurve: 'continuous',
    overflow: 'hidden',
  },
  content: { paddingVertical: spaces[2], paddingHorizontal: grids.containerHorizontalContent },
  list: { marginTop: grids.containerVerticalContent, gap: spaces[4] },
}));
