import { View } from 'react-native';
import { Button } from '../button/Button';
import { ActionToastWithCancel } from './ActionToastWithCancel';
import { designs } from './designs';
import { hideToast, showToast, type ToastDesign } from './toastApi';

/** The toast comes from the top edge. */
export const Designs = () => (
  <View style={{ gap: 8 }}>
    {(Object.keys(designs) as ToastDesign[]).map((design) => (
      <Button
        key={design}
        color="g200"
        onPress={() => showToast('Кажется, нет интернета. Проверьте сеть и попробуйте ещё раз', { design })}
      >
        {design}
      </Button>
    ))}
  </View>
);
export const WithCancel = () => (
  <Button
    color="g200"
    onPress={() =>
      showToast(
        <ActionToastWithCancel cancel={() => {}}>
          Убрали заказ. Теперь он будет храниться в вашем профиле
        </ActionToastWithCancel>,
      )
    }
  >
    Убрать заказ
  </Button>
);
export const Staying = () => (
  <View style={{ gap: 8 }}>
    <Button
      color="g200"
      onPress={() => showToast('Останется, пока не уберут', { permanent: true, withBlocking: true })}
    >
      Показать
    </Button>
    <Button color="g100" onPress={hideToast}>
      Убрать
    </Button>
  </View>
);
