import { Pressable } from 'react-native';
import { type SuggestionProps, TextRow } from '@libs/uikit-rn';
import { VariantIcons } from '../../VariantIcons';
import type { Suggestion } from './useSuggestions';

export const SuggestItem = ({ item, itemKey, index, onSuggestionSelected }: SuggestionProps<Suggestion>) => (
  <Pressable
    role="button"
    onPress={() => onSuggestionSelected?.(itemKey, item, index)}
    style={({ pressed }) => pressed && { opacity: 0.5 }}
  >
    <TextRow
      size="l"
      subtitle={item.comments?.[0]?.text}
      trailing={item.icons?.length ? <VariantIcons icons={item.icons} /> : undefined}
    >
      {item.label}
    </TextRow>
  </Pressable>
);
