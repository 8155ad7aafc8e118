import { AutoSuggestView, type AutoSuggestViewProps } from './AutoSuggestView';
import type { AutoSuggestItem } from './suggestions';

type AutoSuggestWithQueryProps<Item extends AutoSuggestItem> = AutoSuggestViewProps<Item> & {
  queryResult: { data?: Item[]; isLoading: boolean };
  onQueryRequested: (text: string) => void;
};

/** Shows suggestions from the caller's query. The caller also manages the text. */
export const AutoSuggestWithQuery = <Item extends AutoSuggestItem>({
  inputProps,
  queryResult,
  onQueryRequested,
  ...props
}: AutoSuggestWithQueryProps<Item>) => (
  <AutoSuggestView
    {...props}
    inputProps={{
      ...inputProps,
      onChangeText(text) {
        inputProps?.onChangeText?.(text);
        onQueryRequested(text);
      },
    }}
    isLoading={queryResult.isLoading}
    suggestions={queryResult.data ?? []}
  />
);
