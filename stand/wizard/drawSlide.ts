import type { Check, Method, ShowResult } from '../answers.generated';
import type { Context } from '../world';
import { nextSlideOf } from './checks';
import type { Rule } from './questionnaire';
import { askedOn, neighbourOf, slideOf, type WizardSession } from './sessions';

const checkOf = ({ type, message, patterns }: Rule): Check => ({
  ...(patterns ? { __typename: 'CheckRegexp', args: patterns } : { __typename: 'BaseCheck' }),
  type,
  level: 'Error',
  message,
});

/** A slide in the app's format, with the session's data. */
export function drawSlide(context: Context, session: WizardSession, slideId: number): ShowResult {
  const slide = slideOf(session, slideId);
  const questions = askedOn(session, slide, slideId);
  const { serviceId, slides, title } = session.questionnaire;
  const position = slides.indexOf(slide);
  const isFirst = !neighbourOf(session, slideId, 'before');
  const isLast = !nextSlideOf(session, slideId);
  const back = isFirst ? { type: 'CloseWizard', label: 'Закрыть' } : { type: 'Return', label: 'Назад' };
  const methods: Method[] = [
    { ...back, place: 'Prev' },
    { type: 'Submit', label: isLast ? 'Готово' : 'Дальше', place: 'Next' },
  ];
  return {
    __typename: 'ShowResult',
    type: 'Show',
    title,
    progress: (position + 1) / slides.length,
    slideOrdinalIndex: position,
    wizardMeta: JSON.stringify({ pservice_id: serviceId }),
    node: {
      __typename: 'SlideNode',
      id: slideId,
      version: 1,
      title: slide.title,
      type: 'Slide',
      layout: slide.layout ?? 'Default',
      methods,
      tags: slide.tag ? [slide.tag] : [],
      questions: questions.map(({ id, question }) =>
        question.draw(context, { id, checks: question.rules.map(checkOf) }),
      ),
    },
    answers: questions.flatMap(({ id }) => {
      const answers = session.answers.get(id);
      return answers ? [{ questionId: id, answers }] : [];
    }),
  };
}
