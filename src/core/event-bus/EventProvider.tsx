import { useQueryClient } from '@tanstack/react-query';
import { type Context, type ReactNode, useEffect, useState } from 'react';
import { type EventTable, makeEventTable } from './eventTable';
import type { QueryRegister } from './registerQuery';

export function buildEventProvider<Topics>(
  EventContext: Context<EventTable<Topics> | null>,
  { setDataForRegisterQueries, reregisterQueries }: QueryRegister<Topics>,
) {
  return function EventProvider({ children }: { children?: ReactNode }) {
    const queryClient = useQueryClient();
    const [table] = useState(makeEventTable<Topics>);
    useEffect(() => {
      const { subscribe, publish } = table;
      setDataForRegisterQueries({ queryClient, subscribe, publish });
      return reregisterQueries;
    }, [queryClient, table]);
    return <EventContext value={table}>{children}</EventContext>;
  };
}
