// The building blocks of the settings pages.
import type { ComponentProps, PropsWithChildren, ReactNode } from 'react';
import { Image, TouchableOpacity, type TouchableOpacityProps, View } from 'react-native';
import { plural } from '@core/russian';
import {
  Button,
  createStyleSheet,
  DeprecatedHeading,
  Icon24ArrowLeft,
  Icon24ChevronRight,
  TextRow,
  Typography,
  useStyleSheet,
  useTheme,
} from '@libs/uikit-rn';
import laurels from './pictures/laurels.png';
import { useUserSettingsNavigation } from './useUserSettingsNavigation';

/** The last letter is Latin, because texts are used exactly as provided. */
export const CONFIRM_ADDRESS = 'Подтвердите адреc';

export function MenuItem({ style, ...props }: TouchableOpacityProps) {
  const styles = useStyleSheet(sheet);
  return <TouchableOpacity role="button" {...props} style={[styles.item, style]} />;
}

/** The content of a row. All rows have the same height, whatever is at their end. */
export const ItemLine = (props: ComponentProps<typeof TextRow>) => (
  <TextRow numberOfLines={1} {...props} style={useStyleSheet(sheet).line} />
);

type DefaultItemProps = PropsWithChildren<{
  onPress: () => void;
  leading?: ReactNode;
  /** Shown before the arrow. */
  badge?: ReactNode;
  /** Shown below the row. */
  subtitle?: ReactNode;
}>;

export function DefaultItem({ onPress, children, leading, badge, subtitle }: DefaultItemProps) {
  const styles = useStyleSheet(sheet);
  const { g400 } = useTheme().colors;
  return (
    <MenuItem onPress={onPress}>
      <ItemLine
        leading={leading}
        trailing={
          <View style={styles.end}>
            {badge}
            <Icon24ChevronRight color={g400} />
          </View>
        }
      >
        {children}
      </ItemLine>
      {subtitle}
    </MenuItem>
  );
}

/** The number of new items behind a row. */
export function NewBadge({ count }: { count: number }) {
  const styles = useStyleSheet(sheet);
  if (count <= 0) return null;
  return (
    <View style={styles.badge}>
      <Typography
        aria-label={`${count} ${plural(count, 'новое', 'новых', 'новых')}`}
        font="BodySSemiBold"
        color="g100"
      >
        {count}
      </Typography>
    </View>
  );
}

export function BackButton({ onPress }: { onPress?: () => void }) {
  const styles = useStyleSheet(sheet);
  const { g500 } = useTheme().colors;
  const { goBack, isFocused } = useUserSettingsNavigation();
  // A second tap would close the settings.
  const leave = () => isFocused() && goBack();
  return (
    <Button iconOnly size="s" color="g100" aria-label="Назад" onPress={onPress ?? leave} style={styles.back}>
      <Icon24ArrowLeft color={g500} />
    </Button>
  );
}

/** Shown instead of an empty list. */
export function EmptyState({ text }: { text: string }) {
  const styles = useStyleSheet(sheet);
  return (
    <View style={styles.empty}>
      <Image source={laurels} style={styles.laurels} />
      <DeprecatedHeading size="s" style={styles.emptyText}>
        {text}
      </DeprecatedHeading>
    </View>
  );
}

const sheet = createStyleSheet(({ theme: { colors, radii, spaces } }) => ({
  item: { marginVertical: spaces[2] },
  line: { minHeight: spaces[11], paddingVertical: 0 },
  end: { flexDirection: 'row', alignItems: 'center', gap: spaces[2] },
  badge: {
    alignItems: 'center',
    justifyContent: 'center',
    minWidth: 28,
    height: 28,
    borderRadius: radii.xl,
    backgroundColor: colors.veltoBrand,
  },
  back: { width: 40, height: 40, marginLeft: -spaces[3] },
  empty: { alignItems: 'center', paddingTop: 15, paddingBottom: 13, paddingHorizontal: spaces[6] },
  laurels: { width: 150, height: 128 },
  emptyText: { marginTop: spaces[4], textAlign: 'center' },
}));
