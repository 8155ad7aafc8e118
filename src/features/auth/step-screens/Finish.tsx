import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { stay, useCustomHardwareBackButtonHandler } from '@libs/navigation';
import { Button, LoaderText, UnknownError } from '@libs/uikit-rn';
import { useTemplateProps } from './templateSettings';
import { getFocus } from './WidgetWrapper';

const PATIENCE = 3000;

/** The sign-in has passed, and the app is about to lead on. */
export function Finish() {
  const settings = useTemplateProps();
  const [isWaiting, setWaiting] = useState(true);
  useEffect(() => {
    if (!isWaiting) return undefined;
    const timer = setTimeout(() => setWaiting(false), PATIENCE);
    return () => clearTimeout(timer);
  }, [isWaiting]);
  // It comes later than the frame's own, and so goes before it: there is no step to go back to any more.
  useCustomHardwareBackButtonHandler(getFocus(settings), stay);

  function goOn() {
    setWaiting(true);
    settings.goToMain?.();
  }
  return (
    <View style={styles.place}>
      {isWaiting ? (
        <LoaderText value="Секундочку..." />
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
