import { View } from 'react-native';
import { Icon16Check, Icon16Close, Icon24ArrowRight, Icon24Plus } from '../icons';
import { TOKENS } from '../tokens';
import { Button } from './Button';
import { ButtonsGroup } from './ButtonsGroup';

const { g100 } = TOKENS.colors;

export const Colours = () => (
  <ButtonsGroup flexDirection="column">
    <Button color="veltoBrand">Опубликовать</Button>
    <Button color="g500">Создать заказ</Button>
    <Button color="g200">Вернуться на главную</Button>
    <Button color="g100">Не сейчас</Button>
    <Button color="error500">Перезагрузить</Button>
  </ButtonsGroup>
);

export const States = () => (
  <ButtonsGroup>
    <Button color="veltoBrand" disabled>
      Дальше
    </Button>
    <Button color="veltoBrand" loading>
      Дальше
    </Button>
  </ButtonsGroup>
);

export const Sizes = () => (
  <View style={{ flexDirection: 'row', flexWrap: 'wrap', gap: 8, alignItems: 'center' }}>
    <Button color="g200" size="s">
      Все отзывы
    </Button>
    <Button color="g200" size="s">
      Ещё 12 услуг
    </Button>
    <Button color="g200" size="s" iconOnly aria-label="Добавить">
      <Icon24Plus />
    </Button>
    <Button color="g200" size="xs" iconOnly aria-label="Убрать">
      <Icon16Close />
    </Button>
  </View>
);

export const Contents = () => (
  <ButtonsGroup flexDirection="column">
    <Button color="g500" leading={<Icon24Plus color={g100} />}>
      Добавить услугу
    </Button>
    <Button
      color="g500"
      fullWidth
      trailing={<Icon24ArrowRight color={g100} />}
      subtitle="Осталось два вопроса"
    >
      Дальше
    </Button>
    <Button color="g200" titleNumberOfLines={1} trailing={<Icon16Check />}>
      Слишком длинная надпись, которая не помещается
    </Button>
  </ButtonsGroup>
);
