import { useState } from 'react';
import { useWindowDimensions, View } from 'react-native';
import { registerEvent } from '@core/analytics';
import { SCREENS, useVeltoNavigation, useVeltoRoute } from '@libs/navigation';
import { createStyleSheet, DeprecatedTypography, useStyleSheet, useTheme } from '@libs/uikit-rn';
import { useProfileContext } from '../ProfileContext';
import { AboutText } from './AboutText';
import { type TextLine, truncateText } from './truncatedText';

const { ABOUT_YOURSELF, MAIN } = SCREENS.PROFILE;

type Props = { text: string; aboutYourselfTextLines: readonly TextLine[] };

/** The specialist's description. A long text is shortened. */
export function AboutYourselfPreview({ text, aboutYourselfTextLines }: Props) {
  const styles = useStyleSheet(sheet);
  const { analyticsFetchers } = useProfileContext();
  const { profileId } = useVeltoRoute<typeof MAIN>().params;
  const { navigate } = useVeltoNavigation();
  const { width } = useWindowDimensions();
  const fullWidth = width - 2 * useTheme().grids.containerHorizontalContent;
  const [truncated, setTruncated] = useState(() => truncateText(aboutYourselfTextLines, fullWidth));

  function showMore(): void {
    if (truncated?.opensInPlace) return setTruncated(undefined);
    registerEvent('prep_more_info_clicked', { prep_info_block: 'о себе' }, analyticsFetchers);
    navigate(ABOUT_YOURSELF, { profileId });
  }
  return (
    <View style={styles.preview}>
      {truncated ? (
        // The whole text can be pressed, because the last word alone is hard to tap.
        <AboutText suppressHighlighting onPress={showMore}>
          {truncated.text}... <DeprecatedTypography color="g400">Ещё</DeprecatedTypography>
        </AboutText>
      ) : (
        <AboutText>{text}</AboutText>
      )}
    </View>
  );
}

const sheet = createStyleSheet(({ theme: { grids } }) => ({
  preview: {
    width: '100%',
    marginTop: grids.containerVerticalContent,
    paddingHorizontal: grids.containerHorizontalContent,
    overflow: 'hidden',
  },
}));
