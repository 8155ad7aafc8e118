import { useQueryClient } from '@tanstack/react-query';
import { type ReactNode, useEffect } from 'react';
import { createContextStore } from '@core/contextStore';
import type { AuthParams } from '../authParams';
import type { StrategyType } from '../strategy/strategiesConfig';
import { type AuthEvent, getAuthFlowScreen, getAuthFlowType, saveAuthFlowType } from './savedAuthFlow';

export type AuthAppContextValue = {
  /** The saved flow hasn't been read yet. */
  isLoading: boolean;
  /** The screen that continues a sign-in interrupted before this launch. */
  initialRoute?: string;
  authEvent?: AuthEvent;
  authStrategyType?: StrategyType;
  authParams: AuthParams;
  /** Completes a sign-in. Everything loaded for a visitor is reloaded before the promise resolves. */
  onAuthorizationFinish: (event: AuthEvent) => Promise<void>;
  setAuthStrategyType: (type: StrategyType) => void;
};

const AuthAppContext = createContextStore<AuthAppContextValue>('AuthAppContext', 'Empty AuthAppContext');

/** The component only renders again when the part it selects changes. Select an existing part, not a new object. */
export const useAuthAppContext = AuthAppContext.usePart;

function SavedFlow(): null {
  const change = AuthAppContext.useChange();
  useEffect(() => {
    void Promise.all([getAuthFlowType(), getAuthFlowScreen()]).then(([type, screen]) =>
      change((state) => ({
        ...state,
        authEvent: state.authEvent ?? type ?? undefined,
        initialRoute: screen ?? undefined,
        isLoading: false,
      })),
    );
  }, [change]);
  return null;
}

function CurrentAuthParams({ authParams }: { authParams: AuthParams }): null {
  const change = AuthAppContext.useChange();
  useEffect(
    () => change((state) => (state.authParams === authParams ? state : { ...state, authParams })),
    [change, authParams],
  );
  return null;
}

export function AuthAppProvider({ authParams, children }: { authParams: AuthParams; children: ReactNode }) {
  const queryClient = useQueryClient();
  return (
    <AuthAppContext.Provider
      initial={(change) => ({
        isLoading: true,
        authParams,
        async onAuthorizationFinish(authEvent) {
          change((state) => ({ ...state, authEvent }));
          void saveAuthFlowType(authEvent);
          await queryClient.invalidateQueries();
        },
        setAuthStrategyType: (authStrategyType) => change((state) => ({ ...state, authStrategyType })),
      })}
    >
      <SavedFlow />
      <CurrentAuthParams authParams={authParams} />
      {children}
    </AuthAppContext.Provider>
  );
}
