// The filters of a listing: their questionnaire, and which specialists match the answers.
import type { WizardListingFiltersVoverOInput } from '@contract/inputs.generated';
import { chance } from '../chance';
import { kilometres } from '../geo/addresses';
import type { City } from '../geo/cities';
import { places, type Place } from '../geo/places';
import { placesFor } from '../profile/geo';
import { servicesOf, type Specialist } from '../profile/specialists';
import { trades, type Way } from '../profile/trades';
import type { Context, World } from '../world';
import type { Given, Questionnaire } from './questionnaire';
import { address, search, several } from './questions';
import { beginSession, findSession, givenIn, sessionsOf, type WizardSession } from './sessions';

const wayNames: [Way, string][] = [
  ['LEAVE', 'У меня'],
  ['HOME', 'У специалиста'],
  ['REMOTE', 'Дистанционно'],
];

/** Only includes options that make a difference for the service. */
export function choicesFor(serviceId: string) {
  const trade = Object.values(trades).find(({ services }) => services.some(({ id }) => id === serviceId));
  const others = trade?.services.filter(({ id }) => id !== serviceId) ?? [];
  return {
    ways: Object.fromEntries(wayNames.filter(([way]) => trade?.ways.includes(way) ?? true)),
    services: Object.fromEntries(others.map(({ id, name }) => [id, name])),
  };
}

function filtersFor(serviceId: string): Questionnaire {
  const { ways, services } = choicesFor(serviceId);
  return {
    serviceId,
    title: 'Фильтры',
    isFilter: true,
    slides: [
      { title: 'Где вам удобно?', questions: { ways: several(ways) } },
      { title: 'Куда приехать?', layout: 'YandexGeo', questions: { address: address('Адрес') } },
      {
        title: 'Куда вам удобно приехать?',
        layout: 'GeoTags',
        tag: 'GeoSuggest',
        questions: { area: search('Метро или район', { from: 'geo/suggest', offers: 'geo/tags' }) },
      },
      { title: 'Что ещё понадобится?', questions: { services: several(services) } },
    ],
  };
}

/** The requested session, or the customer's last one for the service, unless a new one is required. */
export function filterSession(
  context: Context,
  { serviceId, sessionId, forceNew }: WizardListingFiltersVoverOInput,
): WizardSession {
  if (sessionId && !forceNew) return findSession(context, sessionId);
  const known = sessionsOf(context).find(
    ({ questionnaire }) => questionnaire.isFilter && questionnaire.serviceId === serviceId,
  );
  return known && !forceNew ? known : beginSession(context, filtersFor(serviceId ?? ''));
}

/** How many kilometres a specialist travels for a job. */
const reach = 8;

const isPlace = (spot: Place | City): spot is Place => 'cityId' in spot;

/** Only the names of districts are known, so chance decides which stations are nearby. */
function isNear(one: Place, other: Place): boolean {
  if (one.metro && other.metro) return kilometres(one.metro.coordinates, other.metro.coordinates) < reach;
  return one.id === other.id || chance(one.id, other.id) < 0.2;
}

/** Whether a specialist works where the customer needs them. Without details, any place matches. */
function worksThere(specialist: Specialist, way: Way, given: Given): boolean {
  const own = placesFor(way, specialist);
  switch (way) {
    case 'REMOTE':
      return true;
    case 'HOME': {
      const areas = places.filter((place) => given('area').some(({ id }) => id === place.id));
      return (
        areas.length === 0 || own.some((home) => isPlace(home) && areas.some((area) => isNear(home, area)))
      );
    }
    case 'LEAVE': {
      const coordinates = given('address')[0]?.coords;
      // Some specialists travel anywhere in their city.
      return own.some(
        (place) =>
          !coordinates ||
          !isPlace(place) ||
          !place.metro ||
          kilometres(place.metro.coordinates, coordinates) < reach,
      );
    }
  }
}

/** Whether a specialist matches a listing's filters. If the session is of another type, everyone matches. */
export function fitsFilters({ wizardSessions }: World, sessionId: string | null | undefined, cityId: string) {
  const session = wizardSessions.find(({ id }) => id === sessionId);
  if (!session?.questionnaire.isFilter) return () => true;
  const given = givenIn(session);
  const ways = given('ways').map(({ id }) => id);
  return (specialist: Specialist): boolean => {
    const offered = servicesOf(specialist);
    return (
      given('services').every((answer) => offered.some(({ id }) => id === answer.id)) &&
      (ways.length === 0 ||
        specialist.ways.some(
          (way) =>
            ways.includes(way) &&
            (way === 'REMOTE' || specialist.cityId === cityId) &&
            worksThere(specialist, way, given),
        ))
    );
  };
}
