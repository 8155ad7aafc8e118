import { type ReactNode, type Ref, useState } from 'react';
import { Pressable, View } from 'react-native';
import Animated, {
  interpolateColor,
  useAnimatedReaction,
  useAnimatedStyle,
  useSharedValue,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { usePersistCallback } from '@core/hooks';
import {
  createStyleSheet,
  DropdownOptions,
  DropdownOverlay,
  HEADER_WITH_DROPDOWN_TOGGLE_WIDTH,
  HeaderWithDropdown,
  Icon24ChevronUp,
  Icon24DotsMenu,
  TextRow,
  TitleContainer,
  TOKENS,
  useStyleSheet,
  useToggleDropdownAnimation,
} from '@libs/uikit-rn';
import { useHeaderWithDropdownSafeTop } from '@widgets/order-card';
import type { SummaryMenuAction } from '../menu/SummaryMenuAction';
import { useSummaryCommonParams, useSummaryOrderTransitionData } from '../Provider';
import { SUMMARY_COMPONENTS_TEST_IDS } from '../testIds';
import { titleThemes } from '../titleThemes';
import { PatternBackground } from './PatternBackground';
import { Status } from './Status';
import { type FlickTitleHandle, Title } from './Title';
import { useCalculateContentHeight } from './useCalculateContentHeight';

const titleColors = [titleThemes.draft, titleThemes.created].map(({ color }) => TOKENS.colors[color]);
/** In milliseconds. By then, the screen opened by the press covers the menu. */
const MENU_CLOSES_AFTER = 700;

type ContainerProps = {
  ref?: Ref<FlickTitleHandle>;
  actions: readonly SummaryMenuAction[];
  title: string;
  titleTheme?: keyof typeof titleThemes;
  sessionId: string;
  onTitlePress: () => void;
  setContentHeight?: (height: number) => void;
  onMenuActionsShow: () => void;
  children: ReactNode;
};

/** The title with its menu, above a sheet with the content. */
export function ContainerWithDropdownActions({
  ref,
  actions,
  title,
  titleTheme = 'draft',
  sessionId,
  onTitlePress,
  setContentHeight,
  onMenuActionsShow,
  children,
}: ContainerProps) {
  const styles = useStyleSheet(sheet);
  const { unknownErrorOccuredAtSummaryUpdate = false } = useSummaryCommonParams();
  const { titleProgress } = useSummaryOrderTransitionData();
  const { color } = titleThemes[titleTheme];
  const iconColor = TOKENS.colors[color];
  const titleStyle = useAnimatedStyle(() => ({
    color: interpolateColor(titleProgress.get(), [0, 1], titleColors),
  }));

  const dropdownIsOpened = useSharedValue(false);
  const { openIconStyle, closeIconStyle, optionsContainerStyle, optionsLayoutProps } =
    useToggleDropdownAnimation({ dropdownIsOpened });
  const tellOfMenu = usePersistCallback(onMenuActionsShow);
  useAnimatedReaction(
    () => dropdownIsOpened.get(),
    (isOpened, before) => {
      if (isOpened && !before) scheduleOnRN(tellOfMenu);
    },
  );

  /** The menu is still open, but the customer has finished with it. */
  const [hasChosen, setHasChosen] = useState(false);
  const closeMenuAfter = (act: () => void) => () => {
    act();
    setHasChosen(true);
    setTimeout(() => {
      dropdownIsOpened.set(false);
      setHasChosen(false);
    }, MENU_CLOSES_AFTER);
  };

  const safeTop = useHeaderWithDropdownSafeTop();
  const { headerLayoutProps, containerLayoutProps } = useCalculateContentHeight({
    setContentHeight,
    safeTop,
  });
  return (
    <Animated.View
      testID={SUMMARY_COMPONENTS_TEST_IDS.SUMMARY_CONTAINER}
      {...containerLayoutProps}
      style={styles.screen}
    >
      <PatternBackground
        sessionId={sessionId}
        showPattern={sessionId !== '' || unknownErrorOccuredAtSummaryUpdate}
      />
      <DropdownOptions
        {...optionsLayoutProps}
        dropdownIsOpened={dropdownIsOpened}
        closesOnBack={!hasChosen}
        containerStyle={optionsContainerStyle}
        optionsStyle={[styles.actions, { top: safeTop }]}
      >
        {actions.map(({ label, icon, textColor = 'g500', testID, handler }) => (
          <Pressable key={label} role="button" testID={testID} onPress={closeMenuAfter(handler)}>
            <TextRow alignRight color={textColor} leading={icon} style={styles.action}>
              {label}
            </TextRow>
          </Pressable>
        ))}
      </DropdownOptions>
      <HeaderWithDropdown
        {...headerLayoutProps}
        noTitleWrap
        style={[styles.header, { marginTop: safeTop }]}
        dropdownIsOpened={dropdownIsOpened}
        openIcon={<Icon24DotsMenu color={iconColor} />}
        closeIcon={<Icon24ChevronUp color={iconColor} />}
        openIconStyle={openIconStyle}
        closeIconStyle={closeIconStyle}
        status={<Status currentColor={color} style={styles.status} />}
        title={
          <TitleContainer style={styles.title}>
            <Title ref={ref} title={title} style={titleStyle} onTitlePress={closeMenuAfter(onTitlePress)} />
          </TitleContainer>
        }
      />
      <View style={styles.content}>
        {children}
        <DropdownOverlay dropdownIsOpened={dropdownIsOpened} />
      </View>
    </Animated.View>
  );
}

const sheet = createStyleSheet(({ theme: { colors, radii, spaces } }) => ({
  screen: { flex: 1 },
  actions: { paddingHorizontal: spaces[6] },
  action: { paddingVertical: spaces[3] },
  // Together with the kit's own padding, this aligns the texts with the answers.
  header: { paddingHorizontal: spaces[2] },
  status: { paddingRight: HEADER_WITH_DROPDOWN_TOGGLE_WIDTH + spaces[2] },
  title: { paddingRight: spaces[4] },
  content: {
    flex: 1,
    overflow: 'hidden',
    borderTopLeftRadius: radii.xxl,
    borderTopRightRadius: radii.xxl,
    borderCurve: 'continuous',
    backgroundColor: colors.g100,
  },
}));
