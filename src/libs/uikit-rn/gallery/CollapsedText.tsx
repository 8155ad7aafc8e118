import { useState } from 'react';
import type { StyleProp, TextStyle } from 'react-native';
import { Typography } from '../text/Typography';
import type { ColorToken } from '../tokens';
import { type CollapsedState, keptText } from './collapse';

type CollapsedTextProps = {
  collapsedState: CollapsedState;
  /** 0 until it has been measured. */
  totalNumberOfLines: number;
  onTotalLayoutLines: (count: number) => void;
  onExtend: () => void;
  onCollapsed: () => void;
  color?: ColorToken;
  style?: StyleProp<TextStyle>;
  children: string;
};

/** A text shortened to two lines, with a link that shows the rest. */
export function CollapsedText({
  collapsedState,
  totalNumberOfLines,
  onTotalLayoutLines,
  onExtend,
  onCollapsed,
  color = 'g100',
  style,
  children,
}: CollapsedTextProps) {
  const [kept, setKept] = useState<string>();
  const measure = (lines: { text: string }[]) => {
    if (totalNumberOfLines !== 0) return;
    onTotalLayoutLines(Math.max(lines.length, 1)); // an empty text may have no lines, but still counts as measured
    const text = keptText(lines);
    if (text === undefined) return;
    setKept(text);
    onCollapsed();
  };
  const isCut = collapsedState === 'collapsed' && kept !== undefined;
  return (
    <Typography
      color={color}
      suppressHighlighting
      style={style}
      onTextLayout={({ nativeEvent }) => measure(nativeEvent.lines)}
    >
      {isCut ? `${kept}... ` : children}
      {isCut && (
        <Typography color="g100" suppressHighlighting onPress={onExtend}>
          Ещё
        </Typography>
      )}
    </Typography>
  );
}
