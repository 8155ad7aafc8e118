import { View } from 'react-native';
import { Typography } from '../text/Typography';
import * as icons from '.';

function Icons({ size }: { size: number }) {
  const named = Object.entries(icons).filter(([name]) => name.startsWith(`Icon${size}`));
  return (
    <View style={{ flexDirection: 'row', flexWrap: 'wrap', gap: 8 }}>
      {named.map(([name, Icon]) => (
        <View key={name} style={{ width: 80, alignItems: 'center', gap: 4 }}>
          <Icon testID={name} />
          <Typography font="BodyS" color="g400" numberOfLines={1} style={{ fontSize: 10 }}>
            {name.slice('Icon00'.length)}
          </Typography>
        </View>
      ))}
    </View>
  );
}
export const Size16 = () => <Icons size={16} />;
export const Size24 = () => <Icons size={24} />;
export const Size48 = () => <Icons size={48} />;
