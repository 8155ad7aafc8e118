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

/** As large as its screen shows the title. It grows with the text and never shrinks. */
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
  // A browser would begin before the text. As soon as the caret is there, it's the customer's.
  const [caret, setCaret] = useState<{ start: number } | undefined>({ start: title.length });
  return (
    <>
      <Shake needShake={charsLimitReached}>
        <InvisibleInput
          autoFocus
          delayedAutoFocus // browsers give no focus to what has only begun to fade in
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
