import { createContext, type ReactNode, useState } from 'react';

/** Draws something above all screens, or removes it. */
export const ContextMenuPortalContext = createContext<(menu: ReactNode) => void>(() => {});

/** Must surround all screens, because a message's menu covers more than its chat. */
export function ContextMenuPortalProvider({ children }: { children: ReactNode }) {
  const [menu, setMenu] = useState<ReactNode>(null);
  return (
    <ContextMenuPortalContext value={setMenu}>
      {children}
      {menu}
    </ContextMenuPortalContext>
  );
}
