import { memo, useEffect, useState } from 'react';
import { Pressable, View } from 'react-native';
import {
  changeRgbaAlpha,
  createStyleSheet,
  Icon24EyeClosed,
  Icon24EyeOpen,
  Icon24FiZap,
  Icon24Trash,
  Typography,
  useStyleSheet,
  useTheme,
} from '@libs/uikit-rn';
import { useContextAtomValue } from '../store/context';
import { getDisabledBoostText } from './boostCountdown';
import { ACTION_SIZE, EYE_SIZE } from './constants';
import type { ActionRecord } from './managementCenter';
import { useIsBoosting } from './useActualizeOrder';

type ActionGroupProps = { actions: readonly ActionRecord[]; onPress: (action: ActionRecord) => void };

/** The actions available for the order. */
export const ActionGroup = memo(function ActionGroup({ actions, onPress }: ActionGroupProps) {
  const styles = useStyleSheet(sheet);
  return (
    <View style={styles.row}>
      {actions.map((action) => (
        <Action key={action.type} action={action} onPress={() => onPress(action)} />
      ))}
    </View>
  );
});

const publishTexts: Partial<Record<string, string>> = {
  NORMAL: 'Опубликовать\nзаказ снова',
  INVITE_OTHER: 'Опубликовать\nдля всех',
};

type ActionProps = { action: ActionRecord; onPress: () => void };

function Action({ action, onPress }: ActionProps) {
  switch (action.type) {
    case 'CANCEL_ORDER':
      return <ActionButton Icon={Icon24Trash} text={'Отменить\nзаказ'} onPress={onPress} />;
    case 'BOOST_ORDER':
      return <BoostAction enabled={'enabled' in action && action.enabled === true} onPress={onPress} />;
    case 'HIDE_FROM_BO':
      return (
        <ActionButton
          testID="OrderManagementCenterHideAction"
          Icon={Icon24EyeClosed}
          text={'Скрыть\nзаказ'}
          onPress={onPress}
        />
      );
    case 'PUBLICATE_TO_BO': {
      const viewType = ('viewType' in action && action.viewType) || '';
      return <ActionButton Icon={Icon24EyeOpen} text={publishTexts[viewType]} onPress={onPress} />;
    }
    default:
      return null;
  }
}

/** Uses the clock, which continues while the app is in the background. */
const secondsUntil = (time: number) => Math.max(0, Math.ceil((time - Date.now()) / 1000));

function BoostAction({ enabled, onPress }: { enabled: boolean; onPress: () => void }) {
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
    const ticker = setInterval(update, 1000);
    return () => clearInterval(ticker);
  }, [isActive, boostTime]);
  return (
    <ActionButton
      textTestID="OrderManagementCenterBoostActionText"
      Icon={Icon24FiZap}
      disabled={!isActive}
      text={isActive ? 'Выделить\nмой заказ' : getDisabledBoostText(isNeverPossible ? 0 : seconds)}
      onPress={onPress}
    />
  );
}

type ActionButtonProps = {
  Icon: typeof Icon24Trash;
  text: string | undefined;
  disabled?: boolean;
  testID?: string;
  textTestID?: string;
  onPress: () => void;
};

function ActionButton({ Icon, text, disabled = false, testID, textTestID, onPress }: ActionButtonProps) {
  const styles = useStyleSheet(sheet);
  const { colors } = useTheme();
  return (
    <Pressable
      role="button"
      testID={testID}
      aria-label={text?.replace('\n', ' ')}
      disabled={disabled}
      style={styles.action}
      onPress={onPress}
    >
      <View style={[styles.button, disabled && styles.disabled]}>
        <Icon color={disabled ? colors.g400 : colors.g100} />
      </View>
      <Typography font="BodyS" color={disabled ? 'g450' : 'g500'} testID={textTestID} style={styles.text}>
        {text}
      </Typography>
    </Pressable>
  );
}

const sheet = createStyleSheet(({ theme: { colors, spaces } }) => ({
  row: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    alignSelf: 'stretch',
    paddingTop: spaces[6],
    paddingHorizontal: spaces[4],
  },
  action: { width: 96, height: 116, alignItems: 'center', justifyContent: 'space-between' },
  button: {
    width: ACTION_SIZE,
    height: ACTION_SIZE,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: EYE_SIZE,
    backgroundColor: colors.g500,
  },
  disabled: { backgroundColor: changeRgbaAlpha(colors.g500, 0.05) },
  text: { width: 150, textAlign: 'center' },
}));
