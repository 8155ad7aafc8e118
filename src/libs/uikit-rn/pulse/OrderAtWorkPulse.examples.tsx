import { useState } from 'react';
import { View } from 'react-native';
import { Switcher } from '../check/Switcher';
import { TOKENS } from '../tokens';
import { OrderAtWorkPulse } from './OrderAtWorkPulse';

export function AtWork() {
  const [enabled, setEnabled] = useState(true);
  return (
    <View style={{ gap: 16 }}>
      <View
        style={{
          flexDirection: 'row',
          alignItems: 'center',
          gap: 24,
          padding: 20,
          borderRadius: 20,
          backgroundColor: TOKENS.colors.tempDark,
        }}
      >
        <OrderAtWorkPulse width={24} height={24} enabled={enabled} />
        <OrderAtWorkPulse width={96} height={96} enabled={enabled} />
      </View>
      <Switcher label="Работает" checked={enabled} onChange={setEnabled} />
    </View>
  );
}
