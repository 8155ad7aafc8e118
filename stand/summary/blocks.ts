// The blocks of a summary: a session's answers, slide by slide.
import { capitalize } from '@core/russian';
import type { SummaryBlock, SummaryBlockAnswer, SummaryBlockContent } from '../answers.generated';
import { answerText, written } from '../wizard/answerText';
import type { Slide } from '../wizard/questionnaire';
import { askedOn, askedSlides, type WizardSession } from '../wizard/sessions';
import type { Context } from '../world';

/** The role of a slide's answer, and its title if it isn't the slide's own. */
const subjects: Record<string, { title?: string; role: string }> = {
  YandexGeo: { title: 'Адрес', role: 'GEO_ADDRESS' },
  YandexGeoDelivery: { title: 'Куда привезти', role: 'GEO_DELIVERY' },
  GeoSuggest: { title: 'Метро или район', role: 'ADDRESS' },
  DatePreset: { title: 'Когда', role: 'DATETIME' },
  DateTime: { title: 'Когда', role: 'DATETIME' },
  Schedule: { title: 'Когда', role: 'SCHEDULE' },
  Photo: { title: 'Фото или файл', role: 'FILE' },
  PhotoWishes: { title: 'Фото или файл', role: 'FILE' },
  Price: { role: 'PRICES' },
  Wishes: { title: 'Пожелания', role: 'COMMENT' },
};
function subjectOf({ answerTitle, tag, title: question }: Slide) {
  const { title, role = null } = subjects[tag ?? ''] ?? {};
  return { title: answerTitle ?? title ?? question.replace('?', ''), role };
}

/** The switch that lets other specialists respond as well has its own slide and question. */
const toggle = { slideId: 900, questionId: 901 };
export const isOpenToOthers = ({ answers, chosenId }: WizardSession) =>
  chosenId === null || answers.get(toggle.questionId)?.[0]?.id === 'others';

type Place = { id: number; slide: Slide };

function answerOf(
  context: Context,
  session: WizardSession,
  { id: slideId, slide }: Place,
): SummaryBlockAnswer {
  const { role: questionRole } = subjectOf(slide);
  const questions = askedOn(session, slide, slideId).map(({ id, question }) => ({
    phrase: question.phrase ?? String,
    drawn: written(question.draw(context, { id, checks: [] })),
    answers: session.answers.get(id) ?? [],
  }));
  const asked = questions.find(({ drawn }) => drawn.__typename === 'QuestionFile');
  if (asked?.drawn.__typename === 'QuestionFile')
    return {
      __typename: 'SummaryVoverOFileBlockAnswer',
      type: 'File',
      questionRole,
      hasPersonalData: true,
      placeholder: 'Фото или файл',
      fileTypes: asked.drawn.fileTypes,
      maxAvailableCount: asked.drawn.maxCountFiles,
      files: asked.answers.map(({ fileName, fileType, url }) => ({
        url,
        previewUrl: url,
        type: 'AnswerFile',
        fileType,
        fileName,
      })),
    };
  return {
    __typename: 'SummaryVoverODefaultBlockAnswer',
    type: 'Default',
    questionRole,
    hasPersonalData: questions.some(({ drawn }) => 'hasPersonalData' in drawn && drawn.hasPersonalData),
    value: capitalize(
      questions
        .flatMap(({ phrase, drawn, answers }) => {
          const text = answerText(drawn, answers, context.world.clock.now());
          return text ? phrase(text) : [];
        })
        .join(', '),
    ),
  };
}

const contentOf = (context: Context, session: WizardSession, place: Place): SummaryBlockContent => ({
  slideId: place.id,
  title: subjectOf(place.slide).title,
  actionMethod: 'Resume',
  answers: [answerOf(context, session, place)],
});

const toggleOf = (session: WizardSession): SummaryBlock => ({
  type: 'Toggle',
  contents: [
    {
      slideId: toggle.slideId,
      actionMethod: 'HeadlessSubmit',
      answers: [
        {
          __typename: 'SummaryVoverOHeadlessToggleBlockAnswer',
          type: 'HeadlessToggle',
          questionRole: 'PUBLISH_TO_BO',
          questionId: `${toggle.questionId}`,
          checked: isOpenToOthers(session),
          variantForWizard: isOpenToOthers(session)
            ? { id: 'chosen', label: 'Только выбранный специалист' }
            : { id: 'others', label: 'Все специалисты' },
        },
      ],
    },
  ],
});

export function blocksOf(context: Context, session: WizardSession): SummaryBlock[] {
  const blockOf = (type: string, title: string, isPrice: boolean): SummaryBlock[] => {
    const places = askedSlides(session).filter(({ slide }) => (slide.tag === 'Price') === isPrice);
    if (places.length === 0) return [];
    return [{ type, title, contents: places.map((place) => contentOf(context, session, place)) }];
  };
  return [...blockOf('Generic', 'Детали заказа', false), ...blockOf('Content', 'Стоимость', true)];
}

/** An order for one specialist can also be offered to others. */
export const newOrderBlocks = (context: Context, session: WizardSession): SummaryBlock[] => [
  ...blocksOf(context, session),
  ...(session.chosenId ? [toggleOf(session)] : []),
];

/** The customer's answers in a draft. */
export const draftBlockOf = (context: Context, draft: WizardSession): SummaryBlock => ({
  type: 'AbandonedUserSessionBlock',
  options: { oldSessionId: draft.id },
  contents: askedSlides(draft)
    .filter(({ id, slide }) => askedOn(draft, slide, id).some((question) => draft.answers.has(question.id)))
    .map((place) => contentOf(context, draft, place)),
});
