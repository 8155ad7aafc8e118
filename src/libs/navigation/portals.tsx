import type { RouteProp } from '@react-navigation/native';
import type { StackNavigationOptions } from '@react-navigation/stack';
import {
  type ComponentType,
  createContext,
  memo,
  type ReactNode,
  useEffect,
  useLayoutEffect,
  useState,
  useSyncExternalStore,
} from 'react';
import { usePersistCallback } from '@core/hooks';
import { useRequired } from '@core/requiredContext';
import type { Routes, SheetName } from './routeParams';
import type { ScreenProps } from './screenProps';

type PortalProps = ScreenProps<SheetName> & { route: RouteProp<Routes, SheetName> };

/** A sheet that is a route of the root stack while the widget that declares it is mounted. */
export type PortalEntry = { name: SheetName; options?: StackNavigationOptions } & (
  | { component: ComponentType<PortalProps>; children?: undefined }
  | { children: (props: PortalProps) => ReactNode; component?: undefined }
);
type Holder = {
  addScreen: (entry: PortalEntry, onAdded: () => void) => void;
  removeScreen: (entry: PortalEntry) => void;
};

const ScreenPortalContext = createContext<Holder | null>(null);

/** Collects the declared sheets and passes them to the navigator. */
export function ScreenPortalProvider({ children }: { children: (portals: PortalEntry[]) => ReactNode }) {
  const [portals, setPortals] = useState<PortalEntry[]>([]);
  const [waiting] = useState(() => new Set<() => void>());
  const [holder] = useState<Holder>(() => ({
    addScreen(entry, onAdded) {
      waiting.add(onAdded);
      setPortals((all) => [...all.filter(({ name }) => name !== entry.name), entry]);
    },
    removeScreen: (entry) => setPortals((all) => all.filter((each) => each !== entry)),
  }));
  // Runs after the navigator's own effects, so it knows the sheets by then.
  useEffect(() => {
    const added = [...waiting];
    waiting.clear();
    for (const tell of added) tell();
  });
  return <ScreenPortalContext value={holder}>{children(portals)}</ScreenPortalContext>;
}

type Draw = (props: PortalProps) => ReactNode;

/**
 * Stores a sheet's content, which may change with every letter typed into its widget. The navigator only sees
 * `draw`, which never changes, so that only an open sheet renders again.
 */
function holdContent(content: Draw | undefined) {
  const listeners = new Set<() => void>();
  const subscribe = (listener: () => void) => {
    listeners.add(listener);
    return () => void listeners.delete(listener);
  };
  const Content = (props: PortalProps) => useSyncExternalStore(subscribe, () => content)?.(props);
  return {
    draw: (props: PortalProps) => <Content {...props} />,
    change(next: Draw | undefined) {
      content = next;
      for (const listener of listeners) listener();
    },
  };
}

type ScreenPortalProps = PortalEntry & {
  /** Called once the sheet can be opened. */
  onAdded?: () => void;
};

/**
 * Declares a sheet. This renders the whole navigator, so where a sheet is rarely needed, declare it when it is first
 * opened.
 */
export const ScreenPortal = memo(function ScreenPortal({
  name,
  options,
  component,
  children,
  onAdded,
}: ScreenPortalProps) {
  const holder = useRequired(ScreenPortalContext, 'Unexpected empty ScreenPortal.Provider in tree');
  const [content] = useState(() => holdContent(children));
  const tellAdded = usePersistCallback(() => onAdded?.());
  useLayoutEffect(() => content.change(children), [content, children]);
  useLayoutEffect(() => {
    const entry: PortalEntry = { name, options, ...(component ? { component } : { children: content.draw }) };
    holder.addScreen(entry, tellAdded);
    return () => holder.removeScreen(entry);
  }, [holder, name, options, component, content, tellAdded]);
  return null;
});
