import type { WidgetOf } from '../questionWidget';
import { Suggest } from '../suggest/Suggest';
import { List } from './List';

export type ChoiceProps = WidgetOf<'Choice'> & {
  /** Gives the title's room to a search, or takes it back. */
  onChangeTitleVisibility?: (visible: boolean) => void;
};

/** Options to choose from, or a search for them. */
export const Choice = (props: ChoiceProps) => (isList(props) ? <List {...props} /> : <Suggest {...props} />);

function isList({ view, source, variants }: ChoiceProps): boolean {
  if (view?.widget === 'List' || view?.widget === 'Suggest') return view.widget === 'List';
  return Boolean(variants?.length) && source !== 'Suggest';
}
