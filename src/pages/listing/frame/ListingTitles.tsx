import { useWindowDimensions, View } from 'react-native';
import { bindShortWords } from '@core/russian';
import {
  calcHeadingSize,
  createStyleSheet,
  DeprecatedHeading,
  Icon24SelectedVelto,
  TITLE_CONTAINER_PADDINGS,
  Typography,
  useStyleSheet,
} from '@libs/uikit-rn';

const TITLE_MAX_HEIGHT = 100;

type Titles = { serviceName?: string; specialistCount?: number };

/** The number of specialists, shown while the header is expanded. */
export const ListingSmallTitleOnTop = ({ specialistCount }: Pick<Titles, 'specialistCount'>) =>
  specialistCount !== undefined && (
    <Typography font="BodyMSemiBold" color="g450">
      {specialistCount} велто
    </Typography>
  );

/** The same with the name of the service, shown once the large title has scrolled out of sight. */
export function ListingSmallTitleOnScroll({ serviceName, specialistCount }: Titles) {
  const styles = useStyleSheet(sheet);
  if (!specialistCount || !serviceName) return null;
  return (
    <View style={styles.row}>
      <Icon24SelectedVelto />
      <Typography font="BodyMSemiBold" color="g450" numberOfLines={1} style={styles.text}>
        {specialistCount}, {serviceName}
      </Typography>
    </View>
  );
}

export function ListingScreenTitle({ serviceName }: { serviceName: string }) {
  const { left, right } = TITLE_CONTAINER_PADDINGS;
  const width = useWindowDimensions().width - left - right;
  const title = bindShortWords(serviceName);
  return (
    <DeprecatedHeading
      role="heading"
      testID="listing-screen-title"
      {...calcHeadingSize(title, width, TITLE_MAX_HEIGHT, 'l')}
    >
      {title}
    </DeprecatedHeading>
  );
}

const sheet = createStyleSheet(({ theme: { spaces } }) => ({
  row: { flexDirection: 'row', alignItems: 'center', gap: spaces[2] },
  text: { flexShrink: 1 },
}));
