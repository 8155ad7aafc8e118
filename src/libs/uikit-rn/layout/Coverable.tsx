import { View, type ViewProps } from 'react-native';

type CoverableProps = Omit<ViewProps, 'aria-hidden' | 'collapsable'> & { isCovered: boolean };

/** Content that something on the same screen can cover. Screen readers then skip it, even on Android. */
export const Coverable = ({ isCovered, ...props }: CoverableProps) => (
  // Android would leave out a view that draws nothing, and build its content again for one that is hidden.
  <View {...props} collapsable={false} aria-hidden={isCovered} />
);
