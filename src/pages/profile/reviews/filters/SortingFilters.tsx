import { View } from 'react-native';
import { useUserGeo } from '@entities/geo';
import { Bubble, BubbleContent, BubbleTitle, useFullProfile } from '@entities/profile';
import type { ReviewsSorting } from '@entities/review';
import { createStyleSheet, Radio, useStyleSheet, useTheme } from '@libs/uikit-rn';
import { areSortingsEqual } from './sorting';

type SortingFiltersProps = {
  profileId: string;
  orderId?: string;
  wizardSessionId?: string;
  sorting: ReviewsSorting;
  onUpdateSorting: (sorting: ReviewsSorting) => void;
};

export function SortingFilters({ sorting, onUpdateSorting, ...request }: SortingFiltersProps) {
  const styles = useStyleSheet(sheet);
  const { colors, spaces } = useTheme();
  const geoCityId = useUserGeo(({ geoCity }) => geoCity?.id);
  const options = useFullProfile({ ...request, geoCityId }).data?.availableReviewsSorts ?? [];
  if (options.length === 0) return null;
  return (
    <Bubble style={styles.underHandle}>
      <BubbleContent showDivider={false}>
        <BubbleTitle title="Показывать сначала" marginBottom={spaces[6]} />
        <View role="radiogroup" aria-label="Показывать сначала" style={styles.rows}>
          {options.map(({ label, sortBy, sortOrder }) => (
            <Radio
              key={`${sortBy} ${sortOrder}`}
              fullWidth
              tinted={false}
              label={label ?? ''}
              labelPosition="start"
              color={colors.g500}
              checked={areSortingsEqual(sorting, { sortBy, sortOrder })}
              onChange={() => onUpdateSorting({ label, sortBy, sortOrder })}
            />
          ))}
        </View>
      </BubbleContent>
    </Bubble>
  );
}

const sheet = createStyleSheet(({ theme: { spaces } }) => ({
  underHandle: { borderTopLeftRadius: 0, borderTopRightRadius: 0 },
  rows: { gap: spaces[6] },
}));
