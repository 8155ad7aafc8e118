import type { ComponentProps } from 'react';
import { useWindowDimensions } from 'react-native';
import {
  BottomBar,
  BottomSheetScrollView,
  Button,
  ButtonsGroup,
  createStyleSheet,
  DeprecatedHeading,
  TimePicker,
  useStyleSheet,
  useWindowInsets,
} from '@libs/uikit-rn';
import { grid } from '../questionWidget';

type DaySlotsPickerProps = ComponentProps<typeof TimePicker> & {
  title?: string;
  onSubmit: () => void;
  onSubmitAnyTime: () => void;
  /** There is nothing to apply. */
  disabled: boolean;
};

/** A sheet's content for picking the hours of a day, with the buttons that apply them. */
export function DaySlotsPicker({
  title = 'Во сколько удобно?',
  onSubmit,
  onSubmitAnyTime,
  disabled,
  ...hours
}: DaySlotsPickerProps) {
  const styles = useStyleSheet(sheet);
  const { additionalBottom } = useWindowInsets();
  // On small phones, the buttons need the other half.
  const maxHeight = Math.min(400, useWindowDimensions().height / 2);
  return (
    <>
      <DeprecatedHeading size="m" style={styles.title}>
        {title}
      </DeprecatedHeading>
      <BottomSheetScrollView
        style={{ maxHeight }}
        contentContainerStyle={styles.hours}
        showsVerticalScrollIndicator={false}
      >
        <TimePicker testID="timePicker" {...hours} />
      </BottomSheetScrollView>
      <BottomBar additionalInsetBottom={additionalBottom}>
        <ButtonsGroup flexDirection="column" testID="PickTime-chooseTime-btnContainer">
          <Button color="g200" onPress={onSubmitAnyTime}>
            В любое время
          </Button>
          <Button color="veltoBrand" disabled={disabled} onPress={onSubmit}>
            Выбрать
          </Button>
        </ButtonsGroup>
      </BottomBar>
    </>
  );
}

const sheet = createStyleSheet(() => ({
  title: { paddingTop: grid.bottomSheetHeaderTop, paddingHorizontal: grid.header },
  hours: { padding: 24 },
}));
