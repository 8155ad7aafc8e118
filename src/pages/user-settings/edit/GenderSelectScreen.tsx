import { useQueryClient } from '@tanstack/react-query';
import { useClient, useClientOptimisticUpdate, useSetClientDataMutation } from '@entities/client';
import { SheetScreen } from '@libs/navigation';
import {
  createStyleSheet,
  DeprecatedHeading,
  Radio,
  useBottomPadding,
  useStyleSheet,
  useTheme,
} from '@libs/uikit-rn';
import { trackProfileGenderSubmitted } from '../trackers';

const genders = [
  { value: 'male', title: 'Мужской' },
  { value: 'female', title: 'Женский' },
] as const;

/** The sheet closes without waiting for the response. */
export function GenderSelectScreen() {
  const styles = useStyleSheet(sheet);
  const { g500 } = useTheme().colors;
  const paddingBottom = useBottomPadding();
  const { data: client } = useClient();
  const cache = useQueryClient();
  const update = useClientOptimisticUpdate();
  const { mutate, variables: sent } = useSetClientDataMutation({
    onSuccess(_answer, { gender } = {}) {
      void cache.invalidateQueries({ queryKey: useClient.getKey() });
      if (gender) update('gender', gender, client?.id);
    },
  });
  const choose = (gender: (typeof genders)[number]['value']) => {
    if (gender === sent?.gender) return; // a double tap
    if (client) trackProfileGenderSubmitted({ kk_id: client.id });
    mutate({ gender });
  };
  return (
    <SheetScreen contentStyle={[styles.sheet, { paddingBottom }]}>
      {(close) => (
        <>
          <DeprecatedHeading size="m">Пол</DeprecatedHeading>
          {genders.map(({ value, title }) => (
            <Radio
              key={value}
              fullWidth
              tinted={false}
              label={title}
              labelPosition="start"
              color={g500}
              checked={client?.gender === value}
              onChange={() => {
                choose(value);
                close();
              }}
            />
          ))}
        </>
      )}
    </SheetScreen>
  );
}

const sheet = createStyleSheet(({ theme: { grids, spaces } }) => ({
  sheet: { gap: spaces[6], paddingHorizontal: grids.containerHorizontalText },
}));
