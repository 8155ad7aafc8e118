import type { DimensionValue } from 'react-native';
import { capitalize } from '@core/russian';
import {
  Badge,
  createStyleSheet,
  DeprecatedHeading,
  fitWords,
  Icon16Person,
  TouchableScale,
  useStyleSheet,
  useTheme,
} from '@libs/uikit-rn';

type ServiceCardProps = {
  title: string;
  /** The number of specialists who offer it, as a formatted text. */
  veltoAmount: string | number;
  /** Half a row by default. */
  width?: DimensionValue;
  onPress: () => void;
};

/** A service to choose. */
export function ServiceCard({ title, veltoAmount, width = '50%', onPress }: ServiceCardProps) {
  const styles = useStyleSheet(sheet);
  const { spaces } = useTheme();
  const name = capitalize(title);
  const fontSize = typeof width === 'number' ? fitWords(title, width - spaces[4] - spaces[2]) : undefined;
  return (
    <TouchableScale
      aria-label={veltoAmount ? `${name}, ${veltoAmount} велто` : undefined}
      testID="serviceCard"
      onPress={onPress}
      style={[styles.tile, { width }]}
    >
      <DeprecatedHeading size="xs" style={fontSize !== undefined && { fontSize }}>
        {name}
      </DeprecatedHeading>
      <Badge
        isSmallBadge
        backgroundColor="g100"
        color="g400"
        leading={<Icon16Person width={16} height={16} />}
        style={styles.amount}
      >
        {veltoAmount}
      </Badge>
    </TouchableScale>
  );
}

const sheet = createStyleSheet(({ theme: { colors, radii, spaces } }) => ({
  tile: {
    height: 156,
    justifyContent: 'space-between',
    padding: spaces[4],
    paddingRight: spaces[2],
    borderRadius: radii.l,
    borderCurve: 'continuous',
    backgroundColor: colors.g200,
  },
  amount: { alignSelf: 'flex-start' },
}));
