import type { ComponentProps } from 'react';
import { bottomSheetOptions, type PortalEntry, ScreenPortal, SheetScreen } from '@libs/navigation';

export type SheetName = PortalEntry['name'];

type QuestionSheetProps = ComponentProps<typeof SheetScreen> & {
  /** From `useOwnSheet`. */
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
