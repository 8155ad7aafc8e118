import type { GestureResponderEvent } from 'react-native';
import { findLinks } from './links';
import { Typography } from './Typography';

/** Called when a link is pressed. If the link represents one of the message's actions, `actionId` identifies it. */
export type OnLinkPress = (
  actionId: string | undefined,
  href: string | undefined,
  event: GestureResponderEvent,
) => void;

/** Use it inside another text, whose style it inherits. */
export const LinkifiedMessageText = ({ text, onLinkPress }: { text: string; onLinkPress: OnLinkPress }) =>
  findLinks(text).map((part, index) =>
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
