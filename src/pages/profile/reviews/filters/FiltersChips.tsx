import type { ComponentProps } from 'react';
import { ScrollView, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { reviewsText } from '@entities/profile';
import type { ReviewsSorting } from '@entities/review';
import {
  Chip,
  createStyleSheet,
  Divider,
  Icon16FilterSort,
  Icon16Sorting,
  Typography,
  useStyleSheet,
} from '@libs/uikit-rn';
import type { FilterServiceOption } from './filterServices';

/** The space that the list leaves for the chips, including the gap between them and their line. */
export const DEFAULT_FILTER_CHIP_HEIGHT = 40;

export type FiltersSection = 'filters' | 'sorting' | 'pservices';

type FiltersChipsProps = Pick<ComponentProps<typeof Animated.View>, 'onLayout' | 'style'> & {
  sorting: ReviewsSorting;
  selectedServices: readonly FilterServiceOption[];
  onOpenFilters: (fromSection: FiltersSection) => void;
};

const chip = { size: 's', semibold: true } as const;

/** The active filters, shown on top of the list. */
export function FiltersChips({
  sorting,
  selectedServices,
  onOpenFilters,
  onLayout,
  style,
}: FiltersChipsProps) {
  const styles = useStyleSheet(sheet);
  return (
    <Animated.View onLayout={onLayout} style={[styles.bar, style]}>
      <ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={styles.row}
        style={styles.scroll}
      >
        <Chip
          {...chip}
          backgroundColor="g200"
          leading={<Icon16FilterSort />}
          onPress={() => onOpenFilters('filters')}
        >
          Фильтры
        </Chip>
        <View style={styles.separator} />
        <Chip
          {...chip}
          backgroundColor="g280"
          leading={<Icon16Sorting />}
          onPress={() => onOpenFilters('sorting')}
        >
          {`Сначала ${sorting.label?.toLowerCase() ?? ''}`}
        </Chip>
        {selectedServices.map(({ serviceId, serviceName, count }) => (
          <Chip
            {...chip}
            key={serviceId}
            backgroundColor="g280"
            trailing={
              <Typography aria-label={reviewsText(count)} font="BodyM" color="g450">
                {count}
              </Typography>
            }
            onPress={() => onOpenFilters('pservices')}
          >
            {serviceName}
          </Chip>
        ))}
      </ScrollView>
      <Divider />
    </Animated.View>
  );
}

const sheet = createStyleSheet(({ theme: { colors, grids, spaces } }) => ({
  bar: { position: 'absolute', top: 0, zIndex: 1, width: '100%', backgroundColor: colors.g100 },
  scroll: { flexGrow: 0 },
  row: {
    minWidth: '100%',
    gap: spaces[2],
    paddingHorizontal: grids.containerHorizontalContent,
    paddingBottom: spaces[2],
  },
  separator: { width: 1, backgroundColor: colors.g200 },
}));
