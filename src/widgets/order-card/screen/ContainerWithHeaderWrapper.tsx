import type { ReactNode } from 'react';
import type { ViewStyle } from 'react-native';
import { type AnimatedStyle, useSharedValue } from 'react-native-reanimated';
import { getOrderImagePattern } from '@entities/order';
import { useContextAtomValue } from '@entities/order-store';
import { getLayoutHeight } from '@libs/uikit-rn';
import { ContainerWithParallaxHeader } from '../header/ContainerWithParallaxHeader';
import { CONTENT_BORDER_RADIUS } from '../layout';
import { useOrderScreenContext } from './orderScreenContext';
import { OrderScreenTitle } from './OrderScreenTitle';
import { OrderSmallTitleIcon } from './OrderSmallTitleIcon';
import { OrderSmallTitleOnScroll } from './OrderSmallTitleOnScroll';
import { OrderSmallTitleOnTop } from './OrderSmallTitleOnTop';

type ContainerWithHeaderWrapperProps = { containerStyle: AnimatedStyle<ViewStyle>; children: ReactNode };

/** The header of an order's screen, and under it the order's content. */
export function ContainerWithHeaderWrapper({ containerStyle, children }: ContainerWithHeaderWrapperProps) {
  const { wizardSessionId } = useContextAtomValue(({ order }) => order.wizardSession);
  const scrollOffset = useOrderScreenContext(({ render }) => render.scrollOffset);
  const headerHeight = useOrderScreenContext(({ render }) => render.headerHeight);
  const contentTranslateY = useOrderScreenContext(({ render }) => render.bottomSheetTranslateY);
  const containerHeight = useOrderScreenContext(({ render }) => render.containerHeight);
  const dropdownIsOpened = useSharedValue(false);
  return (
    <ContainerWithParallaxHeader
      scrollOffset={scrollOffset}
      headerHeight={headerHeight}
      contentTranslateY={contentTranslateY}
      dropdownIsOpened={dropdownIsOpened}
      contentBorderRadius={CONTENT_BORDER_RADIUS}
      contentComponentStyle={containerStyle}
      onContainerLayout={(event) => containerHeight.set(getLayoutHeight(event))}
      bigTitle={<OrderScreenTitle />}
      smallTitleOnTop={<OrderSmallTitleOnTop />}
      smallTitleOnBottom={<OrderSmallTitleOnScroll />}
      smallTitleIcon={<OrderSmallTitleIcon />}
      backgroundPatternImage={wizardSessionId ? getOrderImagePattern(wizardSessionId) : undefined}
    >
      {children}
    </ContainerWithParallaxHeader>
  );
}
