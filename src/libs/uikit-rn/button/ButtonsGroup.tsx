import { View, type ViewProps } from 'react-native';
import { createStyleSheet, useStyleSheet } from '../theme';
import { ButtonsInRowContext } from './buttonsInRow';

type ButtonsGroupProps = ViewProps & { flexDirection?: 'row' | 'column' };

/** Buttons with the design's space between them: side by side over the whole width, or under each other. */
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
