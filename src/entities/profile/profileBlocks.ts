import type { GetProfileQuery } from './api/GetProfile.generated';
import { fullProfileVariables, PROFILE_STALE_TIME, type ProfileRequest } from './profileQuery';
import { useExistingProfileQuery } from './useFullProfile';

/** A row of a specialist's education, experience, facts or achievements. */
export type ProfileOiOEntry = {
  title: string | null;
  id: string | null;
  year: string | null;
  verification: { isVerified: boolean | null; comment: string | null } | null;
};

export type ProfileBlocksInfo = {
  facts: ProfileOiOEntry[];
  education: ProfileOiOEntry[];
  experience: ProfileOiOEntry[];
  achievements: ProfileOiOEntry[];
};

export function selectProfileBlocks({ vxf }: GetProfileQuery): ProfileBlocksInfo | null {
  const profile = vxf?.profile;
  if (!profile) return null;
  const tables = (profile.assembledInfo ?? []).flatMap((info) =>
    info?.__typename === 'ProfileAssembledInfoWithOiO' ? (info.oioTable ?? []) : [],
  );
  // Tables are told apart by their titles alone.
  const rowsOf = (title: string): ProfileOiOEntry[] =>
    tables.findLast((table) => table?.title === title)?.data ?? [];
  return {
    facts: rowsOf('Дополнительная информация'),
    education: rowsOf('Образование'),
    experience: rowsOf('Опыт'),
    achievements: rowsOf('Достижения'),
  };
}

/** Null until there is an answer with a profile. */
export const useProfileBlocksInfo = (request: ProfileRequest): ProfileBlocksInfo | null =>
  useExistingProfileQuery(fullProfileVariables(request), {
    staleTime: PROFILE_STALE_TIME,
    select: selectProfileBlocks,
  }).data ?? null;
