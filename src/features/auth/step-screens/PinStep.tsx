import { useRef, useState } from 'react';
import { Keyboard, Platform, Pressable, TextInput } from 'react-native';
import Animated from 'react-native-reanimated';
import { useMount, usePersistCallback } from '@core/hooks';
import { NBSP } from '@core/russian';
import { keyboardEventMap } from '@libs/keyboard';
import {
  Button,
  createStyleSheet,
  DeprecatedHeading,
  DeprecatedTypography,
  Typography,
  useStyleSheet,
  Vibro,
} from '@libs/uikit-rn';
import { KeyboardEvents } from '@platform/keyboard';
import { markSensitive } from '@platform/monitoring';
import type { UiElementProps } from '../widget/types';
import { PIN_LENGTH, PinBoxes } from './PinBoxes';
import { useErrorManager } from './stepErrors';
import { StepScreen } from './StepScreen';
import { useShake } from './useShake';
import { findCode, useSmsCode } from './useSmsCode';

type Props = Omit<UiElementProps['PinStep'], 'onChangePhoneNumber' | 'goToStart' | 'step'>;

/**
 * On Android, the field stays focused when the keyboard closes, and tapping it would not open the keyboard again.
 */
function useBlurWithKeyboard(): void {
  useMount(() => {
    if (Platform.OS !== 'android') return undefined;
    const subscription = KeyboardEvents.addListener(keyboardEventMap.hidden, () => Keyboard.dismiss());
    return () => subscription.remove();
  });
}

/** Asks for the code from the text message. It is sent as soon as it is complete. */
export function PinStep({ errors, resendDelay, phoneNumber, onSubmit, onResend, isLoading }: Props) {
  const styles = useStyleSheet(sheet);
  const [code, setCode] = useState('');
  const [isFocused, setFocused] = useState(false);
  const input = useRef<TextInput>(null);
  const focus = usePersistCallback(() => input.current?.focus());
  useBlurWithKeyboard();

  const { shaken, shake } = useShake();
  const refuse = usePersistCallback(() => {
    shake();
    focus();
    if (errors.some((error) => error.code === 'BAD_PINCODE')) Vibro.play('error');
  });
  const ofCode = errors.filter(({ param }) => param === 'pincode');
  const isInvalid = ofCode.length > 0;
  useErrorManager(errors, ofCode.length < errors.length, refuse);

  function submit(whole: string) {
    setCode(whole);
    Keyboard.dismiss();
    void onSubmit(whole);
  }
  // The customer may have typed the code before its message is read.
  const listenForSms = useSmsCode((read) => {
    if (!isLoading) submit(read);
  });
  const isWhole = code.length === PIN_LENGTH;
  function change(text: string) {
    if (isLoading) return;
    // A rejected code stays in the field. Typing after it starts a new one.
    const isNew = isWhole && text !== code && text.startsWith(code);
    const typed = isNew ? text.slice(PIN_LENGTH) : text;
    // Some people paste the whole message.
    const digits = findCode(typed) ?? typed.replace(/\D/g, '').slice(0, PIN_LENGTH);
    if (digits.length === PIN_LENGTH) submit(digits);
    else setCode(digits);
  }
  function resend() {
    setCode('');
    focus();
    listenForSms();
    void onResend();
  }

  const isWaiting = resendDelay > 0;
  return (
    <StepScreen
      onEntered={() => {
        focus();
        markSensitive(input.current);
      }}
      footer={
        <Button color="g200" disabled={isWaiting || isLoading} onPress={resend} style={styles.resend}>
          <Typography font="HeadingXS" color={isWaiting ? 'g450' : 'g500'} style={styles.countdown}>
            {`Отправить код ещё раз${isWaiting ? ` • ${resendDelay} сек` : ''}`}
          </Typography>
        </Button>
      }
    >
      <DeprecatedHeading size="m" color="g500" style={styles.text}>
        Код подтверждения
      </DeprecatedHeading>
      <Animated.View style={[styles.code, shaken]}>
        <TextInput
          ref={input}
          testID="auth_pin_input"
          aria-label="Код подтверждения"
          // Everyone else sees this from the colour of the digits.
          accessibilityHint={ofCode[0]?.message ?? undefined}
          {...{ 'aria-invalid': isInvalid }}
          value={code}
          onChangeText={change}
          onFocus={() => setFocused(true)}
          onBlur={() => setFocused(false)}
          // Sends a complete code again, because it may have been lost with the network.
          onSubmitEditing={() => change(code)}
          keyboardType="number-pad"
          textContentType="oneTimeCode"
          autoComplete="one-time-code"
          selectTextOnFocus={false}
          blurOnSubmit={false}
          caretHidden
          style={[styles.input, withoutOutline]}
        />
        <Pressable accessible={false} aria-hidden tabIndex={-1} onPress={focus} style={styles.boxes}>
          <PinBoxes code={code} isInvalid={isInvalid} isLoading={isLoading} isFocused={isFocused} />
        </Pressable>
      </Animated.View>
      <DeprecatedTypography size="m" color="g400" style={[styles.text, styles.tip]}>
        {`Отправили код на${NBSP}номер\n${phoneNumber ?? ''}. Обычно СМС приходит${NBSP}в${NBSP}течение минуты.`}
      </DeprecatedTypography>
    </StepScreen>
  );
}

/** Removes the browser's outline around the field. */
const withoutOutline = Platform.OS === 'web' ? ({ outlineStyle: 'none' } as object) : undefined;

const sheet = createStyleSheet(({ theme: { grids, spaces } }) => ({
  text: { marginHorizontal: grids.containerHorizontalText, textAlign: 'center' },
  code: { alignSelf: 'center', marginTop: spaces[6] },
  // Doesn't use `opacity`, which would also hide it from screen readers.
  input: {
    position: 'absolute',
    inset: 0,
    padding: 0,
    borderWidth: 0,
    color: 'transparent',
    backgroundColor: 'transparent',
  },
  boxes: { flexDirection: 'row', gap: spaces[4] },
  tip: { marginTop: spaces[6] },
  // Not dimmed while disabled, so that the countdown stays readable.
  resend: { opacity: 1 },
  countdown: { fontVariant: ['tabular-nums'] },
}));
