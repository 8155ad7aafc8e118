import { useContext, useRef, useState } from 'react';
import { View } from 'react-native';
import { useMount } from '@core/hooks';
import { InputWithCheck, Typography } from '@libs/uikit-rn';
import { markSensitive } from '@platform/monitoring';
import type { Variant } from '../../model';
import { SlideInputSwitchWrapper, WIZARD_INPUT_ACCESSORY_VIEW_ID } from '../../slide/inputSwitch';
import { LayoutScrollContext, scrollBelowField } from '../../slide/layoutScroll';
import { grid, type QuestionWidgetProps } from '../questionWidget';
import { formatFreeEntry } from './freeEntryText';
import { useFreeEntryDescription } from './useFreeEntryDescription';

type FreeEntryProps = Pick<
  QuestionWidgetProps,
  'errors' | 'onFocus' | 'analyticsAction' | 'presubmitAction'
> & {
  variant: Variant;
  checked: boolean;
  /** Whether only one option can be chosen. */
  radio?: boolean;
  /** The text stored in the answer. */
  input: string;
  description?: string;
  invalid: boolean;
  checkboxInvalid: boolean;
  hasPersonalData: boolean;
  onCheckChanged: () => void;
  onInputChanged: (text: string) => void;
};

/** An option in the customer's own words. */
export function FreeEntry({
  variant: { view, options },
  checked,
  radio = false,
  input,
  description,
  errors,
  invalid,
  checkboxInvalid,
  hasPersonalData,
  onFocus,
  analyticsAction,
  presubmitAction,
  onCheckChanged,
  onInputChanged,
}: FreeEntryProps) {
  const placeholder = view?.placeholder ?? '';
  const [textBeforeUnit, setTextBeforeUnit] = useState(placeholder);
  const [typed, setTyped] = useState('');
  const format = (text: string) => formatFreeEntry(text, view?.freeEntryType ?? undefined);
  const maxTextLength = options?.maxFreeEntryTextLength;
  const field = useRef<View>(null);
  const help = useFreeEntryDescription(field, {
    errors,
    maxTextLength,
    defaultDescription: description,
    inputValue: input,
  });
  const scroll = useContext(LayoutScrollContext);
  useMount(() => {
    if (checked) requestAnimationFrame(() => scrollBelowField(scroll?.ref.current, field.current));
  });

  const changeText = (text: string) => {
    setTyped(text);
    const formatted = format(text);
    onInputChanged(formatted);
    if (maxTextLength && formatted.length > maxTextLength)
      analyticsAction({ name: 'wizard_input_limit_exceeded' });
  };

  return (
    <View ref={field} collapsable={false}>
      <SlideInputSwitchWrapper>
        <InputWithCheck
          ref={hasPersonalData ? markSensitive : undefined}
          radio={radio}
          checked={checked}
          onCheckChanged={onCheckChanged}
          // Numbers are stored in their shortest form, which must not replace "1," while the customer types "1,5".
          value={format(typed) === input ? typed : input}
          onChangeText={changeText}
          aria-label={[view?.prefix, placeholder, view?.suffix].filter(Boolean).join(', ')}
          placeholder={placeholder}
          leading={
            view?.prefix && (
              <Typography font="BodyL" numberOfLines={1} style={{ maxWidth: 90 }}>
                {view.prefix}
              </Typography>
            )
          }
          unit={view?.suffix ?? ''}
          unitAlwaysShow
          unitOverrideValueText={textBeforeUnit}
          inputMode={view?.freeEntryType === 'number' ? 'decimal' : 'text'}
          selectTextOnFocus={false}
          inputAccessoryViewID={WIZARD_INPUT_ACCESSORY_VIEW_ID}
          invalid={invalid || help.invalid}
          checkboxInvalid={checkboxInvalid}
          help={help.description}
          onFocus={() => {
            onFocus();
            if (!input) setTextBeforeUnit('');
          }}
          onBlur={() => {
            setTextBeforeUnit(placeholder);
            setTyped('');
            presubmitAction();
          }}
          // As wide as a chosen option, with its text and mark aligned with the others. The frame takes up 2 of its
          // 16 points.
          style={{ marginHorizontal: -8, marginVertical: grid.input }}
          containerStyle={{ paddingHorizontal: 14 }}
        />
      </SlideInputSwitchWrapper>
    </View>
  );
}
