import type { ComponentType } from 'react';
import { useWizardData } from '../player/wizardData';
import { DefaultLayout } from './DefaultLayout';
import { GeoLayout } from './GeoLayout';
import { GeoTagsLayout } from './GeoTagsLayout';
import type { SlideLayoutProps } from './slideLayout';

/** By the lower-cased names that the server gives. */
const layouts: Readonly<Record<string, ComponentType<SlideLayoutProps>>> = {
  default: DefaultLayout,
  yandexgeo: GeoLayout,
  geotags: GeoTagsLayout,
};

export function Slide() {
  const { layout, title, id, questions } = useWizardData().node;
  const Layout = layouts[layout?.toLowerCase() ?? ''] ?? DefaultLayout;
  return <Layout title={title ?? ''} slideId={id} questions={questions ?? []} />;
}
