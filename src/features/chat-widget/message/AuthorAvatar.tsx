import { useState } from 'react';
import { Image, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { AvatarSizes, TOKENS } from '@libs/uikit-rn';
import type { ChatUser } from '../core';
import { useOptions } from '../options/useOptions';
import { AuthorDrawing } from './AuthorDrawing';
import { resolveImageSource } from './resolveImageSource';

export const avatarDiameter = AvatarSizes.s.diameter;

type AuthorAvatarProps = { author: ChatUser; style?: StyleProp<ViewStyle> };

export function AuthorAvatar({ author, style }: AuthorAvatarProps) {
  const { source, fallback } = useOptions().behaviour.avatar;
  const [hasFailed, setFailed] = useState(false);
  const first = source(author);
  const second = fallback?.(author);
  const address = first && !hasFailed ? first : second;
  const isMissing = hasFailed && !second;
  return (
    <View style={[styles.circle, style]}>
      {isMissing && <AuthorDrawing extUserType={author.extUserType} />}
      {address && (
        <Image source={resolveImageSource(address)} onError={() => setFailed(true)} style={styles.picture} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  circle: {
    width: avatarDiameter,
    height: avatarDiameter,
    borderRadius: avatarDiameter / 2,
    overflow: 'hidden',
    backgroundColor: TOKENS.colors.g200,
  },
  picture: { width: '100%', height: '100%' },
});
