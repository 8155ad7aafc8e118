import { View } from 'react-native';
import { Divider } from '../divider/Divider';
import { EmptyWithTitle } from '../empty/Empty';
import { KeyboardBar } from '../keyboard/KeyboardBar';
import { LoadingDots } from '../loading-dots/LoadingDots';
import { Typography } from '../text/Typography';
import { Counter } from './Counter';

export const Looks = () => (
  <View style={{ flexDirection: 'row', alignItems: 'center', gap: 8, padding: 8, backgroundColor: '#eee' }}>
    <Counter isNew isInvert>
      3
    </Counter>
    <Counter isInvert>12</Counter>
    <Counter isNew>128</Counter>
    <Counter>7</Counter>
    <Counter isLarge isNew isInvert>
      12
    </Counter>
  </View>
);

export const Beside = () => (
  <View style={{ gap: 16 }}>
    <Divider>Сегодня</Divider>
    <Divider textPosition="middle">Сегодня</Divider>
    <Typography color="g450">
      печатает
      <LoadingDots color="g450" offColor="g100" />
    </Typography>
    <EmptyWithTitle title="Пока нет отзывов" style={{ height: 100 }} />
    <KeyboardBar withNavigationButtons navigationButtonDownActive />
  </View>
);
