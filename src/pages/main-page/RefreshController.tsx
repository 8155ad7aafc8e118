import { type ComponentProps, useState } from 'react';
import { RefreshControl } from 'react-native-gesture-handler';
import { wait } from '@core/waiting';
import { useTheme, Vibro } from '@libs/uikit-rn';

/** How many milliseconds the spinner stays visible at least. */
const SHORTEST_REFRESH = 1000;

type RefreshControllerProps = Omit<
  ComponentProps<typeof RefreshControl>,
  'refreshing' | 'onRefresh' | 'progressViewOffset'
> & {
  topInset: number;
  onRefetch: () => unknown;
};

/** Refetches a list when it is pulled down. */
export function RefreshController({ topInset, onRefetch, ...props }: RefreshControllerProps) {
  const { colors } = useTheme();
  const [isRefreshing, setIsRefreshing] = useState(false);
  async function refresh(): Promise<void> {
    setIsRefreshing(true);
    await Promise.allSettled([onRefetch(), wait(SHORTEST_REFRESH)]);
    Vibro.play('success');
    setIsRefreshing(false);
  }
  return (
    <RefreshControl
      {...props}
      enabled
      colors={[colors.veltoBrand]}
      progressBackgroundColor={colors.g100}
      progressViewOffset={topInset}
      refreshing={isRefreshing}
      onRefresh={() => void refresh()}
    />
  );
}
