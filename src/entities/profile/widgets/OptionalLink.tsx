import { type StyleProp, View, type ViewProps, type ViewStyle } from 'react-native';
import { TouchableScale } from '@libs/uikit-rn';

type OptionalLinkProps = Omit<ViewProps, 'style'> & { onPress?: () => void; style?: StyleProp<ViewStyle> };

/** With nowhere to go it is a mere box, which keyboards and screen readers pass by. */
export const OptionalLink = ({ onPress, ...props }: OptionalLinkProps) =>
  onPress ? <TouchableScale scaleSize={0.99} {...props} onPress={onPress} /> : <View {...props} />;
