import { capitalize } from '@core/russian';
import { type GetFilterServicesQuery, useGetFilterServicesQuery } from '../api/GetFilterServices.generated';

/** A service, with the number of reviews about it. */
export type FilterServiceOption = { serviceName: string; serviceId: string | null; count: number };

/** The ID of the option for all services. */
export const ALL_SERVICES_OPTION_VALUE = null;

export const isAllServices = (option?: FilterServiceOption): boolean =>
  option?.serviceId === ALL_SERVICES_OPTION_VALUE;

export const selectFilterServices = ({
  profileServicesWithReviewsCount: items,
}: GetFilterServicesQuery): FilterServiceOption[] =>
  (items ?? []).flatMap((item) =>
    item
      ? {
          serviceName: capitalize(item.service?.name || item.placeholderServiceName || ''),
          serviceId: item.service?._id ?? ALL_SERVICES_OPTION_VALUE,
          count: item.count ?? 0,
        }
      : [],
  );

const STALE_TIME = 5 * 60 * 1000;

/** The services that a specialist's reviews are about. */
export const useFilterServices = ({ profileId, orderId = '' }: { profileId: string; orderId?: string }) =>
  useGetFilterServicesQuery(
    { profileId, orderId },
    { select: selectFilterServices, staleTime: STALE_TIME, notifyOnChangeProps: ['data'] },
  );
