import type { WidgetOf } from '../questionWidget';
import { Suggest } from '../suggest/Suggest';
import { List } from './List';

export type ChoiceProps = WidgetOf<'Choice'> & {
  /** Hides the title to make room for a search, or shows it again. */
  onChangeTitleVisibility?: (visible: boolean) => void;
};

/** A list of options, or a search for them. */
export const Choice = (props: ChoiceProps) => (isList(props) ? <List {...props} /> : <Suggest {...props} />);

function isList({ view, source, variants }: ChoiceProps): boolean {
  if (view?.widget === 'List' || view?.widget === 'Suggest') return view.widget === 'List';
  return Boolean(variants?.length) && source !== 'Suggest';
}
