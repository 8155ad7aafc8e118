import { Image, type ImageRequireSource, View } from 'react-native';
import * as iconImages from './iconImages';
import * as pictures from '.';

function Row({ sources, size }: { sources: Record<string, ImageRequireSource>; size: number }) {
  return (
    <View style={{ flexDirection: 'row', flexWrap: 'wrap', gap: 16 }}>
      {Object.entries(sources).map(([name, source]) => (
        <Image
          key={name}
          aria-label={name}
          source={source}
          style={{ width: size, height: size }}
          resizeMode="contain"
        />
      ))}
    </View>
  );
}
export const Pictures = () => <Row sources={pictures} size={128} />;
export const IconsAsImages = () => <Row sources={iconImages} size={24} />;
