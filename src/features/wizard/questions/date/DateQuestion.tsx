import type { WidgetOf } from '../questionWidget';
import { ChoiceCalendar } from './ChoiceCalendar';
import { Deadline } from './Deadline';

/** When the job is to be done: on some days, or from one day to another. */
export function DateQuestion(props: WidgetOf<'Date'>) {
  if (props.view?.layout === 'ChoiceWithCalendar') return <ChoiceCalendar {...props} />;
  return props.arity === 'Pair' && <Deadline {...props} />;
}
