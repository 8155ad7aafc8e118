import { StyleSheet, View } from 'react-native';
import { TryAgain } from '@libs/uikit-rn';

export const ListingError = ({ onPressRefetch }: { onPressRefetch: () => void }) => (
  <View style={styles.centred}>
    <TryAgain image="dog" centered={false} button={{ size: 's', color: 'g500' }} onPress={onPressRefetch} />
  </View>
);

const styles = StyleSheet.create({ centred: { flex: 1, justifyContent: 'center' } });
