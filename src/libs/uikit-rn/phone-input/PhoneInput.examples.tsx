import { useState } from 'react';
import { View } from 'react-native';
import { Typography } from '../text/Typography';
import { PhoneInput } from './PhoneInput';

function Phone({ start = '' }: { start?: string }) {
  const [phone, setPhone] = useState(start);
  const [isComplete, setIsComplete] = useState(false);
  return (
    <View style={{ gap: 4 }}>
      <PhoneInput testID="phone" value={phone} onChangeText={setPhone} onMaskEndHandler={setIsComplete} />
      <Typography color="g400">{isComplete ? 'Номер введён' : 'Не хватает цифр'}</Typography>
    </View>
  );
}

export const Empty = () => <Phone />;
export const Filled = () => <Phone start="79012345678" />;
export const Abroad = () => <Phone start="375291234567" />;
