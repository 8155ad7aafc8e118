import { StyleSheet, Text, type TextProps } from 'react-native';
import { useAnnouncement } from './useAnnouncement';

type SpokenTextProps = Pick<TextProps, 'role'> & { children?: string };

/** Tells users of screen readers what others see without words. It is announced whenever it changes. */
export const SpokenText = ({ children = '', ...props }: SpokenTextProps) => (
  <Text
    {...props}
    {...useAnnouncement(children)}
    aria-hidden={children === ''} // VoiceOver stops at empty texts
    numberOfLines={1}
    style={styles.unseen}
  >
    {children}
  </Text>
);

// Screen readers skip what has no size, and what is transparent.
const styles = StyleSheet.create({
  unseen: { position: 'absolute', width: 1, height: 1, overflow: 'hidden', pointerEvents: 'none' },
});
