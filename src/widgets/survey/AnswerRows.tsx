import type { StyleProp, ViewStyle } from 'react-native';
import { Checkbox, useTheme } from '@libs/uikit-rn';
import type { Ticks } from './ticks';

export type Answer = { key: string; title: string };

type RowProps = {
  tick: (key: string) => (isTicked: boolean) => void;
  labelStyle?: StyleProp<ViewStyle>;
};

/** Answers that can be combined, with a checkbox at the end of each row. */
export const AnswerRows = ({
  answers,
  ticks,
  ...row
}: RowProps & { answers: readonly Answer[]; ticks: Ticks }) =>
  answers.map((answer) => (
    <AnswerRow key={answer.key} answer={answer} isTicked={ticks[answer.key] ?? false} {...row} />
  ));

function AnswerRow({ answer, isTicked, tick, labelStyle }: RowProps & { answer: Answer; isTicked: boolean }) {
  const { colors, spaces } = useTheme();
  return (
    <Checkbox
      fullWidth
      plain
      label={answer.title}
      labelPosition="start"
      labelStyle={[{ paddingVertical: spaces[3] }, labelStyle]}
      color={colors.g500}
      checked={isTicked}
      onChange={tick(answer.key)}
    />
  );
}
