// The filters of a tutoring service, as the server sends them.
import type { WizardListingFiltersQuery } from '../api/WizardListingFilters.generated';
import type { Answer } from '../model/answers';
import type { WizardListingFiltersContent } from './selectFilters';

const aChoice = (id: string, label: string): Answer => ({
  type: 'AnswerChoice',
  id,
  label,
  comments: [],
  icons: [],
  unit: null,
  variantRole: null,
});

const aContent = (fields: Partial<WizardListingFiltersContent>): WizardListingFiltersContent => ({
  slideId: '20',
  questionId: '21',
  label: null,
  answerBoundWithEntity: null,
  actionMethod: 'HeadlessSubmit',
  canDelete: false,
  selected: false,
  view: 'TAG',
  contentRole: null,
  answered: false,
  ...fields,
});

const aStation = (id: string, label: string) =>
  aContent({
    slideId: '30',
    questionId: '31',
    label,
    answerBoundWithEntity: aChoice(id, label),
    canDelete: true,
    selected: true,
    contentRole: 'GEO',
    answered: true,
  });
const aPrompt = (slideId: string, label: string) =>
  aContent({
    slideId,
    questionId: `${Number(slideId) + 1}`,
    label,
    actionMethod: 'Resume',
    contentRole: 'ADD_NEW_ENTITY',
  });

const aGroup = (id: string, label: string, subContents: WizardListingFiltersContent[]) => {
  const { contentRole: _none, ...content } = aContent({
    label,
    answerBoundWithEntity: aChoice(id, label),
    selected: true,
    view: 'CHECKBOX',
    answered: true,
  });
  return { ...content, __typename: 'WizardListingFiltersVoverOBlockGroupContent' as const, subContents };
};

const address: Answer = {
  type: 'AnswerYandexGeo',
  text: 'Россия, Москва, Лесная улица, 7',
  coords: { lat: 55.7801, lon: 37.5902 },
  precision: 100,
  isValidCoordinates: true,
  isValidRadius: true,
};

export const wizardFiltersListWithAnswersMock: WizardListingFiltersQuery = {
  wizardListingFiltersVoverO: {
    options: { sessionId: 'a-session-with-answers', domain: 'VOVERO_LISTING_FILTERS' },
    slidesAnswers: [
      { questionId: 11, answers: [aChoice('exam', 'Подготовка к ЕГЭ')] },
      {
        questionId: 21,
        answers: [
          aChoice('remote', 'Дистанционно'),
          aChoice('tutor', 'У репетитора'),
          aChoice('home', 'У меня'),
        ],
      },
      {
        questionId: 31,
        answers: [
          aChoice('1', 'Спортивная'),
          aChoice('2', 'Фрунзенская'),
          aChoice('3', 'Парк культуры'),
          aChoice('4', 'Кропоткинская'),
        ],
      },
      { questionId: 41, answers: [address] },
    ],
    hasAnswers: true,
    blocks: [
      {
        __typename: 'WizardListingFiltersVoverOSpecifyServiceBlock',
        type: 'WIZARD_LISTING_FILTERS_VELTO_X_SPECIFY_SERVICE',
        title: 'Уточнить услугу',
        hasAnswers: true,
        contents: [
          aContent({
            slideId: '10',
            questionId: '11',
            label: 'Подготовка к ЕГЭ',
            answerBoundWithEntity: aChoice('exam', 'Подготовка к ЕГЭ'),
            actionMethod: 'Resume',
            selected: true,
            answered: true,
          }),
        ],
      },
      {
        __typename: 'WizardListingFiltersVoverOLocationBlock',
        type: 'WIZARD_LISTING_FILTERS_VELTO_X_LOCATION',
        title: 'Локация',
        hasAnswers: true,
        contents: [
          aGroup('remote', 'Дистанционно', []),
          aGroup('tutor', 'У репетитора', [
            aStation('1', 'Спортивная'),
            aStation('2', 'Фрунзенская'),
            aStation('3', 'Парк культуры'),
            aStation('4', 'Кропоткинская'),
            aPrompt('30', 'Метро или район'),
          ]),
          aGroup('home', 'У меня', [
            aContent({
              slideId: '40',
              questionId: '41',
              label: address.text,
              answerBoundWithEntity: address,
              selected: true,
              contentRole: 'CHOSEN_ADDRESS',
              answered: true,
            }),
          ]),
        ],
      },
    ],
  },
};

const anUncheckedBox = (id: string, label: string) => ({
  ...aContent({ label, answerBoundWithEntity: aChoice(id, label), view: 'CHECKBOX' }),
  __typename: 'WizardListingFiltersVoverOBlockContent' as const,
});

export const wizardFiltersListWithoutAnswersMock: WizardListingFiltersQuery = {
  wizardListingFiltersVoverO: {
    options: { sessionId: 'a-session-without-answers', domain: 'VOVERO_LISTING_FILTERS' },
    slidesAnswers: [],
    hasAnswers: false,
    blocks: [
      {
        __typename: 'WizardListingFiltersVoverOSpecifyServiceBlock',
        type: 'WIZARD_LISTING_FILTERS_VELTO_X_SPECIFY_SERVICE',
        title: 'Уточнить услугу',
        hasAnswers: false,
        contents: [aPrompt('10', 'Добавить')],
      },
      {
        __typename: 'WizardListingFiltersVoverOLocationBlock',
        type: 'WIZARD_LISTING_FILTERS_VELTO_X_LOCATION',
        title: 'Локация',
        hasAnswers: false,
        contents: [anUncheckedBox('remote', 'Дистанционно'), anUncheckedBox('home', 'У меня')],
      },
    ],
  },
};
