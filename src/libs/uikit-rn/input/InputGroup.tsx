import { Children } from 'react';
import { View, type ViewProps } from 'react-native';
import { TOKENS } from '../tokens';

type InputGroupProps = ViewProps & { marginBetweenInputs?: number };

/** Fields under each other. */
export const InputGroup = ({
  marginBetweenInputs = TOKENS.spaces[2],
  style,
  children,
  ...props
}: InputGroupProps) => (
  <View {...props} style={[{ gap: marginBetweenInputs }, style]}>
    {Children.toArray(children)}
  </View>
);
