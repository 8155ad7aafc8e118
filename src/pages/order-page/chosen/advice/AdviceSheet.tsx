import type { ReactNode } from 'react';
import { SheetScreen } from '@libs/navigation';
import {
  bottomSheetHandleStyles,
  Button,
  createStyleSheet,
  useBottomPadding,
  useStyleSheet,
} from '@libs/uikit-rn';

/** A sheet with an article. */
export function AdviceSheet({ children }: { children: ReactNode }) {
  const styles = useStyleSheet(sheet);
  const paddingBottom = useBottomPadding();
  return (
    <SheetScreen
      isScrollable // on small screens
      handleStyle={bottomSheetHandleStyles.absolute}
      contentStyle={[styles.content, { paddingBottom }]}
    >
      {(close) => (
        <>
          {children}
          <Button color="g200" onPress={close}>
            Понятно
          </Button>
        </>
      )}
    </SheetScreen>
  );
}

const sheet = createStyleSheet(({ theme: { spaces } }) => ({
  content: { paddingTop: spaces[10], paddingHorizontal: spaces[6] },
}));
