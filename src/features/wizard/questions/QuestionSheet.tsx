import { useNavigation } from '@react-navigation/native';
import type { ComponentProps } from 'react';
import { Keyboard } from 'react-native';
import { useTimeStampedName } from '@core/hooks';
import {
  bottomSheetOptions,
  type Navigation,
  type PortalEntry,
  ScreenPortal,
  SheetScreen,
} from '@libs/navigation';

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

type QuestionSheetProps = ComponentProps<typeof SheetScreen> & {
  /** From `useQuestionSheet`. */
  name: SheetName;
};

/**
 * A sheet above the questionnaire, as high as its content. It stays open while new answers draw its question anew, and
 * goes with its question.
 */
export const QuestionSheet = ({ name, ...sheet }: QuestionSheetProps) => (
  <ScreenPortal name={name} options={bottomSheetOptions}>
    {() => <SheetScreen {...sheet} />}
  </ScreenPortal>
);
