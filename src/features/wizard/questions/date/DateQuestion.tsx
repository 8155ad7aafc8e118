import type { WidgetOf } from '../questionWidget';
import { ChoiceCalendar } from './ChoiceCalendar';
import { Deadline } from './Deadline';

/** Asks when the job should be done: on certain days, or within a period. */
export function DateQuestion(props: WidgetOf<'Date'>) {
  if (props.view?.layout === 'ChoiceWithCalendar') return <ChoiceCalendar {...props} />;
  return props.arity === 'Pair' && <Deadline {...props} />;
}
