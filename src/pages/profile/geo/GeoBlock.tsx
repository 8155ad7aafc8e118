import { SCREENS, useVeltoNavigation } from '@libs/navigation';
import { useProfileContext } from '../ProfileContext';
import { useGeoEvents } from './geoEvents';
import { GeoProfile } from './GeoProfile';

/** The places in the current profile. */
export function GeoBlock() {
  const { profile } = useProfileContext();
  const { navigate } = useVeltoNavigation();
  const { trackShown, trackExpanded } = useGeoEvents();
  return (
    <GeoProfile
      geo={profile?.geo}
      onExpandClick={({ items, title, blockType }) => {
        navigate(SCREENS.GEO.GEOPLACES, { title, items });
        trackExpanded(blockType, items);
      }}
      onGeoBlockShowed={({ itemsLength, blockType }) => trackShown(blockType, itemsLength)}
      onMapClick={(items) => navigate(SCREENS.PROFILE.GEO, { items })}
    />
  );
}
