import { useState } from 'react';
import { bindShortWords } from '@core/russian';
import { getLayoutHeight, InvisibleInput, Shake, Typography } from '@libs/uikit-rn';
import { useOrderScreenTitleHeading } from '@widgets/order-card';
import { EDIT_TITLE_TEST_IDS } from '../testIds';
import type { TitleValidationInfo } from './titleValidation';

type TitleInputProps = TitleValidationInfo & {
  title: string;
  setTitle: (title: string) => void;
  onSubmitEditing: () => void;
};

/** Uses the same text size as the screen's title. It grows with the text and never shrinks. */
export function TitleInput({
  title,
  setTitle,
  onSubmitEditing,
  showInfo,
  infoText,
  infoColor,
  charsLimitReached,
}: TitleInputProps) {
  const { size, numberOfLines } = useOrderScreenTitleHeading(bindShortWords(title));
  const [minHeight, setMinHeight] = useState(0);
  // Browsers place the caret before the text. Once it has been placed correctly, the customer controls it.
  const [caret, setCaret] = useState<{ start: number } | undefined>({ start: title.length });
  return (
    <>
      <Shake needShake={charsLimitReached}>
        <InvisibleInput
          autoFocus
          delayedAutoFocus // browsers can't focus a field that has only just started to fade in
          multiline
          blurOnSubmit
          returnKeyType="done"
          scrollEnabled={false}
          label="Название заказа"
          testID={EDIT_TITLE_TEST_IDS.INPUT}
          size={size}
          numberOfLines={numberOfLines}
          value={title}
          onChangeText={(text) => {
            setCaret(undefined);
            setTitle(text);
          }}
          selection={caret}
          onSelectionChange={() => setCaret(undefined)}
          onSubmitEditing={onSubmitEditing}
          onLayout={(event) => setMinHeight(Math.max(minHeight, getLayoutHeight(event)))}
          style={{ minHeight, alignItems: 'flex-start' }}
          inputStyle={{ textAlignVertical: 'top' }}
        />
      </Shake>
      {showInfo && (
        <Typography font="BodyM" color={infoColor} testID={EDIT_TITLE_TEST_IDS.INFO} style={{ marginTop: 2 }}>
          {infoText}
        </Typography>
      )}
    </>
  );
}
