import { FadeOutLeft, FadeOutRight, SlideInRight } from 'react-native-reanimated';
import {
  BottomBar,
  Button,
  ButtonsGroup,
  ButtonSizes,
  createStyleSheet,
  Input,
  KeyboardAwareScrollView,
  keyboardBarHeight,
  StickyKeyboardBar,
  useEmptyBottomBarHeight,
  useStyleSheet,
} from '@libs/uikit-rn';
import { StepFrame, StepHeading } from './StepFrame';

type DetailsStepProps = {
  details: string;
  onChange: (details: string) => void;
  isSending: boolean;
  onBack: () => void;
  onSend: () => void;
};

export function DetailsStep({ details, onChange, isSending, onBack, onSend }: DetailsStepProps) {
  const styles = useStyleSheet(sheet);
  const footerOffset = ButtonSizes.m.height + useEmptyBottomBarHeight(0);
  return (
    <StepFrame
      entering={SlideInRight}
      // The exit animation is the one from the last render, and sending is the only way forward from here.
      exiting={isSending ? FadeOutLeft : FadeOutRight}
    >
      <KeyboardAwareScrollView
        keyboardShouldPersistTaps="handled"
        keyboardBarOffset={keyboardBarHeight}
        footerOffset={footerOffset}
      >
        <StepHeading>Расскажите подробнее</StepHeading>
        <Input
          multiline
          numberOfLines={5}
          scrollEnabled={false}
          placeholder="Что нравится, а что нет. Если что-то раздражает, тоже смело пишите"
          value={details}
          onChangeText={onChange}
          style={styles.input}
        />
      </KeyboardAwareScrollView>
      <BottomBar>
        <ButtonsGroup>
          <Button color="g100" size="m" style={styles.back} onPress={isSending ? undefined : onBack}>
            Назад
          </Button>
          <Button
            color="veltoBrand"
            size="m"
            loading={isSending}
            style={styles.send}
            onPress={isSending ? undefined : onSend}
          >
            Отправить
          </Button>
        </ButtonsGroup>
      </BottomBar>
      <StickyKeyboardBar />
    </StepFrame>
  );
}

const sheet = createStyleSheet(({ theme: { grids } }) => ({
  input: { marginHorizontal: grids.containerHorizontalContent },
  back: { flex: 1 },
  send: { flex: 2 },
}));
