import { useRef } from 'react';
import { Keyboard, View } from 'react-native';
import { useMount } from '@core/hooks';
import { KeyboardWrapper } from '@libs/keyboard';
import { useCustomHardwareBackButtonHandler } from '@libs/navigation';
import {
  Button,
  createStyleSheet,
  Icon24ArrowLeft,
  useStyleSheet,
  useTheme,
  useWindowInsets,
} from '@libs/uikit-rn';
import type { TemplateSettings, UiElementProps } from '../widget/types';
import { SettingsProvider } from './SettingsProvider';

type Props = Pick<UiElementProps['WidgetWrapper'], 'children' | 'showType' | 'goBack' | 'templateSettings'>;

const nowhere = () => false;

/** Only handles the back button while the widget's screen is focused. */
export const getFocus = (settings?: TemplateSettings) => ({ isFocused: settings?.isFocused ?? nowhere });

/** The frame around every step, with a back button and space for the keyboard. */
export function WidgetWrapper({ children, showType, goBack, templateSettings }: Props) {
  const styles = useStyleSheet(sheet);
  const { colors } = useTheme();
  const { additionalBottom } = useWindowInsets();
  const isGoingBack = useRef(false);
  useMount(() => () => Keyboard.dismiss());

  async function goBackOnce() {
    if (isGoingBack.current) return;
    isGoingBack.current = true;
    try {
      await goBack();
    } finally {
      isGoingBack.current = false;
    }
  }
  useCustomHardwareBackButtonHandler(getFocus(templateSettings), () => {
    if (showType === 'start') templateSettings?.onExit?.();
    else void goBackOnce();
  });

  return (
    <KeyboardWrapper behavior="padding" keyboardVerticalOffset={16 - additionalBottom} style={styles.screen}>
      <View style={styles.header}>
        {showType === 'step' && (
          <Button iconOnly color="g100" aria-label="Назад" onPress={() => void goBack()}>
            <Icon24ArrowLeft width={24} height={24} color={colors.g500} />
          </Button>
        )}
      </View>
      <SettingsProvider value={templateSettings}>{children}</SettingsProvider>
    </KeyboardWrapper>
  );
}

const sheet = createStyleSheet(({ theme: { colors, spaces } }) => ({
  // Hides steps that are still next to the screen.
  screen: { overflow: 'hidden', backgroundColor: colors.g100 },
  header: { height: 60, alignItems: 'flex-start', paddingLeft: spaces[1] },
}));
