import { memo, useEffect } from 'react';
import { View, type ViewProps } from 'react-native';
import { bindShortWords } from '@core/russian';
import { SCREENS, useVeltoNavigation } from '@libs/navigation';
import { createStyleSheet, getLayoutHeight, Typography, useStyleSheet, useTheme } from '@libs/uikit-rn';
import { useMainScreenContext } from '../MainScreenContext';
import { getFloatingInputHeight, useMainScreenHeaderInsets } from '../mainScreenSizes';
import { SearchFakeInput } from '../search/SearchFakeInput';
import { highlightVelto } from './highlightVelto';
import { WelcomeIllustration } from './WelcomeIllustration';
import {
  getHeadingPaddingTop,
  getInputBlockOffsets,
  getWelcomeBlockPaddingBottom,
  useWelcomeBlockIconSize,
} from './welcomeSizes';

/** Fills the first screen for customers who haven't ordered anything yet. */
export const WelcomeBlock = memo(function WelcomeBlock({
  title: givenTitle,
  style,
  ...props
}: ViewProps & { title: string }) {
  const styles = useStyleSheet(sheet);
  const { colors, spaces } = useTheme();
  const { navigate } = useVeltoNavigation();
  const { isWelcomeBlockExists, mainFakeInputPosition } = useMainScreenContext();
  const { height: headerHeight } = useMainScreenHeaderInsets();
  const title = bindShortWords(givenTitle);
  const { icon } = useWelcomeBlockIconSize(title);
  useEffect(() => {
    isWelcomeBlockExists.set(true);
    return () => isWelcomeBlockExists.set(false);
  }, [isWelcomeBlockExists]);

  const search = () =>
    navigate(SCREENS.ROOT.TOLM_SCREEN, { fromSection: 'main_screen_title', needWhiteModeSuggest: true });
  /** The search field below the title is visible up to this scroll offset. */
  const placeSearch = (titleHeight: number) =>
    mainFakeInputPosition.set(headerHeight + titleHeight + spaces[6] + spaces[10] + getFloatingInputHeight());
  return (
    <View {...props} style={[styles.block, style]}>
      <Typography
        role="heading"
        font="HeadingL"
        style={styles.title}
        onLayout={(event) => placeSearch(getLayoutHeight(event))}
      >
        {highlightVelto(title, search)}
      </Typography>
      <SearchFakeInput fromSection="main_screen_search" style={styles.search} containerStyle={styles.field} />
      {icon.height > 0 && <WelcomeIllustration color={colors.g500} {...icon} />}
    </View>
  );
});

const sheet = createStyleSheet(({ theme }) => ({
  block: { paddingHorizontal: theme.spaces[6], paddingBottom: getWelcomeBlockPaddingBottom(theme) },
  title: { paddingTop: getHeadingPaddingTop(theme) },
  search: getInputBlockOffsets(theme),
  field: { backgroundColor: theme.colors.g100, boxShadow: theme.shadows.cardM },
}));
