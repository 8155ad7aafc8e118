import { View } from 'react-native';
import Animated, { useReducedMotion } from 'react-native-reanimated';
import { createStyleSheet, DeprecatedHeading, useStyleSheet } from '@libs/uikit-rn';
import { markSensitive } from '@platform/monitoring';

export const PIN_LENGTH = 4;
const places = Array.from({ length: PIN_LENGTH }, (_, place) => place);

const blink = { '0%': { opacity: 1 }, '49%': { opacity: 1 }, '50%': { opacity: 0 }, '99%': { opacity: 0 } };

function Caret() {
  const styles = useStyleSheet(sheet);
  const reducesMotion = useReducedMotion();
  return (
    <Animated.View
      style={[
        styles.caret,
        !reducesMotion && {
          animationName: blink,
          animationDuration: '1s',
          animationIterationCount: 'infinite',
        },
      ]}
    />
  );
}

type Props = { code: string; isInvalid: boolean; isLoading: boolean; isFocused: boolean };

/** Shows the code digit by digit as it is typed. */
export function PinBoxes({ code, isInvalid, isLoading, isFocused }: Props) {
  const styles = useStyleSheet(sheet);
  const isWrong = isInvalid && !isLoading;
  return places.map((place) => (
    <View
      key={place}
      ref={markSensitive}
      style={[styles.box, isWrong && styles.wrong, isLoading && styles.loading]}
    >
      <DeprecatedHeading size="xl" color={isWrong ? 'error500' : 'g500'} role="none" style={styles.digit}>
        {code[place] ?? ''}
      </DeprecatedHeading>
      {isFocused && place === code.length && <Caret />}
    </View>
  ));
}

const sheet = createStyleSheet(({ theme: { colors } }) => ({
  box: {
    width: 60,
    height: 68,
    alignItems: 'center',
    justifyContent: 'center',
    borderBottomWidth: 2,
    borderColor: colors.g300,
  },
  wrong: { borderColor: colors.error500 },
  loading: { opacity: 0.3 },
  digit: { fontVariant: ['tabular-nums'] },
  caret: { position: 'absolute', width: 2, height: 36, borderRadius: 1, backgroundColor: colors.veltoBrand },
}));
