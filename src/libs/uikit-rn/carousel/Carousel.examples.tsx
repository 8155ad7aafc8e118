import { useWindowDimensions, View } from 'react-native';
import { Typography } from '../text/Typography';
import { TOKENS } from '../tokens';
import { Carousel, CAROUSEL_MARGIN_BETWEEN_ITEMS } from './Carousel';

const { colors, grid, radius } = TOKENS;
const inset = grid.containerHorizontalContent;

function Service({ name }: { name: string }) {
  const width = useWindowDimensions().width - 2 * inset - CAROUSEL_MARGIN_BETWEEN_ITEMS;
  return (
    <View style={{ width, padding: 20, gap: 4, borderRadius: radius.m, backgroundColor: colors.g200 }}>
      <Typography font="BodyL">{name}</Typography>
      <Typography font="BodyMSemiBold">от 1 800 ₽</Typography>
    </View>
  );
}

const Services = ({ count }: { count: number }) => (
  <View style={{ marginHorizontal: -16 }}>
    <Carousel
      items={Array.from({ length: count }, (_, index) => ({ key: `${index}`, data: `Услуга ${index + 1}` }))}
      renderer={(name) => <Service name={name} />}
      paddingHorizontal={inset}
    />
  </View>
);

export const Two = () => <Services count={2} />;
export const Three = () => <Services count={3} />;
export const Ten = () => <Services count={10} />;
