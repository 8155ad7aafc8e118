import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { Empty } from '../empty/Empty';
import { TryAgain, type TryAgainProps } from '../unknown-error/TryAgain';
import { Loader } from './Loader';

type WhenLoadedProps<Data> = {
  query: { data: Data | undefined; isError: boolean; isFetching: boolean; refetch: () => Promise<unknown> };
  /** In place of the ring: a skeleton, say. */
  waiting?: ReactNode;
  /** How the failure looks. */
  failure?: Omit<TryAgainProps, 'onPress' | 'isTrying'>;
  children: (data: Data) => ReactNode;
};

/** What a query is awaited for. Once it is there it stays, even if fetching it anew fails. */
export function WhenLoaded<Data>({ query, waiting, failure, children }: WhenLoadedProps<Data>): ReactNode {
  const { data, isError, isFetching, refetch } = query;
  if (data !== undefined) return children(data);
  if (isError) return <TryAgain {...failure} isTrying={isFetching} onPress={() => void refetch()} />;
  return (
    waiting ?? (
      <Empty style={styles.filling}>
        <Loader color="g450" />
      </Empty>
    )
  );
}

const styles = StyleSheet.create({ filling: { flex: 1 } });
