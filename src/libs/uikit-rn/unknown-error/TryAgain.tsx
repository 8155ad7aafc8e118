import type { ComponentProps } from 'react';
import { useWhenOnline } from '@core/hooks';
import { Button, type ButtonProps } from '../button/Button';
import { UnknownError } from './UnknownError';

export type TryAgainProps = Omit<ComponentProps<typeof UnknownError>, 'children'> & {
  onPress: () => void;
  button?: Pick<ButtonProps, 'color' | 'size'>;
};

/**
 * Shown instead of content that failed to load, with a button to try again. It also tries by itself when the network
 * comes back.
 */
export function TryAgain({ onPress, isTrying, button, ...props }: TryAgainProps) {
  useWhenOnline(onPress);
  return (
    <UnknownError isTrying={isTrying} {...props}>
      <Button color="error500" {...button} loading={isTrying} onPress={onPress}>
        Попробовать еще раз
      </Button>
    </UnknownError>
  );
}
