import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { type SharedValue, useSharedValue } from 'react-native-reanimated';
import { HeaderPicker, UnsafeHeader } from '@libs/navigation';
import { useTheme } from '@libs/uikit-rn';
import { CONTENT_BORDER_RADIUS, ContainerWithParallaxHeader } from '@widgets/order-card';
import { ListingScreenTitle, ListingSmallTitleOnScroll, ListingSmallTitleOnTop } from './ListingTitles';

type ListingContainerWithHeaderProps = {
  serviceName?: string;
  specialistCount?: number;
  scrollOffset: SharedValue<number>;
  /** Receives the measured height. */
  headerHeight: SharedValue<number>;
  stickyContentHeader?: ReactNode;
  children: ReactNode;
};

/** The listing's header, which collapses while its content scrolls. */
export function ListingContainerWithHeader({
  serviceName,
  specialistCount,
  ...container
}: ListingContainerWithHeaderProps) {
  const { colors } = useTheme();
  // An order's header has a menu and draggable content, but this one has neither.
  const dropdownIsOpened = useSharedValue(false);
  const contentTranslateY = useSharedValue(0);
  return (
    <View style={styles.screen}>
      <ContainerWithParallaxHeader
        {...container}
        dropdownIsOpened={dropdownIsOpened}
        contentTranslateY={contentTranslateY}
        backgroundColor={colors.g200}
        contentBorderRadius={CONTENT_BORDER_RADIUS}
        bigTitle={serviceName && <ListingScreenTitle serviceName={serviceName} />}
        smallTitleOnTop={<ListingSmallTitleOnTop specialistCount={specialistCount} />}
        smallTitleOnBottom={
          <ListingSmallTitleOnScroll serviceName={serviceName} specialistCount={specialistCount} />
        }
      />
      <UnsafeHeader style={styles.grabber}>
        <HeaderPicker />
      </UnsafeHeader>
    </View>
  );
}

const styles = StyleSheet.create({
  /** Anything on top of the screen must also cover its header. */
  screen: { flex: 1, zIndex: 0 },
  grabber: { zIndex: 5, pointerEvents: 'none' },
});
