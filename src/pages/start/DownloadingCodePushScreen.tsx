import { View } from 'react-native';
import { useDeferredTrue, useInvokeOnce } from '@core/hooks';
import { type ScreenProps, SCREENS } from '@libs/navigation';
import {
  Button,
  CircularProgress,
  createStyleSheet,
  Loader,
  Typography,
  useStyleSheet,
  useTheme,
  useWindowInsets,
} from '@libs/uikit-rn';
import { trackCodePushSkipped } from './trackCodePush';
import { useCodePush } from './useCodePush';

const PATIENCE = 15_000;

const useButtonTimeout = () => useDeferredTrue(true, { ms: PATIENCE });

const DownloadingProgress = ({ value }: { value: number }) => (
  <View style={useStyleSheet(sheet).progress}>
    <CircularProgress value={value} color="g200" />
  </View>
);

function SkipDownloadingButton({ onPress }: { onPress: () => void }) {
  const { spaces } = useTheme();
  const { bottom } = useWindowInsets();
  return (
    <View style={{ position: 'absolute', width: 200, bottom: bottom + spaces[4] }}>
      <Button color="g500" onPress={onPress}>
        В следующий раз
      </Button>
    </View>
  );
}

/** The first screen of a store build. Continues immediately unless there is an update to wait for. */
export function DownloadingCodePushScreen({ navigation }: ScreenProps) {
  const styles = useStyleSheet(sheet);
  const leave = useInvokeOnce(() => navigation.replace(SCREENS.ROOT.SPLASH_PAGE));
  const skip = useInvokeOnce(() => void trackCodePushSkipped().then(leave));
  const { progress, hasCodePush } = useCodePush(leave);
  const isLong = useButtonTimeout();
  const isSlow = useDeferredTrue(true, { ms: 300 }); // most launches find no update, so nothing should flash on screen
  return (
    <View style={styles.page}>
      {hasCodePush ? (
        <>
          <Typography color="g500" font="HeadingS" style={styles.title}>
            {isLong ? 'Это дольше,\nчем мы думали' : 'Загружаем\nобновления'}
          </Typography>
          <DownloadingProgress value={progress} />
          <Typography color="g450" font="BodyL">{`${progress}%`}</Typography>
          {isLong && <SkipDownloadingButton onPress={skip} />}
        </>
      ) : (
        isSlow && <Loader color="g450" />
      )}
    </View>
  );
}

const sheet = createStyleSheet(({ theme: { colors, spaces } }) => ({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: colors.g100 },
  title: { textAlign: 'center' },
  progress: { marginVertical: spaces[6] },
}));
