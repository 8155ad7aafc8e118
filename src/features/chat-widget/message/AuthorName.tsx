import type { ComponentProps } from 'react';
import { TOKENS } from '@libs/uikit-rn';
import { Typography } from './Typography';

type AuthorNameProps = Pick<ComponentProps<typeof Typography>, 'allowFontScaling' | 'color' | 'size'> & {
  name: string;
};

/** For chats that show names above other people's messages. Screen readers hear the name with each message. */
export const AuthorName = ({ name, color = 'g400', size = 's', ...props }: AuthorNameProps) => (
  <Typography aria-hidden color={color} size={size} style={{ marginBottom: TOKENS.spaces[1] }} {...props}>
    {name}
  </Typography>
);
