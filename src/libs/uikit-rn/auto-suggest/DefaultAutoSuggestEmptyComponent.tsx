import { StyleSheet } from 'react-native';
import { EmptyWithTitle } from '../empty/Empty';

export const DefaultAutoSuggestEmptyComponent = () => (
  <EmptyWithTitle title="Ничего не нашлось" color="g400" style={styles.filling} />
);

const styles = StyleSheet.create({ filling: { flex: 1 } });
