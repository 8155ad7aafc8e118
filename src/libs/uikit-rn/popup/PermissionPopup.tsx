import { useState } from 'react';
import { Button } from '../button/Button';
import { ButtonsGroup } from '../button/ButtonsGroup';
import { DeprecatedHeading } from '../text/DeprecatedHeading';
import { DeprecatedTypography } from '../text/DeprecatedTypography';
import { PermissionError, type PermissionErrorState } from './PermissionError';
import { Popup } from './Popup';

type PermissionPopupProps = {
  /** Shown unless it is `PermissionError.none`. */
  errorState: PermissionErrorState;
  onAllow: () => void;
  onDismiss: () => void;
};

/** Explains which permission is missing, and opens the settings. */
export function PermissionPopup({ errorState, onAllow, onDismiss }: PermissionPopupProps) {
  const isVisible = errorState !== PermissionError.none;
  // Keeps the text while the popup slides out.
  const [shown, setShown] = useState(errorState);
  if (isVisible && errorState !== shown) setShown(errorState);
  return (
    <Popup aria-label={shown.title} visible={isVisible} onClose={onDismiss}>
      <DeprecatedHeading size="m" color="g500">
        {shown.title}
      </DeprecatedHeading>
      <DeprecatedTypography size="l" color="g500" style={{ marginVertical: 24 }}>
        {shown.subtitle}
      </DeprecatedTypography>
      <ButtonsGroup>
        <Button color="g200" onPress={onDismiss}>
          Позже
        </Button>
        <Button color="veltoBrand" onPress={onAllow}>
          Разрешить
        </Button>
      </ButtonsGroup>
    </Popup>
  );
}
