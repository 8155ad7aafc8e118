import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import { expect, it, vi } from 'vitest';
import { useFullProfile } from '@entities/profile';
import { SCREENS } from '@libs/navigation';
import { monitoring } from '@platform/monitoring';
import { openScreen } from '../../../tests/openScreen';
import { untilNextTap } from '../../../tests/taps';
import { getInfoListHeight } from './information/infoListHeight';
import {
  createProfileMediaGalleryStack,
  createProfileMediaStack,
  createProfileReviewGalleryStack,
} from './media/createMediaStacks';
import { MediaBlock } from './media/MediaBlock';
import { findShownPictures } from './media/pictures';
import {
  createProfileServicePriceStack,
  createProfileServicesPriceListStack,
} from './prices/createPriceStacks';
import { getCellGaps, getServiceSheetHeight } from './prices/serviceSheet';
import { ProfileContext } from './ProfileContext';

const { MAIN, MEDIA, MEDIA_GALLERY, REVIEWS_GALLERY, SERVICE_PRICE, SERVICES_PRICES_LIST } = SCREENS.PROFILE;
const profileId = '1001';
const nothing = () => null;

/** Rendered separately, because in a simulated browser the profile's list only draws the first blocks. */
function Photos() {
  const { data: profile } = useFullProfile({ profileId });
  return (
    profile && (
      <ProfileContext value={{ profile, analyticsFetchers: [] }}>
        <MediaBlock />
      </ProfileContext>
    )
  );
}

const openPhotos = () =>
  openScreen(Photos, {
    name: MAIN,
    params: { profileId },
    others: (Stack) => (
      <>
        {createProfileMediaStack(Stack)}
        {createProfileMediaGalleryStack(Stack)}
      </>
    ),
  });
const press = async (name: RegExp) =>
  fireEvent.click((await screen.findAllByRole('button', { name })).at(-1)!);

it('shows that an album is loading, and loads it once', async () => {
  const { navigation, openNames, stand } = openPhotos();
  stand.fault({ operation: 'AlbumImages', kind: 'slow', ms: 800 });
  await press(/^Альбом «Мои работы»/);
  await screen.findByRole('progressbar');
  await untilNextTap();
  await press(/^Альбом «Мои работы»/);
  await waitFor(() => expect(navigation.getCurrentRoute()?.name).toBe(MEDIA));
  expect(openNames()).toEqual([MAIN, MEDIA]);
  expect(stand.received.requests.filter(({ operation }) => operation === 'AlbumImages')).toHaveLength(1);
});

it('opens a photo of an album, and tells which', async () => {
  const events = vi.spyOn(monitoring, 'event').mock.calls; // receives every analytics event
  const { navigation } = openPhotos();
  await press(/^Альбом «Мои работы», \+7/);
  await waitFor(() => expect(navigation.getCurrentRoute()?.name).toBe(MEDIA));
  await waitFor(async () => {
    await press(/^Фото 2 из 8/); // ignored while the sheet is opening
    expect(navigation.getCurrentRoute()).toMatchObject({
      name: MEDIA_GALLERY,
      params: { currentImageIndex: 1 },
    });
  });
  expect(events).toContainEqual([
    'prep_photo_from_gallery_clicked',
    expect.objectContaining({
      gallery_photo_position: 2,
      gallery_album_id: 1001,
      from_section: 'prep_album',
    }),
  ]);
});

it('leaves a sheet that has nothing to show', async () => {
  const { navigation, openNames } = openScreen(nothing, {
    others: (Stack) =>
      [
        createProfileMediaGalleryStack,
        createProfileReviewGalleryStack,
        createProfileServicePriceStack,
        createProfileServicesPriceListStack,
      ].map((create) => create(Stack)),
  });
  const open = [
    () => navigation.navigate(SERVICE_PRICE, { profileId, serviceId: 'none' }),
    () => navigation.navigate(SERVICES_PRICES_LIST, { profileId: '1999', fromSection: 'list' }),
    () => navigation.navigate(MEDIA_GALLERY, { profileId, images: [{ urlOriginal: '' }] }),
    () => navigation.navigate(REVIEWS_GALLERY, { profileAvatarAndName: {}, images: [], reviewMark: '5' }),
  ];
  for (const openSheet of open) {
    act(openSheet);
    await waitFor(() => expect(openNames()).toHaveLength(1));
  }
});

it('leaves out pictures without an address, and begins with the same one', () => {
  const images = ['', '//a', '', 'https://b'].map((urlOriginal) => ({ urlOriginal }));
  const { shown } = findShownPictures(images);
  expect(shown.map(({ place }) => place)).toEqual([1, 3]);
  expect([0, 1, 2, 3, 9].map((index) => findShownPictures(images, index).initialIndex)).toEqual([
    0, 0, 1, 1, 1,
  ]);
});

it.each([
  { photosCount: 0, header: 100, height: 190 },
  { photosCount: 3, header: 100, height: 290 },
  { photosCount: 4, header: 100, height: 398 },
  { photosCount: 4, header: 103, height: 800 },
])('the sheet of a service with $photosCount photos is $height high', ({ photosCount, header, height }) => {
  const sizes = { full: 800, photoWidth: 100, bottomInset: 34, space: 16 };
  expect(getServiceSheetHeight({ ...sizes, photosCount, header })).toBe(height);
});

it('leaves gaps between photos, and none at the edges', () => {
  const gaps = Array.from({ length: 4 }, (_, index) => Object.values(getCellGaps(index, 4)));
  expect(gaps).toEqual([
    [8, 8],
    [8, 0],
    [0, 0],
    [8, 0],
  ]);
});

it.each([
  { content: 0, height: 800 },
  { content: 200, height: 274 },
  { content: 360, height: 800 },
])('a list of $content points lies in a sheet of $height', ({ content, height }) => {
  expect(getInfoListHeight({ full: 800, content, bottomInset: 34 })).toBe(height);
});
