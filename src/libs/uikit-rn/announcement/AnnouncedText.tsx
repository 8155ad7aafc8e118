// Texts that appear instead of what the customer is waiting for, such as errors.
import type { ComponentProps } from 'react';
import { DeprecatedHeading, type DeprecatedHeadingProps } from '../text/DeprecatedHeading';
import { DeprecatedTypography } from '../text/DeprecatedTypography';
import { useAnnouncement } from './useAnnouncement';

type Announced = {
  children: string;
  /** Set this while something is tried again. If it fails again, the text is announced again. */
  isQuiet?: boolean;
};

export const AnnouncedHeading = ({
  isQuiet = false,
  children,
  ...props
}: DeprecatedHeadingProps & Announced) => (
  <DeprecatedHeading size="s" {...props} {...useAnnouncement(isQuiet ? undefined : children)}>
    {children}
  </DeprecatedHeading>
);

export const AnnouncedTypography = ({
  isQuiet = false,
  children,
  ...props
}: ComponentProps<typeof DeprecatedTypography> & Announced) => (
  <DeprecatedTypography {...props} {...useAnnouncement(isQuiet ? undefined : children)}>
    {children}
  </DeprecatedTypography>
);
