import type { StyleProp, TextStyle } from 'react-native';
import { capitalize } from '@core/russian';
import { DeprecatedTypography } from '@libs/uikit-rn';
import type { ReviewItemProps } from '../reviewItem';

type ReviewedServicesProps = Pick<ReviewItemProps, 'services'> & { style?: StyleProp<TextStyle> };

/** The services that were provided, in one line. */
export function ReviewedServices({ services, style }: ReviewedServicesProps) {
  const names = [...(services?.main ?? []), ...(services?.other ?? [])].flatMap((service) =>
    service?.name ? capitalize(service.name) : [],
  );
  if (names.length === 0) return null;
  return (
    <DeprecatedTypography size="s" color="g400" style={style}>
      {names.join(' • ')}
    </DeprecatedTypography>
  );
}
