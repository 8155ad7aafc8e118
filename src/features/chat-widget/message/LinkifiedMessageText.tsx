import type { GestureResponderEvent } from 'react-native';
import { findLinks } from './links';
import { Typography } from './Typography';

/** A link of a text was pressed. One that stands for an action of the message names it. */
export type OnLinkPress = (
  actionId: string | undefined,
  href: string | undefined,
  event: GestureResponderEvent,
) => void;

/** Belongs inside of another text, whose look it takes. */
export const LinkifiedMessageText = ({ text, onLinkPress }: { text: string; onLinkPress: OnLinkPress }) =>
  findLinks(text).map((part, index) =>
    part.url ? (
      <Typography
        // oxlint-disable-next-line react/no-array-index-key -- another text has other links
        key={index}
        color="veltoBrand"
        semibold // for those who don't see the colour
        onPress={(event) => onLinkPress(undefined, part.url, event)}
      >
        {part.text}
      </Typography>
    ) : (
      part.text
    ),
  );
