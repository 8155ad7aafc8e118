import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { Empty } from '../empty/Empty';
import { TryAgain, type TryAgainProps } from '../unknown-error/TryAgain';
import { Loader } from './Loader';
import { Waiting } from './Waiting';

type WhenLoadedProps<Data> = {
  query: { data: Data | undefined; isError: boolean; isFetching: boolean; refetch: () => Promise<unknown> };
  /** Shown instead of the spinner, for example a skeleton. */
  waiting?: ReactNode;
  /** Props for the error message. */
  failure?: Omit<TryAgainProps, 'onPress' | 'isTrying'>;
  children: (data: Data) => ReactNode;
};

/**
 * Shows the content that depends on a query, once it has loaded. It stays visible even if a later refetch fails.
 */
export function WhenLoaded<Data>({ query, waiting, failure, children }: WhenLoadedProps<Data>): ReactNode {
  const { data, isError, isFetching, refetch } = query;
  if (data !== undefined) return children(data);
  if (isError) return <TryAgain {...failure} isTrying={isFetching} onPress={() => void refetch()} />;
  return (
    waiting ?? (
      <Waiting style={styles.filling}>
        <Empty style={styles.filling}>
          <Loader color="g450" />
        </Empty>
      </Waiting>
    )
  );
}

const styles = StyleSheet.create({ filling: { flex: 1 } });
