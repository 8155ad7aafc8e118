import { memo, useEffect, useRef, useState } from 'react';
import { Platform, View } from 'react-native';
import { makeMutable } from 'react-native-reanimated';
import {
  createStyleSheet,
  getLayoutHeight,
  IntersectionObserverContext,
  type IntersectionSettings,
  List,
  type ListRef,
  NavigationBarPlaceholder,
  useStyleSheet,
  useWindowInsets,
} from '@libs/uikit-rn';
import { useHasBeenIdle, whenIdle } from '@platform/idle';
import { prepareLayoutAnimations } from '@platform/layout-animations';
import { MainScreenEmpty } from './covers/MainScreenEmpty';
import { MainScreenError } from './covers/MainScreenError';
import { MainScreenHeader } from './header/MainScreenHeader';
import { useRefetchMainScreenQuery } from './mainBlocksQuery';
import { useMainScreenContext } from './MainScreenContext';
import type { MainScreenListItem } from './mainScreenList';
import { MainScreenRow } from './MainScreenRow';
import { HEADER_ROW_HEIGHT, ORDER_ROW_HEIGHT } from './mainScreenSizes';
import { RefreshController } from './RefreshController';
import { keyExtractor, tellApart } from './rowKeys';
import { MainScreenFloatingInput } from './search/MainScreenFloatingInput';
import type { OrderOpening } from './useOrderOpening';
import { useRowActions } from './useRowActions';
import { WelcomeBackground } from './welcome/WelcomeBackground';

/** Rows outside the window are drawn while a skeleton covers the list, so that scrolling draws none. */
const WHOLE_PAGE = 10_000;

/** More than fit on a screen. The others follow once the phone is idle, so that it responds to taps until then. */
const FIRST_ROWS = 8;

const noRows: MainScreenListItem[] = [];

type MainScreenBodyProps = OrderOpening & {
  /** Undefined until the first blocks have loaded. */
  mainScreenList?: MainScreenListItem[];
  /** The blocks failed to load. */
  isError: boolean;
};

export const MainScreenBody = memo(function MainScreenBody({
  mainScreenList = noRows,
  isError,
  ...opening
}: MainScreenBodyProps) {
  const styles = useStyleSheet(sheet);
  const { top, bottom, state } = useWindowInsets();
  const list = useRef<ListRef>(null);
  const hasRows = mainScreenList !== noRows;
  const [needsSkeleton] = useState(!hasRows);
  const isWhole = useHasBeenIdle(hasRows);
  useEffect(() => {
    // The screens that open from here have layout animations.
    if (isWhole) return whenIdle(prepareLayoutAnimations);
  }, [isWhole]);
  /** Until then, the floating field would only slow down the app's start. */
  const [hasScrolled, setHasScrolled] = useState(false);
  const [observer] = useState((): IntersectionSettings => ({
    scrollOffset: makeMutable(0),
    scrollHeight: makeMutable(0),
    hitSettings: { minVisiblePercent: 50, minFillViewportPercent: 50 },
    getScrollableNode: () => list.current?.getScrollableNode(),
  }));
  const { scrollOffset, scrollHeight } = observer;
  const { isMainInputVisible, mainFakeInputPosition } = useMainScreenContext();
  const refetch = useRefetchMainScreenQuery();
  const actions = useRowActions();
  const keys = tellApart(mainScreenList.map(keyExtractor));
  return (
    <View style={styles.screen}>
      {mainScreenList.some(isWelcomeBlock) && <WelcomeBackground />}
      <IntersectionObserverContext value={observer}>
        <List
          ref={list}
          recycleItems
          data={isWhole ? mainScreenList : mainScreenList.slice(0, FIRST_ROWS)}
          keyExtractor={(_item, position) => keys[position]!}
          getItemType={Platform.OS === 'ios' ? getItemTypeIOS : undefined}
          estimatedHeaderSize={HEADER_ROW_HEIGHT}
          drawDistance={WHOLE_PAGE}
          estimatedItemSize={ORDER_ROW_HEIGHT}
          renderItem={({ item, index }) => (
            <MainScreenRow
              {...opening}
              item={item}
              isBelowWelcome={isWelcomeBlock(mainScreenList[index - 1])}
              actions={actions}
            />
          )}
          ListHeaderComponent={MainScreenHeader}
          showsVerticalScrollIndicator={false}
          refreshControl={<RefreshController topInset={top} onRefetch={refetch} />}
          onScroll={({ nativeEvent }) => {
            const { y } = nativeEvent.contentOffset;
            scrollOffset.set(y);
            isMainInputVisible.set(y < mainFakeInputPosition.get());
            setHasScrolled(true);
          }}
          onLayout={(event) => scrollHeight.set(getLayoutHeight(event))}
          contentContainerStyle={{
            paddingTop: top,
            paddingBottom: state === 'androidNavigationBar' ? bottom : 0,
          }}
          style={styles.list}
        />
      </IntersectionObserverContext>
      {needsSkeleton && <MainScreenEmpty />}
      {isError && <MainScreenError />}
      {hasScrolled && <MainScreenFloatingInput />}
      <NavigationBarPlaceholder />
    </View>
  );
});

/** The welcome block is as high as the screen, so it must not be reused for other rows. */
const getItemTypeIOS = (item: MainScreenListItem) => (isWelcomeBlock(item) ? 'welcomeBlock' : undefined);
const isWelcomeBlock = (item?: MainScreenListItem) => item?.__typename === 'MainVoverOWelcomeBlock';

const sheet = createStyleSheet(({ theme: { colors } }) => ({
  screen: { flex: 1, backgroundColor: colors.g100 },
  list: { flex: 1 },
}));
