import { View } from 'react-native';
import { Flag } from './Flag';
import { flags } from './flags';

export const All = () => (
  <View style={{ flexDirection: 'row', flexWrap: 'wrap', gap: 8 }}>
    {Object.keys(flags).map((country) => (
      <Flag key={country} country={country} />
    ))}
  </View>
);
export const Unknown = () => <Flag country="xx" />;
