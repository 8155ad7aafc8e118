import { createContext, useContext } from 'react';
import type { AnalyticsFetcher } from '@core/analytics';
import type { FullProfile } from '@entities/profile';

export type ProfileContextValue = {
  /** Undefined while loading. */
  profile?: FullProfile;
  /** Where the customer opened the profile from. */
  fromSection?: string;
  /** Add the specialist and the order to every event of the profile. */
  analyticsFetchers: AnalyticsFetcher[];
};

/** Data shared by the profile's blocks. The sheets it opens are separate screens, and have no access to it. */
export const ProfileContext = createContext<ProfileContextValue>({ analyticsFetchers: [] });

export const useProfileContext = (): ProfileContextValue => useContext(ProfileContext);
