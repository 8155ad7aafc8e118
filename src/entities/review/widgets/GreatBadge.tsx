import type { ReactNode } from 'react';
import { Badge, Icon16TalkUp } from '@libs/uikit-rn';

const LIGHT_YELLOW = 'rgba(255, 240, 188, 1)';

/** A badge for praise from customers. */
export const GreatBadge = ({ children }: { children?: ReactNode }) => (
  <Badge size="s" semibold leading={<Icon16TalkUp />} style={{ backgroundColor: LIGHT_YELLOW }}>
    {children}
  </Badge>
);
