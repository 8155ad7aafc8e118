import { Bubble, BubbleContent, type FullProfile } from '@entities/profile';
import { IntersectionObserver } from '@libs/uikit-rn';
import { GeoProfileHome, GeoProfileLeave, GeoProfileRemote } from './GeoSections';
import { findGeoByType, type GeoType, type Places } from './places';

export type GeoBlockType = 'at_home' | 'departure' | 'remote';

type GeoProfileProps = {
  geo?: FullProfile['geo'];
  onExpandClick: (expanded: { items: Places; title: string; blockType: GeoBlockType }) => void;
  /** Called once for each way of working, when the customer first sees it. Remote work has no places to count. */
  onGeoBlockShowed: (shown: { itemsLength: number | null; blockType: GeoBlockType }) => void;
  onMapClick: (items: Places) => void;
};

/** Where a specialist works. */
export function GeoProfile({ geo, onExpandClick, onGeoBlockShowed, onMapClick }: GeoProfileProps) {
  const find = (type: GeoType) => {
    const { block, show } = findGeoByType(geo, type);
    return { show, items: block?.values?.[0]?.values ?? [], text: block?.values?.[0]?.additional ?? '' };
  };
  const [home, leave, remote] = [find('HOME'), find('LEAVE'), find('REMOTE')];
  const expand = (blockType: GeoBlockType) => (items: Places, title: string) =>
    onExpandClick({ items, title, blockType });
  const sections = [
    home.show && {
      blockType: 'at_home' as const,
      itemsLength: home.items.length,
      content: (
        <GeoProfileHome items={home.items} onExpandClick={expand('at_home')} onMapClick={onMapClick} />
      ),
    },
    leave.show && {
      blockType: 'departure' as const,
      itemsLength: leave.items.length,
      content: <GeoProfileLeave items={leave.items} onExpandClick={expand('departure')} />,
    },
    remote.show && {
      blockType: 'remote' as const,
      itemsLength: null,
      content: <GeoProfileRemote text={remote.text} />,
    },
  ].filter((section) => section !== false);
  if (sections.length === 0) return null;
  return (
    <Bubble>
      {sections.map(({ blockType, itemsLength, content }, index) => (
        <IntersectionObserver
          key={blockType}
          triggerOnVisibleOnce
          onVisible={() => onGeoBlockShowed({ itemsLength, blockType })}
        >
          <BubbleContent showDivider={index > 0}>{content}</BubbleContent>
        </IntersectionObserver>
      ))}
    </Bubble>
  );
}
