import { useQueryClient } from '@tanstack/react-query';
import {
  DOMAINS,
  NODE_METHODS,
  type QuestionAnswers,
  useWizardRunMutation,
  type WizardListingFiltersBlockType,
  type WizardPlayerRouteParams,
} from '@features/wizard';
import { answersAfter, answersTo, isAnswerChoice, type WizardFilterChange } from './filterChange';
import { useFilterTurns } from './filterTurns';
import { readLocalFilters, wizardFilterLocalQueryKey } from './localFilters';

export type GoToPlayer = (parameters: WizardPlayerRouteParams) => void;
type FilterType = WizardListingFiltersBlockType;
export type PlayerRequest = Pick<WizardFilterChange, 'method' | 'slideId' | 'filterType'>;

type HandlersSettings = {
  sessionId: string;
  domain: WizardPlayerRouteParams['domain'] | null | undefined;
  /** Updates the sheet with the result of a change. */
  updateFilter: (filterType: FilterType) => Promise<void>;
  goToPlayer: GoToPlayer;
};

/** Pressing a filter either changes an answer immediately or opens the question. */
export function useWizardFiltersHandlers({ sessionId, domain, updateFilter, goToPlayer }: HandlersSettings) {
  const queryClient = useQueryClient();
  const { mutateAsync: run } = useWizardRunMutation();
  const { takeTurn } = useFilterTurns();
  const readAnswers = () => (readLocalFilters(queryClient)?.slidesAnswers ?? []) as QuestionAnswers[];

  /** The next change must include this one, even if the filters can't be refetched first. */
  const keepAnswers = (given: QuestionAnswers) =>
    queryClient.setQueryData(wizardFilterLocalQueryKey, (data) => {
      const filters = data?.wizardListingFiltersVoverO;
      if (!filters) return data;
      const others = (filters.slidesAnswers ?? []).filter(
        ({ questionId }) => questionId !== given.questionId,
      );
      const slidesAnswers = [...others, { ...given, answers: [...given.answers] }];
      return { wizardListingFiltersVoverO: { ...filters, slidesAnswers } };
    });

  const handleGoToPlayer = ({ method, slideId, filterType }: PlayerRequest): void =>
    goToPlayer({
      method,
      nodeId: Number(slideId),
      sessionId,
      domain: domain ?? DOMAINS.VOVERO_LISTING_FILTERS,
      onDataSavedAtClose: () => takeTurn(() => updateFilter(filterType)),
    });

  function handleFilterChange(change: WizardFilterChange): void {
    const { method, slideId, questionId, answerBoundWithEntity: answer, action, filterType } = change;
    if (method !== NODE_METHODS.TYPES.HEADLESS_SUBMIT) return handleGoToPlayer(change);
    const isGiven = () =>
      isAnswerChoice(answer) &&
      answersTo(questionId, readAnswers()).some((each) => isAnswerChoice(each) && each.id === answer.id);
    const wasGiven = isGiven();
    takeTurn(async () => {
      if (action === 'add' && !wasGiven && isGiven()) return; // the second press of a double tap
      const given = { questionId: Number(questionId), answers: answersAfter(change, readAnswers()) };
      await run({ input: { method, nodeId: Number(slideId), sessionId, answers: [given] } });
      keepAnswers(given);
      await updateFilter(filterType);
    });
  }
  return { handleFilterChange, handleGoToPlayer };
}
