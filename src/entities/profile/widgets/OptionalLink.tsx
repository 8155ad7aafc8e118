import { type StyleProp, View, type ViewProps, type ViewStyle } from 'react-native';
import { TouchableScale } from '@libs/uikit-rn';

type OptionalLinkProps = Omit<ViewProps, 'style'> & { onPress?: () => void; style?: StyleProp<ViewStyle> };

/** Without `onPress`, this is a plain box that keyboards and screen readers skip. */
export const OptionalLink = ({ onPress, ...props }: OptionalLinkProps) =>
  onPress ? <TouchableScale scaleSize={0.99} {...props} onPress={onPress} /> : <View {...props} />;
