// The answers to a listing's filters, in the format the listing shows.
import type {
  WizardListingFiltersVoverO,
  WizardListingFiltersVoverOBlockContent as Content,
} from '../answers.generated';
import { places } from '../geo/places';
import type { Context } from '../world';
import { choicesFor } from './listingFilters';
import { findInList } from './lists';
import { questionId } from './questionnaire';
import { recentAddresses } from './questions';
import { givenIn, type WizardSession } from './sessions';

/** The maximum number of places to offer. */
const mostPlaces = 11;

/** Creates the contents for one question. */
const contentsOf = ({ questionnaire }: WizardSession, question: string) => {
  const id = questionId(questionnaire, question);
  return (fields: Partial<Content>): Content => ({
    __typename: 'WizardListingFiltersVoverOBlockContent',
    slideId: `${id - (id % 10)}`,
    questionId: `${id}`,
    actionMethod: 'HeadlessSubmit',
    canDelete: false,
    selected: false,
    answered: false,
    view: 'TAG',
    ...fields,
  });
};
const chosen = { selected: true, answered: true, canDelete: true };
const prompt = { actionMethod: 'Resume', contentRole: 'ADD_NEW_ENTITY' } as const;

function addressesOf(context: Context, session: WizardSession): Content[] {
  const content = contentsOf(session, 'address');
  const given = givenIn(session)('address');
  const recent = new Map(recentAddresses(context).map((place) => [place.text, place]));
  for (const { text = '' } of given) recent.delete(text);
  return [
    ...given.map((answer) =>
      content({
        ...chosen,
        label: answer.text,
        answerBoundWithEntity: answer,
        contentRole: 'CHOSEN_ADDRESS',
      }),
    ),
    ...Array.from(recent.values(), (place) => {
      const answer = { type: 'AnswerYandexGeo', ...place, isValidCoordinates: true, isValidRadius: true };
      return content({ label: place.text, answerBoundWithEntity: answer, contentRole: 'RECENT_ADDRESS' });
    }),
    content({ ...prompt, label: 'Добавить адрес' }),
  ];
}

function areasOf({ customer }: Context, session: WizardSession): Content[] {
  const content = contentsOf(session, 'area');
  const given = givenIn(session)('area');
  const nameOf = (placeId?: string) => places.find(({ id }) => id === placeId)?.name;
  const offered = findInList('geo/tags', '', given, { lists: undefined, customer }).slice(0, mostPlaces);
  return [
    ...given.map((answer) =>
      content({ ...chosen, label: nameOf(answer.id), answerBoundWithEntity: answer, contentRole: 'GEO' }),
    ),
    ...offered.map(({ role, ...place }) => {
      const answer = { type: 'AnswerChoice', ...place, unit: null, variantRole: role };
      return content({ label: place.label, answerBoundWithEntity: answer, contentRole: 'GEO' });
    }),
    content({ ...prompt, label: 'Метро или район' }),
  ];
}

/** The follow-up questions for each way of working. */
const detailsOf: Record<string, typeof areasOf> = { LEAVE: addressesOf, HOME: areasOf };

/** A question's options, with those that are selected. */
function optionsOf(session: WizardSession, question: 'ways' | 'services') {
  const content = contentsOf(session, question);
  const given = givenIn(session)(question);
  return Object.entries(choicesFor(session.questionnaire.serviceId)[question]).map(([id, label]) => {
    const isChosen = given.some((answer) => answer.id === id);
    const answer = {
      type: 'AnswerChoice',
      id,
      label,
      comments: [],
      icons: [],
      unit: null,
      variantRole: null,
    };
    return {
      id,
      isChosen,
      ...content({ label, selected: isChosen, answered: isChosen, answerBoundWithEntity: answer }),
    };
  });
}

export function drawFilters(context: Context, session: WizardSession): WizardListingFiltersVoverO {
  const ways = optionsOf(session, 'ways');
  const services = optionsOf(session, 'services');
  return {
    options: { sessionId: session.id, domain: 'VOVERO_LISTING_FILTERS' },
    slidesAnswers: Array.from(session.answers, ([id, answers]) => ({ questionId: id, answers })),
    hasAnswers: [...ways, ...services].some(({ isChosen }) => isChosen),
    blocks: [
      {
        __typename: 'WizardListingFiltersVoverOLocationBlock',
        type: 'WIZARD_LISTING_FILTERS_VELTO_X_LOCATION',
        title: 'Где удобно',
        hasAnswers: ways.some(({ isChosen }) => isChosen),
        contents: ways.map((way) => ({
          ...way,
          __typename: 'WizardListingFiltersVoverOBlockGroupContent',
          view: 'CHECKBOX',
          subContents: way.isChosen ? (detailsOf[way.id]?.(context, session) ?? []) : [],
        })),
      },
      {
        __typename: 'WizardListingFiltersVoverOSpecifyServiceBlock',
        type: 'WIZARD_LISTING_FILTERS_VELTO_X_SPECIFY_SERVICE',
        title: 'Уточнение услуги',
        hasAnswers: services.some(({ isChosen }) => isChosen),
        contents: services.map((service) => ({ ...service, actionMethod: 'Resume' })),
      },
    ],
  };
}
