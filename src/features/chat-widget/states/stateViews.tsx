// Default views shown instead of a chat's messages. The chat's options can replace them.
import { Button, Spinner, TOKENS } from '@libs/uikit-rn';
import type { EmptyStateProps, ErrorStateProps, StateViewProps } from '../core';
import { EmptyDrawing, ErrorDrawing } from './stateDrawings';
import { StateLayout } from './StateLayout';

export const LoadingState = (props: StateViewProps) => (
  <StateLayout {...props}>
    <Spinner width={32} height={32} color={TOKENS.colors.g450} />
  </StateLayout>
);

export const EmptyState = (props: EmptyStateProps) => <StateLayout {...props} Icon={EmptyDrawing} />;

export const ErrorState = ({ resetLabel, resetError, ...props }: ErrorStateProps) => (
  <StateLayout {...props} Icon={ErrorDrawing}>
    {resetError && resetLabel && (
      <Button size="s" color="g500" onPress={resetError}>
        {resetLabel}
      </Button>
    )}
  </StateLayout>
);
