import { useEffect, useRef, useState } from 'react';
import { usePersistCallback } from '@core/hooks';
import { TIME_FOR_SUMMARY_GO_SKELETON_UNDER_PLAYER } from './constants';
import { useTellMainScreen } from './useTellMainScreen';

/** Hides the old answers while the questionnaire covers them, and fetches the new ones once it has closed. */
export function useRefresh(refresh: () => unknown) {
  const [summaryCanBeRefreshed, setCanBeRefreshed] = useState(true);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);
  const tellMainScreen = useTellMainScreen();

  const onWizardOpened = usePersistCallback(() => {
    clearTimeout(timer.current);
    timer.current = setTimeout(() => setCanBeRefreshed(false), TIME_FOR_SUMMARY_GO_SKELETON_UNDER_PLAYER);
  });
  const onAllDataSaved = usePersistCallback(() => {
    clearTimeout(timer.current);
    setCanBeRefreshed(true);
    refresh();
    tellMainScreen();
  });
  return { summaryCanBeRefreshed, onWizardOpened, onAllDataSaved };
}
