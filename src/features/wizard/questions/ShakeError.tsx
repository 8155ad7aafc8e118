import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { Shake } from '@libs/uikit-rn';
import { useWizardData } from '../player/wizardData';

type Props = {
  isError: boolean;
  /** Clears all the slide's errors when the shaking ends. */
  clearErrors?: boolean;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
};

/** Shakes a question whose answer is missing. */
export function ShakeError({ isError, clearErrors = true, style, children }: Props) {
  const { setErrors } = useWizardData().actions;
  return (
    <Shake
      needShake={isError}
      shakeCompleteDelay={300}
      onShakeComplete={() => clearErrors && setErrors([])}
      style={style}
    >
      {children}
    </Shake>
  );
}
