import type { Mutation, Query } from '../answers.generated';
import { drawFilters } from './filterBlocks';
import { filterSession } from './listingFilters';
import { findInList } from './lists';
import type { GivenAnswer } from './questionnaire';
import { draftsOf, findSession } from './sessions';
import { takeStep } from './steps';

export const wizardAnswers = {
  wizardRun: ({ input }, context) => takeStep(context, input),
  wizardDatasource: ({ name, query, answers, sessionId }, context) => {
    const { lists } = findSession(context, sessionId).questionnaire;
    return findInList(name, query ?? '', answers as GivenAnswer[], { lists, customer: context.customer });
  },
  abandonedUserWizardSessions: ({ maxCountBlocks }, context) => ({
    subBlocks: draftsOf(context)
      .slice(0, maxCountBlocks ?? undefined)
      .map(({ id, questionnaire, title }) => ({
        title,
        sessionId: id,
        pserviceId: questionnaire.serviceId,
      })),
  }),
  wizardListingFiltersVoverO: ({ input }, context) => drawFilters(context, filterSession(context, input)),
  setSessionHideForMobileAppBlocks: ({ input: { sessionId } }, context) => {
    findSession(context, sessionId).isHidden = true;
    return { success: true };
  },
} satisfies Partial<Query & Mutation>;
