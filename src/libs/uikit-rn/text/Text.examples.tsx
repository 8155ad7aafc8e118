import { View } from 'react-native';
import { Icon16MessageCircle, Icon16Star, Icon24ChevronRight, Icon24Pin } from '../icons';
import { TOKENS } from '../tokens';
import { DeprecatedHeading } from './DeprecatedHeading';
import { DeprecatedTypography } from './DeprecatedTypography';
import { SmallTextRow } from './SmallTextRow';
import { TextRow } from './TextRow';
import { TitleRow } from './TitleRow';
import { Typography } from './Typography';

const { g400, warning500 } = TOKENS.colors;

export const Texts = () => (
  <View style={{ gap: 4 }}>
    <Typography font="HeadingM">Ремонт кухни</Typography>
    <Typography font="HeadingS">Услуги и цены</Typography>
    <Typography color="g450">Приеду завтра с 18:00 до 20:00</Typography>
    <Typography font="BodyS" color="g400">
      14 мая
    </Typography>
    <DeprecatedHeading size="s">Прежний заголовок</DeprecatedHeading>
    <DeprecatedTypography semibold>Прежний текст 👍</DeprecatedTypography>
  </View>
);

export const Rows = () => (
  <View>
    <TextRow
      leading={<Icon24Pin color={g400} />}
      trailing={<Icon24ChevronRight color={g400} />}
      onPress={() => {}}
    >
      Москва
    </TextRow>
    <TextRow subtitle="Можно выбрать несколько" semibold leading={<Icon24Pin />} verticalAlign="flex-start">
      Где удобно встретиться, если специалист работает в другом районе
    </TextRow>
    <TextRow disabled leading={<Icon24Pin />}>
      Выбрать на карте
    </TextRow>
  </View>
);

export const SmallRows = () => (
  <View style={{ flexDirection: 'row', gap: 16 }}>
    <SmallTextRow leading={<Icon16Star color={warning500} />}>4,9</SmallTextRow>
    <SmallTextRow leading={<Icon16MessageCircle />} semibold>
      128
    </SmallTextRow>
  </View>
);

export const Titles = () => (
  <View style={{ gap: 16 }}>
    <TitleRow noMargin>Ищем специалистов</TitleRow>
    <TitleRow noMargin subtitle="Обычно отвечают за час" trailing={<Icon24ChevronRight />}>
      Починить смеситель
    </TitleRow>
    <View style={{ flexDirection: 'row', gap: 8 }}>
      <TitleRow noMargin>Предложения</TitleRow>
      <DeprecatedHeading color="g400">4</DeprecatedHeading>
    </View>
  </View>
);

export const Link = () => (
  <Typography>
    Продолжая, вы принимаете{' '}
    <Typography font="BodyMSemiBold" color="veltoBrand" onPress={() => {}}>
      условия сервиса
    </Typography>
  </Typography>
);
