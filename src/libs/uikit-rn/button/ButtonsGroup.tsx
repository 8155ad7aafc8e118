import { View, type ViewProps } from 'react-native';
import { createStyleSheet, useStyleSheet } from '../theme';
import { ButtonsInRowContext } from './buttonsInRow';

type ButtonsGroupProps = ViewProps & { flexDirection?: 'row' | 'column' };

/** Buttons with the design's standard spacing, either side by side across the full width, or stacked. */
export function ButtonsGroup({ flexDirection = 'row', style, children, ...props }: ButtonsGroupProps) {
  const styles = useStyleSheet(sheet);
  return (
    <ButtonsInRowContext value={flexDirection === 'row'}>
      <View {...props} style={[styles.group, { flexDirection }, style]}>
        {children}
      </View>
    </ButtonsInRowContext>
  );
}

const sheet = createStyleSheet(({ theme: { spaces } }) => ({ group: { gap: spaces[2] } }));
