import type { ComponentProps } from 'react';
import { View } from 'react-native';
import { portrait } from '../kit-page/samples';
import { Avatar } from './Avatar';
import { SimpleAvatar } from './SimpleAvatar';
import { AvatarSizes, type AvatarSize } from './sizes';

const sizes = (Object.keys(AvatarSizes) as AvatarSize[]).toReversed();
const row = { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'flex-end', gap: 12 } as const;

/** The largest is never round. */
const each = (props: Partial<ComponentProps<typeof Avatar>>) => (
  <View style={row}>
    {sizes.slice(props.circled ? 1 : 0).map((size) => (
      <Avatar key={size} size={size} {...props} />
    ))}
  </View>
);

export const Pictures = () => each({ img: portrait });
export const Online = () => each({ img: portrait, greenDot: true });
export const Round = () => each({ img: portrait, circled: true, greenDot: true });
export const Unread = () => each({ img: portrait, circled: true, redDot: true });
export const WithoutPicture = () => each({});
export const Simple = () => (
  <View style={row}>
    <SimpleAvatar size="m" source={portrait} greenDot />
    <SimpleAvatar size="s" source={portrait} circled />
  </View>
);
