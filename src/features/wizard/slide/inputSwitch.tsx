import {
  cloneElement,
  createContext,
  type ReactElement,
  type ReactNode,
  type Ref,
  type RefCallback,
  useContext,
  useId,
  useState,
  useSyncExternalStore,
} from 'react';
import { Keyboard, Platform, type TextInput } from 'react-native';
import { useMount } from '@core/hooks';
import { useRequired } from '@core/requiredContext';
import { StickyKeyboardBar } from '@libs/uikit-rn';
import { SLIDE_SWAP_TIME } from '../player/slideSwap';

/** The system only shows its bar above the keyboard for fields with this ID. */
export const WIZARD_INPUT_ACCESSORY_VIEW_ID = 'WizardInputAccessoryViewId';

type Field = { id?: string; input: TextInput };
type Neighbours = { up?: Field; down?: Field };

/** React Native also has this function, although its types don't include it. */
const placeOf = ({ input }: Field) => (input as unknown as Element).getBoundingClientRect();

/** The slide's fields in visual order. */
class InputSwitch {
  /** Keyed by the ID of the surrounding wrapper. */
  private readonly fields = new Map<string, Field>();
  private readonly listeners = new Set<() => void>();
  private neighbours: Neighbours = {};

  readonly subscribe = (listener: () => void) => {
    this.listeners.add(listener);
    return () => void this.listeners.delete(listener);
  };
  readonly getNeighbours = (): Neighbours => this.neighbours;

  readonly register = (wrapper: string, field: Field | null): void => {
    if (field) this.fields.set(wrapper, field);
    else this.fields.delete(wrapper);
  };
  readonly focus = (id: number | string): void =>
    [...this.fields.values()].find((field) => field.id === String(id))?.input.focus();
  readonly focusFirst = (): void => this.inOrder()[0]?.input.focus();

  /** Call it when the field in a wrapper is focused. */
  readonly update = (wrapper: string): void => {
    const fields = this.inOrder();
    const index = fields.findIndex((field) => field === this.fields.get(wrapper));
    this.neighbours = { up: fields[index - 1], down: fields[index + 1] };
    for (const listener of this.listeners) listener();
  };

  private inOrder(): Field[] {
    return [...this.fields.values()]
      .map((field) => ({ field, place: placeOf(field) }))
      .toSorted((a, b) => a.place.top - b.place.top || a.place.left - b.place.left)
      .map(({ field }) => field);
  }
}

export const SlideInputSwitchControllerContext = createContext<InputSwitch | null>(null);

/** Connects a slide's fields to a shared bar above the keyboard. */
export function SlideInputSwitchController({ children }: { children: ReactNode }) {
  const [inputs] = useState(() => new InputSwitch());
  return <SlideInputSwitchControllerContext value={inputs}>{children}</SlideInputSwitchControllerContext>;
}

/**
 * Opens the keyboard for a slide that only asks for one text. Questions added by an answer don't count: only a new
 * slide is focused automatically.
 */
export function useAutoFocusFirstInput(autoFocusFirstInput: boolean): void {
  const inputs = useContext(SlideInputSwitchControllerContext);
  useMount(() => {
    if (!autoFocusFirstInput) return undefined;
    // A keyboard that opens earlier makes the slide jump.
    const timer = setTimeout(() => inputs?.focusFirst(), SLIDE_SWAP_TIME);
    return () => clearTimeout(timer);
  });
}

type Focusable = { ref?: Ref<TextInput>; onFocus?: (...args: never[]) => void };

const joinRefs =
  <Value,>(...refs: (Ref<Value> | undefined)[]): RefCallback<Value> =>
  (value) => {
    for (const ref of refs)
      if (typeof ref === 'function') ref(value);
      else if (ref) ref.current = value;
  };

/** Registers the field inside it. Without a surrounding controller, the field isn't changed. */
export function SlideInputSwitchWrapper({
  id,
  children,
}: {
  id?: string;
  children: ReactElement<Focusable>;
}) {
  const inputs = useContext(SlideInputSwitchControllerContext);
  const wrapper = useId();
  const { ref, onFocus } = children.props;
  return cloneElement(children, {
    ref: joinRefs<TextInput>(ref, (input) => inputs?.register(wrapper, input && { id, input })),
    onFocus: (...args: never[]) => {
      onFocus?.(...args);
      inputs?.update(wrapper);
    },
  });
}

/** "Готово", and arrows to the previous and next fields. */
export function StickyKeyboardBarCoupledWithSlideInputSwitchController() {
  const inputs = useRequired(SlideInputSwitchControllerContext, 'SlideInputSwitchController is missing');
  const { up, down } = useSyncExternalStore(inputs.subscribe, inputs.getNeighbours);
  return (
    <StickyKeyboardBar
      inputAccessoryViewID={Platform.OS === 'ios' ? WIZARD_INPUT_ACCESSORY_VIEW_ID : undefined}
      withNavigationButtons={Boolean(up ?? down)}
      navigationButtonUpActive={Boolean(up)}
      navigationButtonDownActive={Boolean(down)}
      onPressNavigation={(direction) => (direction === 'up' ? up : down)?.input.focus()}
      onSubmitingEnd={() => Keyboard.dismiss()}
    />
  );
}
