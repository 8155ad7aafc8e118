import { useDerivedValue } from 'react-native-reanimated';
import { useOrderScreenContext } from '../stage/orderScreenContext';
import { repliesMinHeight } from './repliesHeight';

export function useFlatListSettingsMinHeightForReplies() {
  const place = useOrderScreenContext(({ stage: { state } }) =>
    state.selectedSpec.stage === 'showWithoutAnimation'
      ? 'underSelectedSpecialist'
      : state.replies.showOptions.height,
  );
  const { containerHeight, containerHeightWithoutHeader, mainTitleHeight, prigsTitleHeight } =
    useOrderScreenContext(({ render }) => render);
  return useDerivedValue(() =>
    repliesMinHeight(place, {
      container: containerHeight.get(),
      containerWithoutHeader: containerHeightWithoutHeader.get(),
      mainTitle: mainTitleHeight.get(),
      prigsTitle: prigsTitleHeight.get(),
    }),
  );
}
