import { View } from 'react-native';
import { Button } from '../button/Button';
import { ButtonsGroup } from '../button/ButtonsGroup';
import { BottomBar } from './BottomBar';

export const AtTheFoot = () => (
  <View style={{ height: 240 }}>
    <BottomBar>
      <ButtonsGroup>
        <Button color="g200" style={{ flex: 1 }}>
          Назад
        </Button>
        <Button color="veltoBrand" style={{ flex: 2 }}>
          Дальше
        </Button>
      </ButtonsGroup>
    </BottomBar>
  </View>
);
