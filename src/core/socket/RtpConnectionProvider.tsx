import { type ReactNode, useEffect } from 'react';
import { createContextStore } from '../contextStore';
import { usePersistCallback } from '../hooks/usePersistCallback';
import { makeConnection, type RtpConnectionContext } from './connection';
import { initRtp, rtp } from './rtpClient';

const connection = createContextStore<RtpConnectionContext>('RtpConnectionContext');

/** The component only renders again when the part it selects changes. */
export const useRtpConnectionSelector = connection.usePart;

type Props = {
  children?: ReactNode;
  /** Called when the socket hasn't opened in time. */
  onConnectionTimeout?: () => void;
  /** Calls `listener` when another account signs in. Returns a function that removes it. */
  onAccountChanged: (listener: () => void) => () => void;
};

function AccountChanges({ onAccountChanged }: Pick<Props, 'onAccountChanged'>) {
  const initConnection = useRtpConnectionSelector((context) => context.initConnection);
  useEffect(() => onAccountChanged(() => void initConnection()), [initConnection, onAccountChanged]);
  return null;
}

export function RtpConnectionProvider({ children, onConnectionTimeout, onAccountChanged }: Props) {
  const getOnTimeout = usePersistCallback(() => onConnectionTimeout);
  return (
    <connection.Provider initial={(set) => makeConnection({ rtp, initRtp, getOnTimeout }, set)}>
      {children}
      <AccountChanges onAccountChanged={onAccountChanged} />
    </connection.Provider>
  );
}
