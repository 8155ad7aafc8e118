import { type ReactNode, useState } from 'react';
import {
  type ColorValue,
  type ImageSourcePropType,
  type LayoutChangeEvent,
  StyleSheet,
  type ViewStyle,
} from 'react-native';
import Animated, { type AnimatedStyle, type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import {
  DropdownOptions,
  DropdownOverlay,
  HeaderWithDropdown,
  TitleContainer,
  useElementLayout,
  useFullScreenHeightWithWindowInsets,
  useToggleDropdownAnimation,
} from '@libs/uikit-rn';
import { BackgroundWithoutContainer } from './Background';
import { HeaderMask } from './HeaderMask';
import { Status } from './Status';
import { StickyContentHeaderWrapper } from './StickyContentHeaderWrapper';
import { useHeaderWithDropdownSafeTop } from './useHeaderWithDropdownSafeTop';
import { useCombinedAnimation, useScrollAnimation } from './useScrollAnimation';

export type ContainerWithParallaxHeaderProps = {
  scrollOffset: SharedValue<number>;
  /**
   * Receives the header's height. This includes the part behind the content, and the distance the content still has
   * to rise.
   */
  headerHeight: SharedValue<number>;
  /** How far the content is below its final position. The header extends down to it. */
  contentTranslateY: SharedValue<number>;
  dropdownIsOpened: SharedValue<boolean>;
  /** The radius of the content's upper corners. */
  contentBorderRadius: number;
  bigTitle?: ReactNode;
  /** Visible while the header is expanded. */
  smallTitleOnTop?: ReactNode;
  /** Visible once the header has collapsed. */
  smallTitleOnBottom?: ReactNode;
  smallTitleIcon?: ReactNode;
  /** If both icons are missing, there is no menu button. */
  dropdownOpenIcon?: ReactNode;
  dropdownCloseIcon?: ReactNode;
  dropdownOptions?: ReactNode;
  optionsStyle?: ViewStyle;
  backgroundPatternImage?: ImageSourcePropType;
  backgroundColor?: ColorValue;
  /** Stays above the content while it scrolls. */
  stickyContentHeader?: ReactNode;
  contentComponentStyle?: AnimatedStyle<ViewStyle>;
  onContainerLayout?: (event: LayoutChangeEvent) => void;
  children?: ReactNode;
};

/** A header that collapses while the content scrolls. React only renders for layout changes and taps. */
export function ContainerWithParallaxHeader({
  scrollOffset,
  headerHeight,
  contentTranslateY,
  dropdownIsOpened,
  contentBorderRadius,
  bigTitle,
  smallTitleOnTop,
  smallTitleOnBottom,
  smallTitleIcon,
  dropdownOpenIcon,
  dropdownCloseIcon,
  dropdownOptions,
  optionsStyle,
  backgroundPatternImage,
  backgroundColor,
  stickyContentHeader,
  contentComponentStyle,
  onContainerLayout,
  children,
}: ContainerWithParallaxHeaderProps) {
  const headerTop = useHeaderWithDropdownSafeTop();
  const fullHeight = useFullScreenHeightWithWindowInsets({ safeHeight: false });
  const hiddenHeight = 2 * contentBorderRadius;
  const [initialTranslateY] = useState(() => contentTranslateY.get());

  const bigTitleLayout = useElementLayout();
  const topTitleLayout = useElementLayout();
  const bottomTitleLayout = useElementLayout();
  const headerLayout = useElementLayout({ outsideHeightSharedValue: headerHeight });

  const {
    bigTitleStyle,
    topTitleStyle,
    bottomTitleStyle,
    dropdownHeaderBackgroundTranslateY,
    dropdownHeaderBackgroundContainerStyle,
    dropdownHeaderBackgroundStyle,
    scrollAnimationDistance,
  } = useScrollAnimation({
    scrollOffset,
    bigTitleHeight: bigTitleLayout.height,
    smallTopTitleHeight: topTitleLayout.height,
    smallBottomTitleHeight: bottomTitleLayout.height,
  });
  const { backgroundOverlayStyle } = useCombinedAnimation({
    scrollOffset,
    dropdownIsOpened,
    scrollAnimationDistance,
  });
  const menu = useToggleDropdownAnimation({ dropdownIsOpened });

  // The bottom of the header moves with the content. The rest stays still.
  const following = useAnimatedStyle(() => ({
    transform: [{ translateY: contentTranslateY.get() - initialTranslateY }],
  }));
  const standing = useAnimatedStyle(() => ({
    transform: [{ translateY: initialTranslateY - contentTranslateY.get() }],
  }));
  const shield = useAnimatedStyle(() => ({
    height: Math.max(
      headerHeight.get() + dropdownHeaderBackgroundTranslateY.get() - hiddenHeight - initialTranslateY,
      0,
    ),
  }));

  return (
    <>
      {dropdownOptions && (
        <DropdownOptions
          {...menu.optionsLayoutProps}
          dropdownIsOpened={dropdownIsOpened}
          containerStyle={menu.optionsContainerStyle}
          optionsStyle={[optionsStyle, { top: headerTop }]}
        >
          {dropdownOptions}
        </DropdownOptions>
      )}
      <Animated.View pointerEvents="box-none" style={styles.screen}>
        <Animated.View
          {...headerLayout.layoutProps}
          pointerEvents="box-none"
          style={[styles.header, { paddingBottom: initialTranslateY + hiddenHeight }, following]}
        >
          <HeaderMask
            borderRadius={contentBorderRadius}
            style={[styles.mask, dropdownHeaderBackgroundContainerStyle]}
          >
            <Animated.View style={[styles.background, { height: fullHeight }, standing]}>
              <BackgroundWithoutContainer
                patternImage={backgroundPatternImage}
                backgroundColor={backgroundColor}
                overlayStyle={backgroundOverlayStyle}
                style={dropdownHeaderBackgroundStyle}
              />
            </Animated.View>
          </HeaderMask>
          <Animated.View pointerEvents="box-none" style={standing}>
            <HeaderWithDropdown
              disablePointerEvents
              noTitleWrap
              style={[styles.titles, { marginTop: headerTop }]}
              dropdownIsOpened={dropdownIsOpened}
              openIcon={dropdownOpenIcon}
              closeIcon={dropdownCloseIcon}
              openIconStyle={menu.openIconStyle}
              closeIconStyle={menu.closeIconStyle}
              status={
                <Status
                  titleIcon={smallTitleIcon}
                  topTitle={smallTitleOnTop}
                  topTitleStyle={topTitleStyle}
                  topTitleEntering={topTitleLayout.layoutProps.entering}
                  topTitleProps={topTitleLayout.layoutProps}
                  bottomTitle={smallTitleOnBottom}
                  bottomTitleStyle={bottomTitleStyle}
                  bottomTitleEntering={bottomTitleLayout.layoutProps.entering}
                  bottomTitleProps={bottomTitleLayout.layoutProps}
                />
              }
              title={
                // Clips the part of the title that the content has reached.
                <Animated.View
                  pointerEvents="none"
                  style={[styles.titleWindow, dropdownHeaderBackgroundContainerStyle]}
                >
                  <TitleContainer style={[styles.title, dropdownHeaderBackgroundStyle]}>
                    <Animated.View {...bigTitleLayout.layoutProps} style={bigTitleStyle}>
                      {bigTitle}
                    </Animated.View>
                  </TitleContainer>
                </Animated.View>
              }
            />
          </Animated.View>
        </Animated.View>
        {/* Touches on the header don't reach the content behind it. */}
        <Animated.View style={[styles.shield, shield]} />
        {stickyContentHeader && (
          <StickyContentHeaderWrapper
            {...{ headerHeight, dropdownHeaderBackgroundTranslateY, contentBorderRadius }}
          >
            {stickyContentHeader}
          </StickyContentHeaderWrapper>
        )}
        <Animated.View onLayout={onContainerLayout} style={[styles.content, contentComponentStyle]}>
          {children}
          <DropdownOverlay dropdownIsOpened={dropdownIsOpened} />
        </Animated.View>
      </Animated.View>
    </>
  );
}

/** Covers the area above the screen, which becomes visible when it is pulled down. */
const OVERHEAD = 1000;
/** Prevents a thin line of content from showing above a header at a fractional position. */
const overlap = { position: 'absolute', top: -1, left: 0, right: 0, paddingTop: 1 } as const;
const styles = StyleSheet.create({
  screen: { flex: 1 },
  header: { ...overlap, zIndex: 2 },
  mask: { position: 'absolute', top: -OVERHEAD, right: 0, bottom: 0, left: 0 },
  background: { position: 'absolute', top: OVERHEAD, left: 0, right: 0 },
  /** Together with the kit's own padding, this aligns the texts with those in the panels. */
  titles: { paddingHorizontal: 8 },
  titleWindow: { overflow: 'hidden' },
  title: { paddingRight: 16 },
  content: { height: '100%', overflow: 'hidden' },
  shield: { ...overlap, zIndex: 1 },
});
