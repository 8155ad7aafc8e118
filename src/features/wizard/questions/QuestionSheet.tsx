import { useNavigation } from '@react-navigation/native';
import { type ComponentRef, type ReactNode, useRef } from 'react';
import { Keyboard, type StyleProp, type ViewStyle } from 'react-native';
import { usePersistCallback, useTimeStampedName } from '@core/hooks';
import {
  bottomSheetOptions,
  type Navigation,
  type PortalEntry,
  removeScreenByName,
  ScreenPortal,
} from '@libs/navigation';
import { ContentSheet } from '@libs/uikit-rn';

export type SheetName = PortalEntry['name'];

/** A name for a sheet of this question, and what opens it. */
export function useQuestionSheet(prefix: string) {
  const navigation = useNavigation<Navigation>();
  const name = useTimeStampedName(prefix);
  const open = () => {
    Keyboard.dismiss();
    // A second tap finds the sheet open. So this needs no guard, which would ignore a tap soon after another sheet.
    navigation.navigate(name);
  };
  return { name, open };
}

/** What is in the sheet gets what closes it. */
type SheetContent = (close: () => void) => ReactNode;

type QuestionSheetProps = {
  /** From `useQuestionSheet`. */
  name: SheetName;
  /** Called when it has closed, whether by a button or not. */
  onClosed?: () => void;
  style?: StyleProp<ViewStyle>;
  children: SheetContent;
};

/**
 * A sheet above the questionnaire, as high as its content. It stays open while new answers draw its question anew, and
 * goes with its question.
 */
export const QuestionSheet = ({ name, onClosed, style, children }: QuestionSheetProps) => (
  <ScreenPortal name={name} options={bottomSheetOptions}>
    {({ navigation }) => (
      <Sheet
        style={style}
        onClosed={() => {
          // By its name: going back could take the questionnaire along, or the next sheet.
          navigation.dispatch(removeScreenByName(name));
          onClosed?.();
        }}
      >
        {children}
      </Sheet>
    )}
  </ScreenPortal>
);

type SheetProps = {
  onClosed: () => void;
  style: StyleProp<ViewStyle>;
  children: SheetContent;
};

function Sheet({ onClosed, style, children }: SheetProps) {
  const sheet = useRef<ComponentRef<typeof ContentSheet>>(null);
  const close = usePersistCallback(() => sheet.current?.close());
  return (
    <ContentSheet ref={sheet} contentStyle={style} onClosed={onClosed}>
      {children(close)}
    </ContentSheet>
  );
}
