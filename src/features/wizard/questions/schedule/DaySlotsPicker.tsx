import type { ComponentProps } from 'react';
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
  /** There is nothing to take over. */
  disabled: boolean;
};

/** The hours of a day with the buttons that take them over, as the content of a sheet. */
export function DaySlotsPicker({
  title = 'Во сколько удобно?',
  onSubmit,
  onSubmitAnyTime,
  disabled,
  ...hours
}: DaySlotsPickerProps) {
  const styles = useStyleSheet(sheet);
  const { additionalBottom } = useWindowInsets();
  return (
    <>
      <DeprecatedHeading size="m" style={styles.title}>
        {title}
      </DeprecatedHeading>
      <BottomSheetScrollView
        style={styles.scroller}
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
  scroller: { maxHeight: 400 },
  hours: { padding: 24 },
}));
