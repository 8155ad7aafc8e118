import type { StyleProp, ViewStyle } from 'react-native';
import { Checkbox, useTheme } from '@libs/uikit-rn';
import type { Ticks } from './ticks';

export type Answer = { key: string; title: string };

type AnswerRowsProps = {
  answers: readonly Answer[];
  ticks: Ticks;
  tick: (key: string) => (isTicked: boolean) => void;
  labelStyle?: StyleProp<ViewStyle>;
};

/** Answers that can be combined, each with its box at the end of the row. */
export function AnswerRows({ answers, ticks, tick, labelStyle }: AnswerRowsProps) {
  const { colors, spaces } = useTheme();
  return answers.map(({ key, title }) => (
    <Checkbox
      key={key}
      fullWidth
      plain
      label={title}
      labelPosition="start"
      labelStyle={[{ paddingVertical: spaces[3] }, labelStyle]}
      color={colors.g500}
      checked={ticks[key] ?? false}
      onChange={tick(key)}
    />
  ));
}
