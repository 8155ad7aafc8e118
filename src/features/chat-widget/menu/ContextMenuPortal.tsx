import { createContext, type ReactNode, useState } from 'react';

/** Draws something above all screens, or nothing any more. */
export const ContextMenuPortalContext = createContext<(menu: ReactNode) => void>(() => {});

/** Stands around all screens: the menu of a message covers more than its chat. */
export function ContextMenuPortalProvider({ children }: { children: ReactNode }) {
  const [menu, setMenu] = useState<ReactNode>(null);
  return (
    <ContextMenuPortalContext value={setMenu}>
      {children}
      {menu}
    </ContextMenuPortalContext>
  );
}
