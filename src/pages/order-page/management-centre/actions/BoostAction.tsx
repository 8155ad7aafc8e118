import { useEffect, useState } from 'react';
import { Icon24FiZap, useTheme } from '@libs/uikit-rn';
import { useContextAtomValue } from '../../store/context';
import { ActionContainer, IconContainer } from './ActionContainer';
import { getDisabledBoostText } from './boostCountdown';
import { useIsBoosting } from './useActualizeOrder';

const MILLISECONDS_IN_SECOND = 1000;

/** Uses the clock, which continues while the app is in the background. */
const secondsUntil = (time: number) => Math.max(0, Math.ceil((time - Date.now()) / MILLISECONDS_IN_SECOND));

export function BoostAction({ enabled, onPress }: { enabled: boolean; onPress: () => void }) {
  const { colors } = useTheme();
  const boostTime = useContextAtomValue(({ order }) => order.expectedBoostTime);
  const isNeverPossible = useContextAtomValue(({ order }) => order.boostDisabledForever);
  /** The button only becomes active with new order data, which is fetched when the time has come. */
  const [known, setKnown] = useState(() => ({ boostTime, wasPossible: secondsUntil(boostTime) === 0 }));
  const [seconds, setSeconds] = useState(() => secondsUntil(boostTime));
  if (known.boostTime !== boostTime) {
    const left = secondsUntil(boostTime);
    setKnown({ boostTime, wasPossible: left === 0 });
    setSeconds(left);
  }
  // The server would refuse a second boost, which would look as if the first had failed.
  const isBoosting = useIsBoosting(useContextAtomValue(({ order }) => order.orderId));
  const isActive = !isBoosting && (enabled || (known.wasPossible && !isNeverPossible));

  useEffect(() => {
    if (isActive) return;
    const update = () => setSeconds(secondsUntil(boostTime));
    const ticker = setInterval(update, MILLISECONDS_IN_SECOND);
    return () => clearInterval(ticker);
  }, [isActive, boostTime]);
  return (
    <ActionContainer
      textTestID="OrderManagementCenterBoostActionText"
      enabled={isActive}
      text={isActive ? 'Выделить\nмой заказ' : getDisabledBoostText(isNeverPossible ? 0 : seconds)}
      onPress={onPress}
    >
      <IconContainer enabled={isActive}>
        <Icon24FiZap color={isActive ? colors.g100 : colors.g400} />
      </IconContainer>
    </ActionContainer>
  );
}
