// Photos of a specialist's work, their albums, and documents.
import type { File } from '../answers.generated';
import { chance } from '../chance';
import { daysAgo, prettyDate } from '../dates';
import { addressOf } from '../files/files';
import type { Work } from '../pictures/works';
import { daysOnService, servicesOf, type Specialist } from './specialists';
import { trades } from './trades';

/** The picture's address in the requested size. */
const drawn =
  (name: Work, number: number): File['url'] =>
  ({ transform }, context) => {
    const { width = 600, height } = transform ?? {};
    return addressOf(
      `/pictures/works/${name}.png?n=${number}&width=${width}&height=${height ?? ''}`,
      context,
    );
  };

const tags = ['до;после', 'после', null, 'в процессе'];

/** Newest first. Photographers have more than anyone would want to see. */
export function photosOf(specialist: Specialist, now: number): File[] {
  const { id, trade, experienceYears } = specialist;
  const { pictures } = trades[trade];
  const services = servicesOf(specialist);
  const first = Math.floor(100 * chance(id, 'first photo'));
  const most = trade === 'photographer' ? 260 : 40;
  const count = experienceYears === 0 ? 0 : Math.floor(most * chance(id, 'photos') ** 2);
  return Array.from({ length: count }, (_, index) => {
    const { name, project, ...service } = services[index % services.length]!;
    return {
      id: `${id}-${index}`,
      url: drawn(pictures[(first + index) % pictures.length]!, first + index),
      titleSeo: name,
      title: name,
      type: 'image',
      created: prettyDate(
        daysAgo(Math.floor(((index + 1) * daysOnService(specialist)) / (count + 1)), now),
        now,
      ),
      services: [{ _id: service.id, id: service.id, name, project: { _id: project } }],
      tags: tags[index % tags.length],
    };
  });
}

const albumNames = ['Мои работы', 'До и после', 'Любимое', 'Сложные случаи'];

/** The first album has the specialist's number. The others have one more digit. */
export function albumsOf(specialist: Specialist, now: number) {
  const photos = photosOf(specialist, now);
  const names = albumNames.slice(0, Math.min(photos.length / 4, 4 * chance(specialist.id, 'albums')));
  return names.map((name, album) => {
    const own = photos.filter((_, index) => index % names.length === album);
    const services = [...new Set(own.map(({ title }) => title))].map((service) => ({ name: service }));
    return {
      _id: `${specialist.id}${album || ''}`,
      name,
      preview: own[0],
      services,
      filesCount: own.length,
      photos: own,
    };
  });
}

const papers = ['Диплом', 'Удостоверение о повышении квалификации', 'Благодарность', 'Сертификат участника'];

export const documentsOf = (specialist: Specialist, now: number): File[] =>
  papers
    .slice(0, specialist.experienceYears && Math.floor(5 * chance(specialist.id, 'documents')))
    .map((title, index) => ({
      id: `${specialist.id}-document-${index}`,
      url: drawn('diploma', index),
      titleSeo: title,
      title,
      type: 'image',
      created: prettyDate(daysAgo(daysOnService(specialist), now), now),
      services: [],
    }));
