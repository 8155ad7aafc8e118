// The building blocks of the settings pages.
import type { ComponentProps, PropsWithChildren, ReactNode } from 'react';
import {
  Image,
  type StyleProp,
  TouchableOpacity,
  type TouchableOpacityProps,
  View,
  type ViewProps,
  type ViewStyle,
} from 'react-native';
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
  /** Shown below the row. */
  subtitle?: ReactNode;
}>;

export function DefaultItem({ onPress, children, leading, subtitle }: DefaultItemProps) {
  const { g400 } = useTheme().colors;
  return (
    <MenuItem onPress={onPress}>
      <ItemLine leading={leading} trailing={<Icon24ChevronRight color={g400} />}>
        {children}
      </ItemLine>
      {subtitle}
    </MenuItem>
  );
}

/** The end of a row, with a number before the arrow. */
export const CounterContainer = ({ style, ...props }: ViewProps) => (
  <View {...props} style={[useStyleSheet(sheet).end, style]} />
);

type ItemWithCounterProps = {
  title: string;
  onPress: () => void;
  /** How many items are behind the row. 0 isn't shown. */
  counter?: number;
  /** Whether they are new to the customer. */
  isNew?: boolean;
};

export function ItemWithCounter({ title, onPress, counter = 0, isNew = false }: ItemWithCounterProps) {
  const styles = useStyleSheet(sheet);
  const { g400 } = useTheme().colors;
  return (
    <MenuItem onPress={onPress}>
      <ItemLine
        trailing={
          <CounterContainer>
            {counter > 0 && (
              <View style={[styles.badge, isNew && styles.newBadge]}>
                <Typography
                  aria-label={isNew ? `${counter} ${plural(counter, 'новое', 'новых', 'новых')}` : undefined}
                  font="BodySSemiBold"
                  color={isNew ? 'g100' : 'g400'}
                >
                  {counter}
                </Typography>
              </View>
            )}
            <Icon24ChevronRight color={g400} />
          </CounterContainer>
        }
      >
        {title}
      </ItemLine>
    </MenuItem>
  );
}

export const BackToZozItem = ({ onPress }: { onPress: () => void }) => (
  <MenuItem onPress={onPress}>
    <ItemLine size="l">Вернуться в старое приложение</ItemLine>
  </MenuItem>
);

export function BackButton({ onPress, style }: { onPress?: () => void; style?: StyleProp<ViewStyle> }) {
  const styles = useStyleSheet(sheet);
  const { g500 } = useTheme().colors;
  const { goBack, isFocused } = useUserSettingsNavigation();
  // A second tap would close the settings.
  const leave = () => isFocused() && goBack();
  return (
    <Button
      iconOnly
      size="s"
      color="g100"
      aria-label="Назад"
      onPress={onPress ?? leave}
      style={[styles.back, style]}
    >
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
    minWidth: 2 * radii.s,
    height: 2 * radii.s,
    borderRadius: radii.s,
    backgroundColor: colors.g200,
  },
  newBadge: { backgroundColor: colors.veltoBrand },
  back: { width: 40, height: 40, marginLeft: -spaces[3] },
  empty: { alignItems: 'center', paddingTop: 15, paddingBottom: 13, paddingHorizontal: spaces[6] },
  laurels: { width: 150, height: 128 },
  emptyText: { marginTop: spaces[4], textAlign: 'center' },
}));
