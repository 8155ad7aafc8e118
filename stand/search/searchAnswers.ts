import { prettyNumber } from '@core/russian';
import type { Query } from '../answers.generated';
import { servicesOf } from '../profile/specialists';
import { findSuitable } from '../profile/suitable';
import { services } from '../profile/trades';
import { validate } from './refusals';
import { profileHits, serviceHits, tagsFor } from './search';

export const searchAnswers = {
  tolm2: ({ query, mode, size, conditions }, { world }) => ({
    hits: conditions
      .flatMap(({ kind, city, project }) => {
        const asked = { query, isWhole: mode === 'multisearch', projects: project, cityId: city?.[0] };
        const isWanted = (each: 'service' | 'profile') => kind?.includes(each) ?? true;
        return [
          ...(isWanted('service') ? serviceHits(asked) : []),
          ...(isWanted('profile') ? profileHits(world, asked) : []),
        ];
      })
      .slice(0, size),
    tags: conditions.some(({ score }) => score === 2) ? tagsFor(query) : [],
  }),
  tolmSubmitValidation: ({ term }) => validate(term),
  popularProjectServicesWithSpecs: ({ projectId, geoCityId }, { world }) => {
    const offered = findSuitable(world.specialists, { cityId: geoCityId, serviceIds: [] }).flatMap(
      (specialist) => servicesOf(specialist).map(({ id }) => id),
    );
    return services
      .filter(({ project }) => project === projectId)
      .map(({ id, name }) => {
        const specialistsCount = offered.filter((each) => each === id).length;
        return {
          service: { _id: id, id, name },
          specialistsCount,
          specialistsCountRow: prettyNumber(specialistsCount),
        };
      })
      .filter(({ specialistsCount }) => specialistsCount > 0)
      .toSorted((one, other) => other.specialistsCount - one.specialistsCount)
      .slice(0, 20);
  },
  services: ({ id: ids }) =>
    services
      .filter(({ id }) => ids.includes(id))
      .map(({ id, name, project }) => ({ _id: id, id, name, project: { _id: project } })),
} satisfies Partial<Query>;
