import { View } from 'react-native';
import { useOwnSheet } from '@libs/navigation';
import {
  DoubleInput,
  Icon24ChevronDown,
  Radio,
  type UnitInputProps,
  useBottomPadding,
  useTheme,
} from '@libs/uikit-rn';
import { SlideInputSwitchWrapper } from '../../slide/inputSwitch';
import { QuestionSheet } from '../QuestionSheet';
import { grid, type QuestionWidgetProps } from '../questionWidget';
import { unitLabel } from './numberAnswers';
import { parseNumber } from './numberText';

type UnitDropdownProps = UnitInputProps &
  Pick<QuestionWidgetProps, 'analyticsAction'> & {
    units: readonly string[];
    chosenUnit: string | undefined;
    onChangeUnit: (unit: string, label: string) => void;
    errorMessage: string | undefined;
  };

/** A number with a menu for its unit. */
export function UnitDropdown({
  units,
  chosenUnit,
  onChangeUnit,
  analyticsAction,
  errorMessage,
  value: text = '',
  invalid,
  ...field
}: UnitDropdownProps) {
  const { colors, grids, spaces } = useTheme();
  const paddingBottom = useBottomPadding();
  const sheet = useOwnSheet('dropdown/units');
  // Next to a unit, letters would look like part of the answer.
  const num = parseNumber(text);
  const value = num === undefined ? '' : text;
  const entries = units
    .map((unit) => ({ unit, label: unitLabel(unit, num) }))
    .filter(({ label }) => label !== '');
  const chosen = entries.find(({ unit }) => unit === chosenUnit) ?? entries[0];

  return (
    <>
      <DoubleInput
        invalid={invalid}
        description={errorMessage}
        first={
          <SlideInputSwitchWrapper>
            <DoubleInput.Input {...field} value={value} invalid={invalid} />
          </SlideInputSwitchWrapper>
        }
        second={
          <DoubleInput.InputWithoutFeedback
            value={chosen?.label}
            trailing={<Icon24ChevronDown color={invalid ? colors.error500 : colors.g500} />}
            onPress={() => {
              analyticsAction({ name: 'wizard_answer_measure_list_opened' });
              sheet.open();
            }}
          />
        }
      />
      <QuestionSheet name={sheet.name} label="Единицы">
        {(close) => (
          <View
            role="radiogroup"
            aria-label="Единицы"
            style={{
              paddingTop: spaces[1], // the chosen row's background is higher than the row
              paddingHorizontal: grids.containerHorizontalContent,
              paddingBottom,
            }}
          >
            {entries.map(({ unit, label }) => (
              <Radio
                key={unit}
                checked={unit === chosen?.unit}
                label={label}
                labelPosition="start"
                labelStyle={{ padding: grid.checkboxRadio }}
                fullWidth
                color={colors.g500}
                onChange={() => {
                  onChangeUnit(unit, label);
                  close();
                }}
              />
            ))}
          </View>
        )}
      </QuestionSheet>
    </>
  );
}
