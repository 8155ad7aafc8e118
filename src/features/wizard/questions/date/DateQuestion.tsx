import type { WidgetOf } from '../questionWidget';
import { ShakeError } from '../ShakeError';
import { ChoiceCalendar } from './ChoiceCalendar';
import { Deadline } from './Deadline';

/** Asks when the job should be done: on certain days, or within a period. */
export const DateQuestion = (props: WidgetOf<'Date'>) => (
  <ShakeError isError={props.errors.length > 0}>
    {props.view?.layout === 'ChoiceWithCalendar' ? (
      <ChoiceCalendar {...props} />
    ) : (
      props.arity === 'Pair' && <Deadline {...props} />
    )}
  </ShakeError>
);
