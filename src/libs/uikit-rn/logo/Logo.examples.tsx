import { View } from 'react-native';
import { TOKENS } from '../tokens';
import { Logo } from './Logo';

export const OnPaper = () => <Logo />;
export const OnNight = () => (
  <View style={{ alignSelf: 'flex-start', padding: 24, backgroundColor: TOKENS.colors.tempDark }}>
    <Logo color={TOKENS.colors.g100} />
  </View>
);
