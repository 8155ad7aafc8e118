import { useState } from 'react';
import { Button } from '../button/Button';
import { Typography } from '../text/Typography';
import { PermissionError, type PermissionErrorState } from './PermissionError';
import { PermissionPopup } from './PermissionPopup';
import { Popup } from './Popup';

export function Plain() {
  const [visible, setVisible] = useState(false);
  const close = () => setVisible(false);
  return (
    <>
      <Button color="g200" onPress={() => setVisible(true)}>
        Открыть
      </Button>
      <Popup aria-label="Удалить черновик?" visible={visible} onClose={close}>
        <Typography font="HeadingS">Удалить черновик?</Typography>
        <Button color="g500" onPress={close} style={{ marginTop: 24 }}>
          Удалить
        </Button>
      </Popup>
    </>
  );
}

export function Permission() {
  const [state, setState] = useState<PermissionErrorState>(PermissionError.none);
  const close = () => setState(PermissionError.none);
  return (
    <>
      <Button color="g200" onPress={() => setState(PermissionError.gallery)}>
        Прикрепить фото
      </Button>
      <PermissionPopup errorState={state} onAllow={close} onDismiss={close} />
    </>
  );
}
