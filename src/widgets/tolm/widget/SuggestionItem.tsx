import Animated, { Easing, FadeIn } from 'react-native-reanimated';
import { capitalize } from '@core/russian';
import {
  Avatar,
  DefaultAutoSuggestItem,
  Icon24DraftFilled,
  type SuggestionProps,
  useTheme,
} from '@libs/uikit-rn';
import type { SuggestionRow } from './suggestions';
import { useTolmShareableData } from './TolmShareableContext';

/** The rows of a new list appear one after another. */
const appear = (index: number) =>
  FadeIn.delay(index * 50)
    .duration(350)
    .easing(Easing.in(Easing.ease));

/** A service, a specialist, or the customer's own words. */
export function SuggestionItem({ item, highlightedParts, ...props }: SuggestionProps<SuggestionRow>) {
  const { g400 } = useTheme().colors;
  const { draftsMap } = useTolmShareableData();
  const { entity } = item;
  const [first, ...others] = highlightedParts ?? [];
  return (
    <Animated.View entering={appear(props.index)}>
      <DefaultAutoSuggestItem
        {...props}
        item={first ? item : { ...item, text: capitalize(item.text) }}
        highlightedParts={first && [{ ...first, text: capitalize(first.text) }, ...others]}
        leading={
          entity?.kind === 'profile' && <Avatar size="xs" circled img={{ uri: entity.avatar || undefined }} />
        }
        trailing={
          entity &&
          draftsMap.has(entity.id) && (
            <Icon24DraftFilled width={24} height={24} color={g400} testID={`draft_icon_${entity.id}`} />
          )
        }
        verticalAlign="flex-start"
        suggestTextNumberOfLines={2}
        testID={entity ? `tolm_${entity.kind}_suggest_${entity.id}` : 'tolm_white_mode_suggest'}
        textTestID={entity ? `tolm_suggest_text_${entity.id}` : `tolm_white_mode_suggest_text_${item.text}`}
      />
    </Animated.View>
  );
}
