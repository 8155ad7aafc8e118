import { useState } from 'react';
import { AutoSuggest } from './AutoSuggest';
import { AutoSuggestView } from './AutoSuggestView';
import { GetSuggestionsMode } from './suggestions';

const cities = [
  { id: 1, text: 'Москва' },
  { id: 2, text: 'Химки', description: 'Московская область' },
  { id: 3, text: 'Санкт-Петербург' },
  { id: 4, text: 'Новомосковск', description: 'Тульская область' },
  ...Array.from({ length: 20 }, (_, index) => ({ id: index + 5, text: `Город ${index + 1}` })),
];
const options = { mode: GetSuggestionsMode.contains, withHighlighting: true };

export function Cities() {
  const [chosen, setChosen] = useState<string | number>(1);
  return (
    <AutoSuggest
      inputProps={{ placeholder: 'Город' }}
      suggestions={cities}
      requestSuggestionsOptions={options}
      selectedSuggestionKey={chosen}
      onSuggestionSelected={setChosen}
      style={{ height: 600 }}
    />
  );
}

export const Loading = () => (
  <AutoSuggestView isLoading inputProps={{ placeholder: 'Город', defaultValue: 'Мос' }} />
);
