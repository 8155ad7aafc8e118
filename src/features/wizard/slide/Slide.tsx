import { type ComponentType, useEffect } from 'react';
import { Keyboard, View } from 'react-native';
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
  const { node, slideLoading } = useWizardData();
  const { layout, title, id, questions } = node;
  const Layout = layouts[layout?.toLowerCase() ?? ''] ?? DefaultLayout;
  // What is typed or chosen while the next slide is on its way would be lost.
  useEffect(() => {
    if (slideLoading) Keyboard.dismiss();
  }, [slideLoading]);
  return (
    <View pointerEvents={slideLoading ? 'none' : 'auto'} style={{ flex: 1 }}>
      <Layout title={title ?? ''} slideId={id} questions={questions ?? []} />
    </View>
  );
}
