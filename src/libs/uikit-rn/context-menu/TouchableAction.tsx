import type { ComponentType, PropsWithChildren, ReactNode } from 'react';
import type { GestureResponderEvent } from 'react-native';
import { useThrottledCallback } from '@core/hooks';
import { Divider } from '../divider/Divider';
import { TextRow, type TextRowProps } from '../text/TextRow';

type ActionWrapper = ComponentType<PropsWithChildren>;

/** What a menu gives to each of its rows. A row whose action is not possible draws nothing, its wrapper neither. */
export type ActionRowProps = Pick<TextRowProps, 'onLayout' | 'style'> & {
  /** Called before the row does its work, so that the menu can close. */
  onPress?: () => void;
  Wrapper?: ActionWrapper;
};

type TouchableActionProps = Omit<TextRowProps, 'onPress'> & {
  children: ReactNode;
  onPress?: (event: GestureResponderEvent) => void;
  Wrapper?: ActionWrapper;
};

/** The finger's feedback is seen before the menu closes. */
const pressDelay = 150;
const doubleTapTime = 300;

/** A row of a menu. A press counts even if the row is gone by then, and that of a double tap counts once. */
export function TouchableAction({ onPress, Wrapper = DefaultActionWrapper, ...props }: TouchableActionProps) {
  const pressOnce = useThrottledCallback(
    (event: GestureResponderEvent) => void setTimeout(() => onPress?.(event), pressDelay),
    doubleTapTime,
  );
  return (
    <Wrapper>
      <TextRow alignRight suppressHighlighting color="g100" {...props} onPress={pressOnce} />
    </Wrapper>
  );
}

export const DefaultActionWrapper: ActionWrapper = ({ children }) => children;

const FaintDivider = () => <Divider color="g450" style={{ opacity: 0.2 }} />;

export const ActionWithBottomDivider: ActionWrapper = ({ children }) => (
  <>
    {children}
    <FaintDivider />
  </>
);

export const ActionWithTopDivider: ActionWrapper = ({ children }) => (
  <>
    <FaintDivider />
    {children}
  </>
);
