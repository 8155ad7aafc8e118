import { type ComponentProps, useEffect, useState } from 'react';
import { type StyleProp, TouchableOpacity, View, type ViewStyle } from 'react-native';
import { Avatar } from '@libs/uikit-rn';
import { useHasBeenIdle } from '@platform/idle';
import { markSensitive } from '@platform/monitoring';
import { useSupportUnreadMessagesCount } from './useSupportUnreadMessagesCount';

type AvatarProps = ComponentProps<typeof Avatar>;
type AvatarWithSupportUnreadMessagesProps = Omit<AvatarProps, 'size' | 'circled' | 'redDot'> & {
  size?: AvatarProps['size'];
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
};

function SupportUnreadMessages({ onChange }: { onChange: (hasUnread: boolean) => void }): null {
  const hasUnread = (useSupportUnreadMessagesCount() ?? 0) > 0;
  useEffect(() => onChange(hasUnread), [onChange, hasUnread]);
  return null;
}

/** The customer's picture, which opens their account. A dot shows that support has written. */
export function AvatarWithSupportUnreadMessages({
  onPress,
  style,
  size = 'm',
  ...avatar
}: AvatarWithSupportUnreadMessagesProps) {
  const [hasUnread, setHasUnread] = useState(false);
  const hasBeenIdle = useHasBeenIdle();
  return (
    <TouchableOpacity
      testID="main_avatar"
      role="button"
      aria-label={hasUnread ? 'Профиль. Вам написала поддержка' : 'Профиль'}
      onPress={onPress}
      style={style}
    >
      <View ref={markSensitive}>
        <Avatar {...avatar} size={size} circled redDot={hasUnread} />
      </View>
      {hasBeenIdle && <SupportUnreadMessages onChange={setHasUnread} />}
    </TouchableOpacity>
  );
}
