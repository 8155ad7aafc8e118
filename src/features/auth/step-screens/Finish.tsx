import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDeferredTrue } from '@core/hooks';
import { stay, useCustomHardwareBackButtonHandler } from '@libs/navigation';
import { Button, LoaderText, UnknownError } from '@libs/uikit-rn';
import { useTemplateProps } from './templateSettings';
import { getFocus } from './WidgetWrapper';

const PATIENCE = 3000;

/** Shown after signing in, until the app opens the next screen. */
export function Finish() {
  const settings = useTemplateProps();
  const { isFocused } = settings;
  const [isWaiting, setWaiting] = useState(true);
  const isSlow = useDeferredTrue(isWaiting, { ms: 300 }); // most sign-ins continue immediately, so nothing should flash on screen
  useEffect(() => {
    if (!isWaiting) return undefined;
    // Otherwise the apology would be visible while the screens on top change.
    const timer = setInterval(() => setWaiting(isFocused?.() === false), PATIENCE);
    return () => clearInterval(timer);
  }, [isWaiting, isFocused]);
  // Registered after the frame's own handler, so that it runs first: there is no previous step to go back to.
  useCustomHardwareBackButtonHandler(getFocus(settings), stay);

  function goOn() {
    setWaiting(true);
    settings.goToMain?.();
  }
  return (
    <View style={styles.place}>
      {isWaiting ? (
        isSlow && <LoaderText value="Секундочку..." />
      ) : (
        <UnknownError>
          <Button color="error500" onPress={goOn}>
            Перезагрузить
          </Button>
        </UnknownError>
      )}
    </View>
  );
}

const styles = StyleSheet.create({ place: { marginTop: 100, minHeight: 300, alignItems: 'center' } });
