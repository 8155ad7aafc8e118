import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { selectWizardListingFiltersByFilterType, type WizardListingFiltersBlockType } from '@features/wizard';
import { Loader, showFailure, Waiting } from '@libs/uikit-rn';
import { useFilterTurns } from './filterTurns';
import { useWizardFiltersLocalData } from './localFilters';
import type { GoToPlayer } from './useWizardFiltersHandlers';
import { type FilterHeadingSize, WizardFilter } from './WizardFilter';

type FilterType = WizardListingFiltersBlockType;
type WizardFilterListProps = {
  serviceId: string;
  sessionId: string | undefined;
  /** Shows only this block. */
  filterType?: FilterType;
  goToWizardPlayer: GoToPlayer;
  /** Called when a change has been saved and the filters have been updated. */
  onUpdatedFilter: (filterType: FilterType) => void;
  headingSize?: FilterHeadingSize;
};

export function WizardFilterList({
  serviceId,
  sessionId,
  filterType,
  goToWizardPlayer,
  onUpdatedFilter,
  headingSize = 's',
}: WizardFilterListProps) {
  const { takeTurn } = useFilterTurns();
  const { data, isFetched, refetch } = useWizardFiltersLocalData(
    { input: { serviceId, sessionId } },
    {
      select: (filters) => selectWizardListingFiltersByFilterType(filters, filterType),
      notifyOnChangeProps: ['data', 'isFetched'],
      refetchOnMount: 'always',
    },
  );
  const { options, blocks } = data?.wizardListingFiltersVoverO ?? {};
  const shownSessionId = options?.sessionId;

  const isLost = isFetched && !shownSessionId;
  useEffect(() => {
    if (isLost) showFailure('Не удалось найти сессию фильтров, попробуйте заново');
  }, [isLost]);

  const isOutdated = Boolean(shownSessionId && sessionId && shownSessionId !== sessionId);
  useEffect(() => {
    if (isOutdated) takeTurn(() => refetch());
  }, [isOutdated, takeTurn, refetch]);

  if (!shownSessionId)
    return (
      <Waiting style={styles.waiting}>
        <Loader width={32} height={32} />
      </Waiting>
    );
  return blocks?.map((block) => (
    <WizardFilter
      key={block.type}
      block={block}
      sessionId={shownSessionId}
      domain={options?.domain}
      goToPlayer={goToWizardPlayer}
      updateFilter={async (type) => {
        await refetch();
        onUpdatedFilter(type);
      }}
      marginBottom={32}
      headingSize={headingSize}
    />
  ));
}

const styles = StyleSheet.create({ waiting: { flex: 1, alignItems: 'center', justifyContent: 'center' } });
