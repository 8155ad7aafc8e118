import type { ComponentProps } from 'react';
import { type ProfileBlocksInfo, ProfileInfoListItem } from '@entities/profile';
import { getModeAdditionalInfoTitle } from '../profileTexts';
import { StyledMoreAdditionalInfo } from './MoreAdditionalInfo';

export type InfoList = ProfileBlocksInfo['facts'];

/** The default word for entries. */
export const records = ['запись', 'записи', 'записей'] as const;

type InfoBlockPreviewProps = Pick<ComponentProps<typeof ProfileInfoListItem>, 'getIcon'> & {
  list?: InfoList;
  moreInfoTitleEnding?: string;
  /** The word for entries, in its forms for one, two and five. */
  pluralItemText?: readonly [one: string, few: string, many: string];
};

/** The first entry of a list, and the number of remaining ones. */
export function InfoBlockPreview({
  list,
  moreInfoTitleEnding = '',
  getIcon,
  pluralItemText = records,
}: InfoBlockPreviewProps) {
  const first = list?.[0];
  if (!first) return null;
  return (
    <>
      <ProfileInfoListItem item={first} getIcon={getIcon} />
      {list.length > 1 && (
        <StyledMoreAdditionalInfo
          title={getModeAdditionalInfoTitle(list, moreInfoTitleEnding, pluralItemText)}
        />
      )}
    </>
  );
}
