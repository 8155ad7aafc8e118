import { TouchableOpacity } from 'react-native';
import { useTakesTaps } from '@core/hooks';
import { createStyleSheet, TextRow, useStyleSheet, useTheme } from '@libs/uikit-rn';
import type { CancelOption, OrderCancelAction } from './reasons';

type AnswerItemsListProps = {
  items: readonly CancelOption[];
  onSelectOption: (action: OrderCancelAction) => void;
  /** Called for every press, before it takes effect. */
  onSelectOptionSendAnalytics: (label: string) => void;
};

export function AnswerItemsList({ items, ...handlers }: AnswerItemsListProps) {
  const styles = useStyleSheet(sheet);
  const takesTaps = useTakesTaps(); // the button that opened this may have been in the same place
  return items.map((item, index) => (
    <AnswerItem
      key={item.label}
      item={item}
      {...handlers}
      disabled={!takesTaps}
      style={index < items.length - 1 && styles.spaced}
    />
  ));
}

type AnswerItemProps = Omit<AnswerItemsListProps, 'items'> & {
  item: CancelOption;
  disabled: boolean;
  style: false | { marginBottom: number };
};

function AnswerItem({ item, disabled, style, onSelectOption, onSelectOptionSendAnalytics }: AnswerItemProps) {
  const { spaces } = useTheme();
  return (
    <TouchableOpacity
      role="button"
      disabled={disabled}
      hitSlop={spaces[1]} // half the space between two rows
      style={style}
      onPress={() => {
        onSelectOptionSendAnalytics(item.label);
        if ('value' in item) onSelectOption(item.value);
        else item.action();
      }}
    >
      <TextRow>{item.label}</TextRow>
    </TouchableOpacity>
  );
}

const sheet = createStyleSheet(({ theme: { spaces } }) => ({ spaced: { marginBottom: spaces[2] } }));
