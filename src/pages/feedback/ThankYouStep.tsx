import { View } from 'react-native';
import { SlideInRight } from 'react-native-reanimated';
import { NBSP } from '@core/russian';
import {
  BottomBar,
  Button,
  createStyleSheet,
  DeprecatedTypography,
  useStyleSheet,
  useTheme,
} from '@libs/uikit-rn';
import { StepFrame, StepHeading } from './StepFrame';
import { ThanksDrawing } from './ThanksDrawing';

export function ThankYouStep({ onClose }: { onClose: () => void }) {
  const styles = useStyleSheet(sheet);
  const { colors } = useTheme();
  return (
    <StepFrame entering={SlideInRight}>
      <StepHeading>Спасибо, что поделились!</StepHeading>
      <DeprecatedTypography size="l" style={styles.text}>
        Мы читаем каждое сообщение. Если нас хвалят{NBSP}— радуемся. Если ругают{NBSP}— думаем, как всё
        исправить. Без вас ничего бы не получилось!
      </DeprecatedTypography>
      <View style={styles.drawing}>
        <ThanksDrawing color={colors.g500} />
      </View>
      <BottomBar>
        <Button fullWidth color="veltoBrand" onPress={onClose}>
          Всегда пожалуйста
        </Button>
      </BottomBar>
    </StepFrame>
  );
}

const sheet = createStyleSheet(({ theme: { grids } }) => ({
  text: { marginHorizontal: grids.containerHorizontalText },
  drawing: { flex: 1, alignItems: 'center', justifyContent: 'center' },
}));
