import { Image, View } from 'react-native';
import {
  AnnouncedHeading,
  createStyleSheet,
  DeprecatedTypography,
  EmptyListingImage,
  useStyleSheet,
} from '@libs/uikit-rn';
import { ForbiddenServiceInfo } from '../ForbiddenServiceInfo';
import { useTolmShareableData } from './TolmShareableContext';

/** Shown instead of the list while it is empty. */
export function EmptyState() {
  const styles = useStyleSheet(sheet);
  const { loading, suggestionsHaveBeenShown, forbiddenServiceError } = useTolmShareableData();
  if (forbiddenServiceError)
    return <ForbiddenServiceInfo error={forbiddenServiceError} style={styles.refusal} />;
  if (loading || !suggestionsHaveBeenShown) return null;
  return (
    <View testID="tolm_empty_state" style={styles.nothing}>
      <Image source={EmptyListingImage} style={styles.picture} />
      <AnnouncedHeading>Ничего не нашлось</AnnouncedHeading>
      <DeprecatedTypography size="l" color="g450" style={styles.text}>
        Попробуйте поискать по-другому
      </DeprecatedTypography>
    </View>
  );
}

const sheet = createStyleSheet(({ theme: { spaces } }) => ({
  refusal: { marginTop: spaces[20] },
  nothing: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  picture: { width: 128, height: 128, marginBottom: spaces[4] },
  text: { textAlign: 'center', marginTop: spaces[2] },
}));
