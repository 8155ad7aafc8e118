import { Children } from 'react';
import { View, type ViewProps } from 'react-native';
import { useTheme } from '../theme';

type InputGroupProps = ViewProps & { marginBetweenInputs?: number };

/** Fields in a column. */
export function InputGroup({ marginBetweenInputs, style, children, ...props }: InputGroupProps) {
  const { spaces } = useTheme();
  return (
    <View {...props} style={[{ gap: marginBetweenInputs ?? spaces[2] }, style]}>
      {Children.toArray(children)}
    </View>
  );
}
