import type { ComponentProps } from 'react';
import { bottomSheetOptions, type PortalEntry, ScreenPortal, SheetScreen } from '@libs/navigation';

export type SheetName = PortalEntry['name'];

type QuestionSheetProps = ComponentProps<typeof SheetScreen> & {
  /** The name from `useOwnSheet`. */
  name: SheetName;
};

/**
 * A sheet on top of the questionnaire, as high as its content. It stays open when new answers update its question,
 * and closes when the question disappears.
 */
export const QuestionSheet = ({ name, ...sheet }: QuestionSheetProps) => (
  <ScreenPortal name={name} options={bottomSheetOptions}>
    {() => <SheetScreen {...sheet} />}
  </ScreenPortal>
);
