import { bottomSheetOptions, type RootNavigator, SCREENS } from '@libs/navigation';
import { ProfileInfoList } from './ProfileInfoList';

export const createProfileInfoListStack = (Stack: RootNavigator) => (
  <Stack.Screen
    name={SCREENS.PROFILE.FULL_INFO_LIST}
    getComponent={() => ProfileInfoList}
    options={bottomSheetOptions}
  />
);
