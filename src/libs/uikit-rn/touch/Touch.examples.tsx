import { useState } from 'react';
import { Button } from '../button/Button';
import { Typography } from '../text/Typography';
import { Shake } from './Shake';
import { TouchableScale } from './TouchableScale';

export const Shrinking = () => (
  <TouchableScale style={{ padding: 24, borderRadius: 20, backgroundColor: '#eee' }}>
    <Typography>Нажмите</Typography>
  </TouchableScale>
);
export function Shaking() {
  const [isWrong, setWrong] = useState(false);
  return (
    <Shake needShake={isWrong} shakeCompleteDelay={300} onShakeComplete={() => setWrong(false)}>
      <Button color="g200" onPress={() => setWrong(true)}>
        Неверный код
      </Button>
    </Shake>
  );
}
