// The services offered on the main screen.
import { prettyNumber } from '@core/russian';
import type { FilterSet, MainVoverOHorizontalBlock, MainVoverOServicesBlock } from '../answers.generated';
import { addressOf } from '../files/files';
import { findSuitable } from '../profile/suitable';
import { type Service, services, trades } from '../profile/trades';
import type { Context } from '../world';

const allTrades = Object.values(trades);

/** Groups of services, keyed by branch. */
const projects = {
  mstr: 'ремонт и отделка',
  vr: 'репетиторы',
  krst: 'красота',
  sprt: 'здоровье и спорт',
  treda: 'перевозки и курьеры',
  dmstf: 'домашний персонал',
  raznoe: 'фото и видео',
  itfl: 'компьютеры и переводы',
  bkjr: 'юристы',
  avto: 'водители',
  vet: 'помощь с животными',
};

const countFor = (serviceIds: string[], cityId: string, { world }: Context) =>
  findSuitable(world.specialists, { cityId, serviceIds }).length;

/** What an address on the website lists: a branch, or one of its services. */
function filterSetOf(projectId: string, service?: Service): FilterSet {
  return {
    url: service ? `/${projectId}/${service.id}/` : `/${projectId}/`,
    searchFilter: { projectId, pservice: service ? [service.id] : [] },
    models: { pservice: service ? { _id: service.id, name: service.name } : null },
  };
}

export function interpretAddress(url: string): FilterSet | null {
  const [projectId = '', serviceId] = URL.parse(url)?.pathname.split('/').filter(Boolean) ?? [];
  if (!(projectId in projects)) return null;
  return filterSetOf(
    projectId,
    services.find(({ id, project }) => id === serviceId && project === projectId),
  );
}

export const catalogueFor = (cityId: string, context: Context): MainVoverOServicesBlock => ({
  __typename: 'MainVoverOServicesBlock',
  kind: 'SERVICES',
  index: 'services',
  title: 'Каталог услуг',
  rubricatorCategories: {
    title: 'Все услуги',
    type: 'PROJECTS',
    rubricator: Object.entries(projects).map(([projectId, text]) => ({
      title: {
        text,
        count: countFor(
          services.filter(({ project }) => project === projectId).map(({ id }) => id),
          cityId,
          context,
        ),
        vxf: { __typename: 'ListingVXF', pageType: 'LISTING', filters: filterSetOf(projectId) },
      },
    })),
  },
  suggestOptions: { geoCityId: cityId, defaultPlaceholder: 'Специалист или услуга' },
});

/** Cards with a photo of the service. */
export const recommend = (
  { title, index, serviceIds }: { title: string; index: string; serviceIds: string[] },
  cityId: string,
  context: Context,
): MainVoverOHorizontalBlock => ({
  __typename: 'MainVoverOHorizontalBlock',
  kind: 'HORIZONTAL',
  index,
  title,
  cards: serviceIds.flatMap((serviceId, place) => {
    const trade = allTrades.find((each) => each.services.some(({ id }) => id === serviceId));
    const service = trade?.services.find(({ id }) => id === serviceId);
    if (!trade || !service) return [];
    return {
      __typename: 'MainVoverOHorizontalCardSpecialistsCount' as const,
      title: service.name,
      kind: 'SERVICE',
      deepLink: `rarazavi://createOrder?pserviceId=${serviceId}`,
      pserviceId: serviceId,
      projectId: service.project,
      specialistsCountPretty: prettyNumber(countFor([serviceId], cityId, context)),
      image: {
        url: addressOf(`/pictures/works/${trade.pictures[0]}.png?n=${place}&width=272&height=364`, context),
      },
    };
  }),
});
