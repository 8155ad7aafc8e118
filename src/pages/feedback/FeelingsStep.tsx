import { ScrollView } from 'react-native-gesture-handler';
import { FadeOutLeft, SlideInLeft } from 'react-native-reanimated';
import { BottomBar, Button, createStyleSheet, useStyleSheet } from '@libs/uikit-rn';
import { AnswerRows, getSelectedReasons, type Ticks } from '@widgets/survey';
import { StepFrame, StepHeading } from './StepFrame';

const FEELINGS = [
  { key: 'everythingFine', title: 'Мне всё нравится' },
  { key: 'beautifulDesign', title: 'Классный дизайн' },
  { key: 'hardToDealWithApp', title: 'В приложении сложно разобраться' },
  { key: 'haveTechnicalIssues', title: 'Есть технические проблемы' },
  { key: 'notEnoughFunctions', title: 'Не хватает некоторых функций' },
] as const;

export const getSelectedFeelings = getSelectedReasons;

type FeelingsStepProps = {
  selections: Ticks;
  select: (key: string) => (isSelected: boolean) => void;
  onNext: () => void;
};

export function FeelingsStep({ selections, select, onNext }: FeelingsStepProps) {
  const styles = useStyleSheet(sheet);
  return (
    <StepFrame entering={SlideInLeft} exiting={FadeOutLeft}>
      <StepHeading>{'Как\u00A0общее впечатление?'}</StepHeading>
      <ScrollView contentContainerStyle={styles.feelings}>
        <AnswerRows answers={FEELINGS} ticks={selections} tick={select} />
      </ScrollView>
      <BottomBar>
        <Button
          fullWidth
          color="veltoBrand"
          disabled={getSelectedFeelings(selections).length === 0}
          onPress={onNext}
        >
          Дальше
        </Button>
      </BottomBar>
    </StepFrame>
  );
}

const sheet = createStyleSheet(({ theme: { grids } }) => ({
  feelings: { paddingHorizontal: grids.containerHorizontalText },
}));
