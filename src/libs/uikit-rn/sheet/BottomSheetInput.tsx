import { BottomSheetTextInput } from '@gorhom/bottom-sheet';
import { Platform } from 'react-native';
import { Input } from '../input/Input';
import type { InputProps } from '../input/inputProps';

/** Reports the keyboard to the sheet. Browsers have none. */
const SheetTextInput =
  Platform.OS === 'web' ? undefined : (BottomSheetTextInput as InputProps['InputComponent']);

/** The kit's text field inside a sheet, which then makes room for the keyboard. */
export const BottomSheetInput = (props: InputProps) => <Input {...props} InputComponent={SheetTextInput} />;
