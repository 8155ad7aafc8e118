import { useState } from 'react';
import { View } from 'react-native';
import { useSharedValue, withTiming } from 'react-native-reanimated';
import { Button } from '../button/Button';
import { TOKENS } from '../tokens';
import { RATE_MARKS_ARRAY, type RateMark } from './marks';
import { RateStars } from './RateStars';
import { RateStarsWithoutAnimation } from './RateStarsWithoutAnimation';

const marks = ['', ...RATE_MARKS_ARRAY, '5+'] as const;

export function Choosing() {
  const height = useSharedValue(48);
  const [mark, setMark] = useState<RateMark>('3');
  return (
    <View style={{ gap: 16, alignItems: 'center' }}>
      <RateStars height={height} value={mark} onChange={setMark} />
      <View style={{ flexDirection: 'row', gap: 8 }}>
        <Button size="s" color="g200" onPress={() => setMark(mark === '5+' ? '5' : '5+')}>
          5+
        </Button>
        <Button size="s" color="g200" onPress={() => height.set(withTiming(height.get() > 24 ? 24 : 48))}>
          Размер
        </Button>
      </View>
    </View>
  );
}

export function Animated() {
  const height = useSharedValue(24);
  return marks.map((mark) => <RateStars key={mark} height={height} value={mark} />);
}

export const Still = () => marks.map((mark) => <RateStarsWithoutAnimation key={mark} value={mark} />);

export function OnDark() {
  const [mark, setMark] = useState<RateMark | ''>('4');
  return (
    <View style={{ padding: 20, gap: 16, borderRadius: 20, backgroundColor: TOKENS.colors.tempDark }}>
      <RateStarsWithoutAnimation
        theme="dark"
        height={48}
        value={mark}
        onChange={setMark}
        style={{ justifyContent: 'space-between' }}
      />
      <RateStarsWithoutAnimation theme="dark" height={48} value="5+" />
    </View>
  );
}
