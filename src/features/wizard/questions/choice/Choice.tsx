import type { WidgetOf } from '../questionWidget';
import { List } from './List';

export type ChoiceProps = WidgetOf<'Choice'> & {
  /** Gives the title's room to a search, or takes it back. */
  onChangeTitleVisibility?: (visible: boolean) => void;
};

/** Options to choose from. */
export const Choice = (props: ChoiceProps) => <List {...props} />;
