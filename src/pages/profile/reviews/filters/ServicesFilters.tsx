import { View } from 'react-native';
import { selectOrder, useOrderByIdWithoutSubscriptions } from '@entities/order';
import { Bubble, BubbleContent, BubbleTitle, reviewsText } from '@entities/profile';
import { Checkbox, Counter, createStyleSheet, useStyleSheet, useTheme } from '@libs/uikit-rn';
import { type FilterServiceOption, useFilterServices } from './filterServices';

/** The IDs of an order's services. */
export const selectPServicesMap = (answer: Parameters<typeof selectOrder>[0]): ReadonlySet<number> =>
  new Set(selectOrder(answer)?.pservices?.flatMap((service) => (service?._id ? Number(service._id) : [])));

type ServicesFiltersProps = {
  profileId: string;
  orderId?: string;
  selectedServices: readonly FilterServiceOption[];
  selectedServicesCount: number;
  onServicesFilterChange: (option: FilterServiceOption, checked: boolean) => void;
};

export function ServicesFilters({
  profileId,
  orderId = '',
  selectedServices,
  selectedServicesCount,
  onServicesFilterChange,
}: ServicesFiltersProps) {
  const styles = useStyleSheet(sheet);
  const { colors, spaces } = useTheme();
  const { data: ordered } = useOrderByIdWithoutSubscriptions(
    { orderId },
    { enabled: orderId !== '', select: selectPServicesMap },
  );
  const { data: services = [] } = useFilterServices({ profileId, orderId });
  if (services.length === 0) return null;
  return (
    <Bubble>
      <BubbleContent showDivider={false}>
        <BubbleTitle title="Услуги" marginBottom={spaces[6]}>
          {selectedServicesCount > 0 && (
            <Counter isInvert aria-label={`Выбрано: ${selectedServicesCount}`}>
              {selectedServicesCount}
            </Counter>
          )}
        </BubbleTitle>
        <View style={styles.rows}>
          {services.map((option) => {
            const { serviceId, serviceName, count } = option;
            const subtitle = serviceId && ordered?.has(Number(serviceId)) ? 'Ваша услуга' : undefined;
            return (
              <Checkbox
                key={serviceId}
                fullWidth
                tinted={false}
                label={serviceName}
                aria-label={[serviceName, reviewsText(count), subtitle].filter(Boolean).join(', ')}
                labelPosition="start"
                count={count}
                subtitle={subtitle}
                color={colors.g500}
                checked={selectedServices.some((selected) => selected.serviceId === serviceId)}
                disabled={count === 0}
                onChange={(checked) => onServicesFilterChange(option, checked)}
              />
            );
          })}
        </View>
      </BubbleContent>
    </Bubble>
  );
}

const sheet = createStyleSheet(({ theme: { spaces } }) => ({ rows: { gap: spaces[6] } }));
