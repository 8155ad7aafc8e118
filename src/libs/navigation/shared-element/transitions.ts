// Decides which elements move between two screens, and when. At rest, an element is only an entry in a list.
import { createContext, type ReactElement, useContext } from 'react';
import type { StyleProp, TextStyle, ViewProps, ViewStyle } from 'react-native';
import { Easing, makeMutable, type SharedValue, withTiming } from 'react-native-reanimated';
import type { GalleryPreview } from '@libs/uikit-rn';
import { type Place, placesIn, type Rectangle } from './measurePlaces';

/**
 * Runs on the UI thread in every frame. `position` goes from 0 (the element's own place) to 1 (its place on the
 * other screen).
 */
export type TransitionStyle = (flight: {
  position: number;
  startPositionSize: Rectangle;
  endPositionSize: Rectangle;
  insetsTop: number;
}) => TextStyle;

type Direction = 'opening' | 'closing';
type ElementTransition = { direction: Direction; state: 'inProgress' | 'completed' };

export type SharedElementProps = Pick<ViewProps, 'aria-hidden' | 'testID'> & {
  /** The same on both screens. */
  id: string;
  /** The screen that contains the element. */
  routeKey: string;
  /** Distinguishes elements with the same ID. */
  tag?: string;
  /** Elements with the same ID are drawn in this order. Those without a number are drawn on top. */
  ordinal?: number;
  /**
   * Applies the transition style to the child itself instead of a view around it. The child must pass on its `ref`
   * and `style`.
   */
  isDirect?: boolean;
  transitionStyle: TransitionStyle;
  /** Applied to a child inside that view, which must also pass on its `ref` and `style`. */
  childTransitionStyle?: TransitionStyle;
  onTransition?: (now: ElementTransition) => void;
  /** The picture that the element shows. */
  picture?: GalleryPreview;
  style?: StyleProp<ViewStyle>;
  children: ReactElement<{ style?: StyleProp<TextStyle> }>;
};

type Registered = {
  getProps: () => SharedElementProps;
  getView: () => Element;
  setIsAway: (isAway: boolean) => void;
};

/** One moving element, drawn as it looks on the screen being left. */
export type Traveller = { element: SharedElementProps; start: Place; end: Place };

type Layer = { view: Element; draw: (travellers: Traveller[]) => void };
type Departure = {
  direction: Direction;
  ids: string[];
  /** The keys of the screen that is opening or closing, and of those inside it. */
  own: string[];
  /** The same for the screen below. */
  below: string[];
};
type Flight = {
  /** The screen that is opening or closing. */
  routeKey: string;
  direction: Direction;
  away: Registered[];
};

export const standardTiming = { duration: 300, easing: Easing.inOut(Easing.ease) };

type Findable = { getProps: () => Pick<SharedElementProps, 'id' | 'routeKey' | 'ordinal'> };

/** The elements present on both screens, from bottom to top. A screen nested in another has its own key. */
export function matchElements<Element extends Findable>(
  elements: Element[],
  ids: string[],
  [from, to]: [from: string[], to: string[]],
): { leaving: Element[]; arriving: Element[] }[] {
  const height = (element: Element) => element.getProps().ordinal ?? Number.MAX_VALUE;
  const candidates = elements
    .filter((element) => ids.includes(element.getProps().id))
    .toSorted((one, other) => height(one) - height(other));
  const find = (id: string, routeKeys: string[]) =>
    candidates.filter((element) => {
      const props = element.getProps();
      return props.id === id && routeKeys.includes(props.routeKey);
    });
  return ids
    .map((id) => ({ leaving: find(id, from), arriving: find(id, to) }))
    .filter(({ leaving, arriving }) => leaving.length > 0 && arriving.length > 0);
}

export function makeTransitions() {
  const elements = new Set<Registered>();
  const progress = makeMutable(0);
  const settled = makeMutable(0);
  let settledCount = 0;
  let layer: Layer | undefined;
  let flight: Flight | undefined;

  const tell = ({ away, direction }: Flight, state: ElementTransition['state']) => {
    for (const element of away) element.getProps().onTransition?.({ direction, state });
  };

  /** Ends this screen's transition, if there is one, wherever its elements are. */
  function land(routeKey: string): void {
    if (flight?.routeKey !== routeKey) return;
    const landed = flight;
    flight = undefined;
    layer?.draw([]);
    for (const each of landed.away) each.setIsAway(false);
    tell(landed, 'completed');
  }

  /** Starts a transition. Returns whether the lowest element, which carries the others, is moving. */
  function takeOff({ direction, ids, own, below }: Departure): boolean {
    if (flight) land(flight.routeKey);
    const matches = matchElements([...elements], ids, direction === 'opening' ? [below, own] : [own, below]);
    if (!layer || matches.length === 0) return false;
    const placeOf = placesIn(layer.view);
    const travellers = matches.flatMap(({ leaving, arriving }) => {
      const end = placeOf(arriving[0]!.getView());
      return leaving.map((each) => ({ element: each.getProps(), start: placeOf(each.getView()), end }));
    });
    const away = matches.flatMap(({ leaving, arriving }) => [...leaving, ...arriving]);
    flight = { routeKey: own[0]!, direction, away };
    // Start together with the cards, however long it takes to draw the elements.
    progress.set(0);
    progress.set(withTiming(1, standardTiming));
    // React draws and hides them in the same update, so that no element is missing in any frame.
    layer.draw(travellers);
    for (const each of away) each.setIsAway(true);
    tell(flight, 'inProgress');
    return travellers[0]!.element.id === ids[0];
  }

  /** Sends this screen's moving elements in this direction. Returns false if there are none. */
  function turn(routeKey: string, direction: Direction): boolean {
    if (flight?.routeKey !== routeKey) return false;
    progress.set(withTiming(direction === flight.direction ? 1 : 0, standardTiming));
    return true;
  }

  return {
    elements,
    progress,
    settled,
    settle(): void {
      settledCount += 1;
      settled.set(settledCount);
    },
    findPicture: (id: string | undefined): GalleryPreview | undefined =>
      [...elements].map((element) => element.getProps()).find((props) => props.id === id && props.picture)
        ?.picture,
    setLayer(next: Layer | undefined): void {
      layer = next;
    },
    takeOff,
    turn,
    land,
  };
}

type Transitions = ReturnType<typeof makeTransitions>;

/** Without a provider, elements stay where they are. */
export const TransitionsContext = createContext<Transitions | null>(null);

const never = makeMutable(0);

/**
 * Changes, on the UI thread, whenever a screen with shared elements has opened, or has closed before it could. If
 * you block touches while another screen opens, this tells you when to allow them again.
 */
export const useTransitionSettled = (): SharedValue<number> =>
  useContext(TransitionsContext)?.settled ?? never;
