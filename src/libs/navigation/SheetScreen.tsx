import { useNavigation, useRoute } from '@react-navigation/native';
import { type ComponentProps, type ComponentRef, type ReactNode, useRef } from 'react';
import { usePersistCallback } from '@core/hooks';
import { ContentSheet } from '@libs/uikit-rn';
import { useNavigationCommonContext } from './navigationGuard';
import type { Navigation } from './screenProps';
import { removeScreenByKey } from './stackRouter';

/**
 * Removes only the calling screen from the stack. Going back would instead close the screen below if the calling
 * one is already gone.
 */
export function useScreenRemoval(): () => void {
  const navigation = useNavigation<Navigation>();
  const guard = useNavigationCommonContext();
  const { key } = useRoute();
  return usePersistCallback(() => {
    // A second tap on what has closed this screen must not open anything on the one below.
    if (navigation.isFocused()) guard.start();
    navigation.dispatch(removeScreenByKey(key));
  });
}

type SheetScreenProps = Omit<ComponentProps<typeof ContentSheet>, 'ref' | 'children'> & {
  /** Called when the sheet has closed, however it was closed. */
  onClosed?: () => void;
  /** Receives a function that closes the sheet. */
  children: (close: () => void) => ReactNode;
};

/**
 * The content of a screen with `bottomSheetOptions`: a sheet as high as its content. Once it has closed, the screen
 * is removed.
 */
export function SheetScreen({ onClosed, children, ...props }: SheetScreenProps) {
  const sheet = useRef<ComponentRef<typeof ContentSheet>>(null);
  const close = usePersistCallback(() => sheet.current?.close());
  const removeScreen = useScreenRemoval();
  return (
    <ContentSheet
      {...props}
      ref={sheet}
      onClosed={() => {
        removeScreen();
        onClosed?.();
      }}
    >
      {children(close)}
    </ContentSheet>
  );
}
