import { type ColorToken, Icon24EyeClosed, Icon24EyeOpen, Icon24FiZap } from '@libs/uikit-rn';

type StatusIconLook = { Icon?: typeof Icon24EyeOpen; color: ColorToken; flash: ColorToken };

/** The pill's icon for each type of status. Unknown types have none. */
export const statusIcons: Partial<Record<string, StatusIconLook>> = {
  EYE_CLOSED: { Icon: Icon24EyeClosed, color: 'error300', flash: 'error500' },
  EYE_OPEN: { Icon: Icon24EyeOpen, color: 'g100', flash: 'g100' },
  EYE_OPEN_ATTRACTIVE: { Icon: Icon24EyeOpen, color: 'warning500', flash: 'warning500' },
  LIGHTNING: { Icon: Icon24FiZap, color: 'warning500', flash: 'warning500' },
  NOTIFY: { color: 'g100', flash: 'g100' },
};
