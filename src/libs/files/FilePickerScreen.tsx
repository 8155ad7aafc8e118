import type { ComponentProps } from 'react';
import { logger } from '@core/logger';
import { bottomSheetOptions, type PortalEntry, removeScreenByName, ScreenPortal } from '@libs/navigation';
import { FilePicker } from './FilePicker';

type FilePickerScreenProps = Omit<ComponentProps<typeof FilePicker>, 'logger' | 'onClosed'> & {
  /** The name from `useOwnSheet`. */
  name: PortalEntry['name'];
};

/** A file picker for the widget that declares it. Its screen is removed when it has finished. */
export const FilePickerScreen = ({ name, ...picker }: FilePickerScreenProps) => (
  <ScreenPortal name={name} options={bottomSheetOptions}>
    {({ navigation }) => (
      <FilePicker
        logger={logger}
        {...picker}
        onClosed={() => navigation.dispatch(removeScreenByName(name))}
      />
    )}
  </ScreenPortal>
);
