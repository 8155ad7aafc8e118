import type { ReactNode } from 'react';
import { View } from 'react-native';
import {
  Avatar,
  Badge,
  Button,
  ButtonsGroup,
  createStyleSheet,
  DeprecatedTypography,
  Divider,
  Icon16Warning,
  useStyleSheet,
  useTheme,
} from '@libs/uikit-rn';

const sidePadding = 24;

type CardProps = {
  avatar?: string | null;
  name?: string | null;
  contentText: string;
  footer: ReactNode;
  /** Adds space between the texts and the card's edges, but not around the dividers. */
  withHorizontalPadding?: boolean;
  showTopDivider?: boolean;
  showBottomDivider?: boolean;
};

/** Explains who is blocked, what that means, and what the customer can do. */
export function BannedProfileCard({
  avatar,
  name,
  contentText,
  footer,
  withHorizontalPadding = false,
  showTopDivider = true,
  showBottomDivider = true,
}: CardProps) {
  const styles = useStyleSheet(sheet);
  const { colors } = useTheme();
  const divider = <Divider style={withHorizontalPadding && styles.acrossPadding} />;
  return (
    <View style={[styles.card, withHorizontalPadding && styles.padded]}>
      <View style={styles.head}>
        <Avatar size="s" img={avatar ? { uri: avatar } : null} style={styles.dimmed} />
        <View style={styles.name}>
          <DeprecatedTypography size="l" color="g500" semibold numberOfLines={1}>
            {name}
          </DeprecatedTypography>
          <Badge size="s" color="g450" semibold leading={<Icon16Warning color={colors.warning500} />}>
            Заблокирован
          </Badge>
        </View>
      </View>
      {showTopDivider && divider}
      <DeprecatedTypography size="l" color="g500">
        {contentText}
      </DeprecatedTypography>
      {showBottomDivider && divider}
      {footer}
    </View>
  );
}

type Choice = { text: string; onPress: () => void; isRunning?: boolean; disabled?: boolean };

/** What the customer can do, with the less drastic option first. */
export const Choices = ({ calm, main }: { calm: Choice; main?: Choice }) => (
  <ButtonsGroup flexDirection="column">
    <Button fullWidth color="g200" onPress={calm.onPress}>
      {calm.text}
    </Button>
    {main && (
      <Button
        fullWidth
        color="veltoBrand"
        loading={main.isRunning}
        disabled={main.isRunning || main.disabled}
        onPress={main.onPress}
      >
        {main.text}
      </Button>
    )}
  </ButtonsGroup>
);

const sheet = createStyleSheet(({ theme: { spaces } }) => ({
  card: { gap: spaces[4] },
  padded: { paddingHorizontal: sidePadding },
  acrossPadding: { marginHorizontal: -sidePadding },
  head: { flexDirection: 'row', alignItems: 'center', gap: spaces[3] },
  dimmed: { opacity: 0.5 },
  name: { flex: 1, alignItems: 'flex-start', gap: spaces[1] },
}));
