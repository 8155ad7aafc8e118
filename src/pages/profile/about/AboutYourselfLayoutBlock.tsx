import { View } from 'react-native';
import { createStyleSheet, useStyleSheet } from '@libs/uikit-rn';
import { AboutText } from './AboutText';
import type { TextLine } from './truncatedText';

type Props = { text: string; onTextLayout: (lines: readonly TextLine[]) => void };

/** Measures the text of `AboutYourselfPreview` out of sight, so that the height of the page never changes. */
export function AboutYourselfLayoutBlock({ text, onTextLayout }: Props) {
  const styles = useStyleSheet(sheet);
  return (
    <View aria-hidden pointerEvents="none" style={styles.hidden}>
      <AboutText onTextLayout={({ nativeEvent }) => onTextLayout(nativeEvent.lines)}>{text}</AboutText>
    </View>
  );
}

const sheet = createStyleSheet(({ theme: { grids } }) => ({
  hidden: {
    position: 'absolute',
    width: '100%',
    paddingHorizontal: grids.containerHorizontalContent,
    opacity: 0,
  },
}));
