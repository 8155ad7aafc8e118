import { View } from 'react-native';
import { CircularProgress } from '../progress/CircularProgress';
import { Skeleton } from '../skeleton/Skeleton';
import { Loader } from './Loader';
import { LoaderText } from './LoaderText';
import { Spinner } from './Spinner';
import { Waiting } from './Waiting';

const row = { flexDirection: 'row', alignItems: 'center', gap: 16 } as const;

export const Rings = () => (
  <View style={row}>
    <Loader />
    <Loader width={40} height={40} color="veltoBrand" />
    <Spinner />
    <Spinner width={40} height={40} />
  </View>
);
export const Progress = () => (
  <View style={row}>
    {[0, 25, 60, 100].map((value) => (
      <CircularProgress key={value} value={value} />
    ))}
  </View>
);
export const WaitingLine = () => <LoaderText />;
export const Skeletons = () => (
  <Waiting style={row}>
    <Skeleton style={{ width: 60, height: 80, borderRadius: 18 }} />
    <View style={{ gap: 8 }}>
      <Skeleton style={{ width: 180, height: 20, borderRadius: 10 }} />
      <Skeleton style={{ width: 110, height: 20, borderRadius: 10 }} />
    </View>
  </Waiting>
);
