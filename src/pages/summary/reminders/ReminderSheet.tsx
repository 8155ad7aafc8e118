import { type ComponentRef, type ReactNode, useRef } from 'react';
import { View } from 'react-native';
import { useTakesTaps } from '@core/hooks';
import {
  BottomBar,
  Button,
  ButtonsGroup,
  ContentSheet,
  createStyleSheet,
  DeprecatedHeading,
  useStyleSheet,
  useWindowInsets,
} from '@libs/uikit-rn';
import { stackingContextConfig } from '../layout';

type ReminderSheetProps = {
  title: string;
  goOnLabel: string;
  onGoOn: () => void;
  /** Also called if the sheet is pulled down. */
  onGoWithCleanStart: () => void;
  children?: ReactNode;
};

/** Asks whether to continue with what already exists or to start a new order. */
export function ReminderSheet({
  title,
  goOnLabel,
  onGoOn,
  onGoWithCleanStart,
  children,
}: ReminderSheetProps) {
  const styles = useStyleSheet(sheetStyles);
  const { additionalBottom } = useWindowInsets();
  const takesTaps = useTakesTaps(); // beginning anew deletes the draft
  const sheet = useRef<ComponentRef<typeof ContentSheet>>(null);
  const choice = useRef(onGoWithCleanStart);
  /** Acts once the sheet has closed, so that it doesn't disappear abruptly. */
  const choose = (action: () => void) => () => {
    choice.current = action;
    sheet.current?.close();
  };
  return (
    <ContentSheet
      ref={sheet}
      isScrollable // a draft may have many answers
      closesOnBack={false} // going back leaves the summary without a choice
      containerStyle={styles.layer}
      onClosed={() => choice.current()}
    >
      <View style={styles.content}>
        <DeprecatedHeading size="m" color="g500" style={styles.title}>
          {title}
        </DeprecatedHeading>
        {children}
      </View>
      <BottomBar additionalInsetBottom={additionalBottom}>
        <ButtonsGroup>
          <Button color="g100" disabled={!takesTaps} onPress={choose(onGoWithCleanStart)}>
            Новый заказ
          </Button>
          <Button color="veltoBrand" onPress={choose(onGoOn)}>
            {goOnLabel}
          </Button>
        </ButtonsGroup>
      </BottomBar>
    </ContentSheet>
  );
}

const sheetStyles = createStyleSheet(({ theme: { grids, spaces } }) => ({
  layer: { zIndex: stackingContextConfig.bottomSheet },
  content: {
    paddingTop: spaces[2],
    paddingBottom: spaces[4],
    paddingHorizontal: grids.containerHorizontalText,
  },
  title: { marginBottom: spaces[4] },
}));
