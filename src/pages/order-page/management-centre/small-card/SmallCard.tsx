import { memo } from 'react';
import { DefaultSmallCard, type DefaultSmallCardProps } from './DefaultSmallCard';

/** The order's current status, in a pill that floats above its screen. Other types are for later versions of the app. */
export const SmallCard = memo(function SmallCard({
  type,
  ...props
}: DefaultSmallCardProps & { type: string | null }) {
  return type === 'DEFAULT' && <DefaultSmallCard {...props} />;
});
