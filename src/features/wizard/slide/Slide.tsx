import { type ComponentType, useEffect } from 'react';
import { Keyboard, View } from 'react-native';
import { MICRO_BOTTOM_SHEET_HANDLE_HEIGHT, recoverFocus } from '@libs/uikit-rn';
import { useWizardBottomSheetSettingsContext } from '../player/sheetSettings';
import { useWizardData } from '../player/wizardData';
import { DefaultLayout } from './DefaultLayout';
import { GeoLayout } from './GeoLayout';
import { GeoTagsLayout } from './GeoTagsLayout';
import type { SlideLayoutProps } from './slideLayout';

/** Keyed by the server's names in lower case. */
const layouts: Readonly<Record<string, ComponentType<SlideLayoutProps>>> = {
  default: DefaultLayout,
  yandexgeo: GeoLayout,
  geotags: GeoTagsLayout,
};

export function Slide() {
  const { node, slideLoading, hasLanded } = useWizardData();
  const { layout, title, id, questions } = node;
  const Layout = layouts[layout?.toLowerCase() ?? ''] ?? DefaultLayout;
  // Anything typed or chosen while the next slide loads would be lost.
  useEffect(() => {
    if (slideLoading) Keyboard.dismiss();
  }, [slideLoading]);
  const { transparentHandle } = useWizardBottomSheetSettingsContext();
  const paddingTop = transparentHandle ? 0 : MICRO_BOTTOM_SHEET_HANDLE_HEIGHT;
  // While the slide is still moving, a second tap may be meant for the one before.
  const isTouchable = !slideLoading && hasLanded;
  useEffect(() => {
    if (isTouchable) recoverFocus(); // the button that was pressed is disabled while the next slide loads
  }, [isTouchable]);
  return (
    <View pointerEvents={isTouchable ? 'auto' : 'none'} style={{ flex: 1, paddingTop }}>
      <Layout title={title ?? ''} slideId={id} questions={questions ?? []} />
    </View>
  );
}
