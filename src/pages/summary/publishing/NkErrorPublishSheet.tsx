import { StyleSheet } from 'react-native';
import { useVeltoNavigation } from '@libs/navigation';
import { BottomSheetWrapper, TOKENS, useBottomSheetDynamicSnapPoints } from '@libs/uikit-rn';
import { ButtonContent } from './ButtonContent';
import { ErrorPublish } from './ErrorPublish';

const { g100 } = TOKENS.colors;

type NkErrorPublishSheetProps = {
  header: string;
  text: string;
  /** Called when the customer closes the sheet to stay on the summary. */
  onClosed?: () => void;
};

/** Explains why an existing order can't be published. */
export function NkErrorPublishSheet({ header, text, onClosed }: NkErrorPublishSheetProps) {
  const { goBack } = useVeltoNavigation();
  const { animatedSnapPoints, animatedHandleHeight, animatedContentHeight, handleContentLayout } =
    useBottomSheetDynamicSnapPoints(['CONTENT_HEIGHT']);
  return (
    <BottomSheetWrapper
      snapPoints={animatedSnapPoints}
      handleHeight={animatedHandleHeight}
      contentHeight={animatedContentHeight}
      handleComponent={null}
      backgroundStyle={styles.ground}
      onClosed={onClosed}
    >
      <ButtonContent
        interceptPress={false}
        backgroundColor={g100}
        onLayout={handleContentLayout}
        style={styles.content}
      >
        <ErrorPublish title={header} description={text} onGoToMainScreen={() => goBack()} />
      </ButtonContent>
    </BottomSheetWrapper>
  );
}

const styles = StyleSheet.create({
  ground: { backgroundColor: g100 },
  content: { position: 'absolute', width: '100%', boxShadow: 'none' },
});
