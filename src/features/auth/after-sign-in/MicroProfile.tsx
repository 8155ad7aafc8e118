import type { ReactNode, Ref } from 'react';
import { View, type ViewProps } from 'react-native';
import {
  Avatar,
  createStyleSheet,
  DeprecatedHeading,
  SmallTextRow,
  useStyleSheet,
  useTheme,
} from '@libs/uikit-rn';

type Props = ViewProps & {
  ref?: Ref<View>;
  profileName: string;
  source: { uri?: string };
  credits: { title: string; icon: ReactNode }[];
};

/** The customer's profile as specialists see it. */
export function MicroProfile({ profileName, source, credits, style, ...props }: Props) {
  const styles = useStyleSheet(sheet);
  const { colors } = useTheme();
  return (
    <View {...props} style={[styles.card, style]}>
      <Avatar img={source} size="l" borderWidth={2} borderColor={colors.g100} />
      <View style={styles.texts}>
        <DeprecatedHeading size="s" numberOfLines={2}>
          {profileName}
        </DeprecatedHeading>
        {credits.map(({ title, icon }) => (
          <SmallTextRow key={title} leading={icon} color="g450">
            {title}
          </SmallTextRow>
        ))}
      </View>
    </View>
  );
}

const sheet = createStyleSheet(({ theme: { colors, radii, spaces } }) => ({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spaces[4],
    padding: spaces[4],
    borderRadius: radii.xl,
    borderCurve: 'continuous',
    backgroundColor: colors.g200,
  },
  texts: { flex: 1, gap: spaces[1] },
}));
