import { View } from 'react-native';
import { useTheme } from '@libs/uikit-rn';
import { useWizardData, WizardDataContext } from '../../player/wizardData';
import { Methods } from '../../slide/Methods';

type Props = {
  /** In place of the slide's own step. */
  onSubmit: () => void;
  /** The customer has pressed "next", and waits for the address. */
  isAwaited: boolean;
};

/** The slide's buttons, which know that an address may still be looked up. */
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
