import { useState } from 'react';
import { createStyleSheet, InputWithCheck, useStyleSheet, useTheme } from '@libs/uikit-rn';
import { type Answer, AnswerRows } from './AnswerRows';
import { getSelectedReasons, useTicks } from './ticks';

/** A reason in the customer's own words. */
export const OTHER_REASON_KEY = 'other';

export function useReasons() {
  const { ticks, tick } = useTicks();
  const [otherReason, setOtherReason] = useState<string>();
  return {
    ticks,
    tick,
    otherReason,
    setOtherReason,
    /** For analytics. Text is only included if its reason is selected. */
    toSend: {
      cancel_reasons: getSelectedReasons(ticks),
      ...(ticks[OTHER_REASON_KEY] && { cancel_reason_text: otherReason }),
    },
  };
}

type ReasonsProps = {
  answers: readonly Answer[];
  given: ReturnType<typeof useReasons>;
  /** For the custom reason's field. */
  placeholder: string;
  multiline?: boolean;
  inputAccessoryViewID: string;
};

/** Reasons that can be combined, and a field for a custom one. */
export function Reasons({ answers, given, ...field }: ReasonsProps) {
  const styles = useStyleSheet(sheet);
  const { g500 } = useTheme().colors;
  const { ticks, tick, otherReason, setOtherReason } = given;
  return (
    <>
      <AnswerRows answers={answers} ticks={ticks} tick={tick} labelStyle={styles.label} />
      <InputWithCheck
        {...field}
        scrollEnabled={false}
        color={g500}
        value={otherReason}
        onChangeText={setOtherReason}
        checked={ticks[OTHER_REASON_KEY] ?? false}
        onCheckChanged={tick(OTHER_REASON_KEY)}
        style={styles.input}
        containerStyle={styles.frame}
      />
    </>
  );
}

const sheet = createStyleSheet(({ theme: { spaces } }) => ({
  label: { paddingHorizontal: spaces[4] },
  input: { marginTop: spaces[3], marginBottom: spaces[6] },
  frame: { paddingHorizontal: spaces[4] - 2 }, // aligned with the others, as the frame's border takes up 2
}));
