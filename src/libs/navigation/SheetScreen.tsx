import { useNavigation, useRoute } from '@react-navigation/native';
import { type ComponentProps, type ComponentRef, type ReactNode, useRef } from 'react';
import { usePersistCallback } from '@core/hooks';
import { ContentSheet } from '@libs/uikit-rn';
import type { Navigation } from './screenProps';
import { removeScreenByKey } from './stackRouter';

/**
 * Removes the calling screen from the stack, and no other. Going back would take the screen below along if the calling
 * one has gone meanwhile.
 */
export function useScreenRemoval(): () => void {
  const navigation = useNavigation<Navigation>();
  const { key } = useRoute();
  return usePersistCallback(() => navigation.dispatch(removeScreenByKey(key)));
}

type SheetScreenProps = Omit<ComponentProps<typeof ContentSheet>, 'ref' | 'children'> & {
  /** Called when it has closed, whether by a button or not. */
  onClosed?: () => void;
  /** What is in the sheet gets what closes it. */
  children: (close: () => void) => ReactNode;
};

/** What a screen with `bottomSheetOptions` shows: a sheet as high as its content. The screen goes when it has closed. */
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
