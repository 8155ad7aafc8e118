import { View } from 'react-native';
import { useTheme } from '@libs/uikit-rn';
import { useWizardData, WizardDataContext } from '../../player/wizardData';
import { Methods } from '../../slide/Methods';

type Props = {
  /** Replaces the slide's own step. */
  onSubmit: () => void;
  /** The customer has pressed "next" and is waiting for the address. */
  isAwaited: boolean;
};

/** The slide's buttons, for when an address may still be loading. */
export function AddressMethods({ onSubmit, isAwaited }: Props) {
  const data = useWizardData();
  const { g100: backgroundColor } = useTheme().colors;
  const slideLoading = data.slideLoading || isAwaited;
  return (
    <WizardDataContext
      value={{ ...data, slideLoading, actions: { ...data.actions, submitAction: onSubmit } }}
    >
      <View style={{ backgroundColor }}>
        <Methods useDivider={false} />
      </View>
    </WizardDataContext>
  );
}
