import { View } from 'react-native';
import { landscape } from '../kit-page/samples';
import { AttachFiles } from './AttachFiles';

const each = (size: 's' | 'm') => (
  <View style={{ flexDirection: 'row', flexWrap: 'wrap', gap: 8 }}>
    <AttachFiles type="plus" size={size} />
    <AttachFiles type="preview" size={size} imgPreview={landscape} hasCloseButton />
    <AttachFiles type="doc" size={size} filename="Смета на ремонт кухни.pdf" />
    <AttachFiles type="loading" size={size} />
    <AttachFiles type="error" size={size} />
  </View>
);
export const Medium = () => each('m');
export const Small = () => each('s');
