import type { ReviewAuthLinkPayload } from '@entities/review';
import {
  BottomBar,
  ButtonSizes,
  createStyleSheet,
  useEmptyBottomBarHeight,
  useStyleSheet,
} from '@libs/uikit-rn';
import { ReviewScreenReadyButton } from './ReviewScreenReadyButton';

export const useReviewScreenFooterHeight = () => ButtonSizes.m.height + useEmptyBottomBarHeight(0);

export function ReviewScreenFooter({ linkPayload }: { linkPayload: ReviewAuthLinkPayload }) {
  const styles = useStyleSheet(sheet);
  return (
    <BottomBar style={styles.footer}>
      <ReviewScreenReadyButton linkPayload={linkPayload} />
    </BottomBar>
  );
}

const sheet = createStyleSheet(({ theme: { colors, spaces } }) => ({
  footer: { paddingHorizontal: spaces[6], backgroundColor: colors.g100 },
}));
