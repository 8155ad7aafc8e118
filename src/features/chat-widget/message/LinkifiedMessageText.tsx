import type { GestureResponderEvent } from 'react-native';
import type { TextPart } from './links';
import { Typography } from './Typography';

/** Called when a link is pressed. If the link represents one of the message's actions, `actionId` identifies it. */
export type OnLinkPress = (
  actionId: string | undefined,
  href: string | undefined,
  event: GestureResponderEvent,
) => void;

type LinkifiedMessageTextProps = { parts: readonly TextPart[]; onLinkPress: OnLinkPress };

/** Use it inside another text, whose style it inherits. */
export const LinkifiedMessageText = ({ parts, onLinkPress }: LinkifiedMessageTextProps) =>
  parts.map((part, index) =>
    part.url ? (
      <Typography
        // oxlint-disable-next-line react/no-array-index-key -- a different text has different links
        key={index}
        color="veltoBrand"
        semibold // for people who can't see the colour
        onPress={(event) => onLinkPress(undefined, part.url, event)}
      >
        {part.text}
      </Typography>
    ) : (
      part.text
    ),
  );
