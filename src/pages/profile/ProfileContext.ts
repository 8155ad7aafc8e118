import { createContext, useContext } from 'react';
import type { AnalyticsFetcher } from '@core/analytics';
import type { FullProfile } from '@entities/profile';

export type ProfileContextValue = {
  /** Absent while it loads. */
  profile?: FullProfile;
  /** Where the customer has opened the profile. */
  fromSection?: string;
  /** Tell of the specialist and the order. Every event of the profile carries them. */
  analyticsFetchers: AnalyticsFetcher[];
};

/** What the blocks of the profile share. The sheets that it opens are screens of their own, and outside of it. */
export const ProfileContext = createContext<ProfileContextValue>({ analyticsFetchers: [] });

export const useProfileContext = (): ProfileContextValue => useContext(ProfileContext);
