import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { DeprecatedTypography } from '../text/DeprecatedTypography';

type TruncatedTextProps = { text: string; maxLines?: number; isPlaceholder?: boolean };

/** Shows the first lines of a text, with a button for the rest. */
export function TruncatedText({ text, maxLines = 8, isPlaceholder = false }: TruncatedTextProps) {
  const [isLong, setLong] = useState(false);
  const [isExpanded, setExpanded] = useState(false);
  return (
    <View style={styles.block}>
      <DeprecatedTypography
        size="m"
        color={isPlaceholder ? 'g400' : 'g500'}
        numberOfLines={isExpanded ? undefined : maxLines}
        onTextLayout={({ nativeEvent }) => setLong(nativeEvent.lines.length >= maxLines)}
      >
        {text}
      </DeprecatedTypography>
      {isLong && (
        <DeprecatedTypography
          size="m"
          color="g400"
          role="button"
          aria-expanded={isExpanded}
          onPress={() => setExpanded(!isExpanded)}
          style={styles.more}
        >
          {isExpanded ? 'Меньше' : 'Ещё'}
        </DeprecatedTypography>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  block: { marginBottom: 20 },
  // One line is too small a touch target.
  more: { marginVertical: -12, paddingVertical: 12 },
});
