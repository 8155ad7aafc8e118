import type { ReactNode } from 'react';
import { Pressable, type StyleProp, type TextStyle, View, type ViewProps } from 'react-native';
import {
  Avatar,
  type AvatarSizes,
  createStyleSheet,
  DeprecatedTypography,
  Icon24ChevronLeft,
  useStyleSheet,
  useTheme,
} from '@libs/uikit-rn';
import { OptionalLink } from './OptionalLink';
import { TypingIndicator } from './TypingIndicator';

type ProfileHeadProps = Omit<ViewProps, 'children'> & {
  name?: string | null;
  nameSemibold?: boolean;
  nameSize?: 's' | 'm' | 'l';
  nameStyles?: StyleProp<TextStyle>;
  avatarUrl?: string | null;
  avatarCircled?: boolean;
  avatarSize?: keyof typeof AvatarSizes;
  /** Replaces the avatar. */
  avatarComponent?: ReactNode;
  isOnline?: boolean;
  /** Shown below the name, unless the person is typing. */
  description?: ReactNode;
  isTyping?: boolean;
  /** Without it there is no back button, and no `leading` either. */
  onPressBack?: () => void;
  /** Shown inside the back button, such as a count of unread messages. */
  leading?: ReactNode;
  /** Describes the back button for screen readers, including `leading`. */
  backLabel?: string;
  trailing?: ReactNode;
  onGoToProfile?: () => void;
};

/** The person that a screen or block is about. */
export function ProfileHead({
  name,
  nameSemibold = true,
  nameSize = 'l',
  nameStyles,
  avatarUrl,
  avatarCircled = false,
  avatarSize = 's',
  avatarComponent,
  isOnline = false,
  description,
  isTyping = false,
  onPressBack,
  leading,
  backLabel = 'Назад',
  trailing,
  onGoToProfile,
  style,
  ...props
}: ProfileHeadProps) {
  const styles = useStyleSheet(sheet);
  const { g500 } = useTheme().colors;
  return (
    <View {...props} style={[styles.head, style]}>
      {onPressBack && (
        <Pressable
          role="button"
          aria-label={backLabel}
          hitSlop={15}
          onPress={onPressBack}
          style={({ pressed }) => [styles.back, pressed && styles.pressed]}
        >
          <Icon24ChevronLeft color={g500} />
          {leading}
        </Pressable>
      )}
      {/* Hidden from screen readers, because the name opens the same screen. */}
      <OptionalLink aria-hidden tabIndex={-1} onPress={onGoToProfile}>
        {avatarComponent ?? (
          <Avatar
            img={{ uri: avatarUrl ?? undefined }}
            size={avatarSize}
            circled={avatarCircled}
            greenDot={isOnline}
          />
        )}
      </OptionalLink>
      <OptionalLink onPress={onGoToProfile} style={styles.person}>
        <DeprecatedTypography
          numberOfLines={1}
          ellipsizeMode="tail"
          size={nameSize}
          color="g500"
          semibold={nameSemibold}
          style={nameStyles}
        >
          {name}
        </DeprecatedTypography>
        {isTyping ? <TypingIndicator /> : description}
      </OptionalLink>
      {trailing}
    </View>
  );
}

const sheet = createStyleSheet(({ theme: { colors, spaces } }) => ({
  head: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spaces[3],
    padding: spaces[4],
    paddingRight: spaces[6],
    borderBottomWidth: 1,
    borderBottomColor: colors.g200,
  },
  back: { flexDirection: 'row', alignItems: 'center' },
  pressed: { opacity: 0.5 },
  person: { flex: 1, minHeight: 44, justifyContent: 'center' },
}));
