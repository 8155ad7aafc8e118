import type { ComponentType, PropsWithChildren, ReactNode } from 'react';
import type { GestureResponderEvent } from 'react-native';
import { useThrottledCallback } from '@core/hooks';
import { Divider } from '../divider/Divider';
import { TextRow, type TextRowProps } from '../text/TextRow';

type ActionWrapper = ComponentType<PropsWithChildren>;

/**
 * The props a menu passes to each of its rows. If a row's action isn't available, neither the row nor its wrapper
 * is drawn.
 */
export type ActionRowProps = Pick<TextRowProps, 'onLayout' | 'style'> & {
  /** Called before the row's action, so that the menu can close. */
  onPress?: () => void;
  Wrapper?: ActionWrapper;
};

type TouchableActionProps = Omit<TextRowProps, 'onPress'> & {
  children: ReactNode;
  onPress?: (event: GestureResponderEvent) => void;
  Wrapper?: ActionWrapper;
};

/** Leaves time to see the press feedback before the menu closes. */
const pressDelay = 150;
const doubleTapTime = 300;

/** A row of a menu. A press counts even if the row disappears right after it, and a double tap only counts once. */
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
