import { BottomSheetTextInput } from '@gorhom/bottom-sheet';
import { Platform } from 'react-native';
import { Input } from '../input/Input';
import type { InputProps } from '../input/inputProps';

/** Tells the sheet about the keyboard. Browsers have none. */
const SheetTextInput =
  Platform.OS === 'web' ? undefined : (BottomSheetTextInput as InputProps['InputComponent']);

/** The kit's text field for use inside a sheet, which makes room for the keyboard. */
export const BottomSheetInput = (props: InputProps) => <Input {...props} InputComponent={SheetTextInput} />;
