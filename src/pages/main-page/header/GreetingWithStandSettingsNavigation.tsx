import { useEffect, useState } from 'react';
import { SCREENS, useVeltoNavigation } from '@libs/navigation';
import { DeprecatedHeading } from '@libs/uikit-rn';
import { markSensitive } from '@platform/monitoring';

const TAPS_FORGOTTEN_AFTER = 10_000;

/** Eleven taps without a long pause open the server settings. */
export function GreetingWithStandSettingsNavigation({ clientName }: { clientName?: string }) {
  const { navigate } = useVeltoNavigation();
  const [taps, setTaps] = useState(0);
  useEffect(() => {
    if (taps === 0) return undefined;
    const timer = setTimeout(() => setTaps(0), TAPS_FORGOTTEN_AFTER);
    return () => clearTimeout(timer);
  }, [taps]);
  return (
    <DeprecatedHeading
      ref={markSensitive}
      role="heading"
      size="xs"
      numberOfLines={1}
      suppressHighlighting
      onPress={() => (taps > 9 ? navigate(SCREENS.ROOT.STAND_SETTINGS) : setTaps(taps + 1))}
    >
      {clientName ? `Добрый день, ${clientName}` : 'Добрый день'}
    </DeprecatedHeading>
  );
}
