import type { ComponentProps, ReactElement, Ref } from 'react';
import { View } from 'react-native';
import { type AnswerChoice, VariantIcons, type WizardListingFiltersContent } from '@features/wizard';
import {
  Button,
  Chip,
  ChipMode,
  colorByChipMode,
  createStyleSheet,
  Icon16Close,
  Icon16FiClock,
  Icon16Pin,
  Icon16PlusCircle,
  useStyleSheet,
  useTheme,
} from '@libs/uikit-rn';

/** The margin below a tag and on its left. */
export const TAG_MARGIN = 8;

type Role = WizardListingFiltersContent['contentRole'];
type TagProps = {
  ref?: Ref<View>;
  label: string | null;
  selected?: boolean | null;
  contentRole?: Role;
  canDelete?: boolean | null;
  invalid?: boolean;
  icons?: AnswerChoice['icons'];
  onPress?: () => void;
  onDelete?: () => void;
  trailing?: ReactElement;
};

function getIconByRole(role: Role | undefined, icons: AnswerChoice['icons'] | undefined) {
  const size = { width: 16, height: 16 };
  if (role === 'ADD_NEW_ENTITY') return <Icon16PlusCircle {...size} />;
  if (role === 'CHOSEN_ADDRESS') return <Icon16Pin {...size} />;
  if (role === 'RECENT_ADDRESS') return <Icon16FiClock {...size} />;
  return role === 'GEO' && icons?.length ? <VariantIcons icons={icons} /> : null;
}

/** One value of a filter. */
export function Tag({
  ref,
  label,
  selected,
  contentRole,
  canDelete,
  invalid = false,
  icons,
  onPress,
  onDelete,
  trailing,
}: TagProps) {
  const styles = useStyleSheet(sheet);
  const { colors } = useTheme();
  const isSelected = Boolean(selected);
  const background = colorByChipMode(ChipMode.grayModeLighterOnSelect, isSelected).backgroundColorByMode;
  const remove = canDelete && onDelete && (
    <Button
      iconOnly
      size="xs"
      aria-label={`Убрать: ${label}`}
      color={background}
      onPress={onDelete}
      hitSlop={12}
    >
      <Icon16Close width={16} height={16} color={colors.g500} />
    </Button>
  );
  return (
    <Chip
      ref={ref}
      size="s"
      chipMode={ChipMode.grayModeLighterOnSelect}
      isSelected={isSelected}
      invalid={invalid}
      disabledMode={onPress ? undefined : 'Default'} // the button inside remains enabled
      leading={getIconByRole(contentRole, icons)}
      trailing={(trailing ?? remove) || undefined}
      onPress={onPress}
      style={styles.tag}
    >
      {label}
    </Chip>
  );
}

/** Tags that wrap onto as many lines as needed. */
export const TagList = ({ style, ...props }: ComponentProps<typeof View>) => (
  <View {...props} style={[useStyleSheet(sheet).list, style]} />
);

const sheet = createStyleSheet(() => ({
  tag: { marginLeft: TAG_MARGIN, marginBottom: TAG_MARGIN, maxWidth: '100%' },
  list: { flexDirection: 'row', flexWrap: 'wrap' },
}));
