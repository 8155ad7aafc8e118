import { useEffect, useState } from 'react';
import { SCREENS, useVeltoNavigation } from '@libs/navigation';
import { Typography } from '@libs/uikit-rn';

const TAPS_FORGOTTEN_AFTER = 10_000;

/** Eleven taps, none of them late, lead to the settings of the servers. */
export function Greeting({ name }: { name: string }) {
  const { navigate } = useVeltoNavigation();
  const [taps, setTaps] = useState(0);
  useEffect(() => {
    if (taps === 0) return undefined;
    const timer = setTimeout(() => setTaps(0), TAPS_FORGOTTEN_AFTER);
    return () => clearTimeout(timer);
  }, [taps]);
  return (
    <Typography
      font="HeadingL"
      color="g500"
      role="heading"
      suppressHighlighting
      onPress={() => (taps > 9 ? navigate(SCREENS.ROOT.STAND_SETTINGS) : setTaps(taps + 1))}
    >
      {name ? `Добрый день, ${name}` : 'Добрый день'}
    </Typography>
  );
}
