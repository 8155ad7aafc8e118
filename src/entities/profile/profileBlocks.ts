import type { GetProfileQuery } from './api/GetProfile.generated';
import { fullProfileVariables, PROFILE_STALE_TIME, type ProfileRequest } from './profileQuery';
import { useGetProfileQuery } from './useFullProfile';

/** One of a specialist's entries about education, experience, facts or achievements. */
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
  // Tables can only be identified by their titles.
  const rowsOf = (title: string): ProfileOiOEntry[] =>
    tables.findLast((table) => table?.title === title)?.data ?? [];
  return {
    facts: rowsOf('Дополнительная информация'),
    education: rowsOf('Образование'),
    experience: rowsOf('Опыт'),
    achievements: rowsOf('Достижения'),
  };
}

/** Null until a response with a profile has arrived. */
export const useProfileBlocksInfo = (request: ProfileRequest): ProfileBlocksInfo | null =>
  useGetProfileQuery(fullProfileVariables(request), {
    staleTime: PROFILE_STALE_TIME,
    select: selectProfileBlocks,
  }).data ?? null;
