import { View } from 'react-native';
import { Button } from '../button/Button';
import { ButtonsGroup } from '../button/ButtonsGroup';
import { BottomBar } from './BottomBar';

export const AtTheFoot = () => (
  <View style={{ height: 240 }}>
    <BottomBar>
      <ButtonsGroup>
        <Button color="g200">Назад</Button>
        <Button color="veltoBrand" style={{ flexGrow: 2 }}>
          Дальше
        </Button>
      </ButtonsGroup>
    </BottomBar>
  </View>
);
