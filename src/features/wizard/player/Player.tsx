import { useQueryClient } from '@tanstack/react-query';
import { useEffect, useMemo, useState, useSyncExternalStore } from 'react';
import { AppState } from 'react-native';
import { useSharedValue } from 'react-native-reanimated';
import { useMount, usePersistCallback } from '@core/hooks';
import { TryAgain } from '@libs/uikit-rn';
import type { AnswersByQuestionId } from '../model';
import { Slide } from '../slide/Slide';
import { FirstLoadSkeleton } from './FirstLoadSkeleton';
import { PlayerSession, type SessionSettings } from './PlayerSession';
import { type SlideDirection, SlideMovementsContext, type WizardData, WizardDataContext } from './wizardData';

type PlayerProps = SessionSettings & {
  /** The screen is still opening, and drawing a slide now would make the animation stutter. */
  needSkeleton: boolean;
  /** Asks the screen to close. */
  onClose: () => void;
  /** Registers a function to run just before the screen closes. */
  registerBeforeRemoveAction: (listener: () => void) => () => void;
  onDataSavedAtClose?: () => void;
  additionalAnalyticsData?: object;
};

/** Runs one session and shows one slide at a time. */
export function Player({
  parameters,
  sessionId,
  method,
  needSkeleton,
  onClose,
  registerBeforeRemoveAction,
  onDataSavedAtClose,
  additionalAnalyticsData,
}: PlayerProps) {
  const queryClient = useQueryClient();
  const close = usePersistCallback(onClose);
  const [session] = useState(
    () => new PlayerSession(queryClient, { parameters, sessionId, method }, close, additionalAnalyticsData),
  );
  const { wizard, settings, slideLoading, hasLanded } = useSyncExternalStore(
    session.subscribe,
    session.getSnapshot,
  );
  const nextSlideDirection = useSharedValue<SlideDirection>('landed');
  const movements = useMemo(() => ({ nextSlideDirection }), [nextSlideDirection]);

  const actions = useMemo(() => {
    const moving =
      <Args extends unknown[]>(direction: SlideDirection, act: (...args: Args) => void) =>
      (...args: Args) => {
        nextSlideDirection.set(direction);
        act(...args);
      };
    const { presubmitAction, changeAnswers, customAction, analyticsAction, setErrors } = session;
    return {
      presubmitAction,
      changeAnswers,
      customAction,
      analyticsAction,
      setErrors,
      holdField: session.holdField,
      expectAnswer: session.expectAnswer,
      submitAction: moving<[answers?: AnswersByQuestionId]>('right', session.submitAction),
      returnAction: moving('left', session.returnAction),
    };
  }, [session, nextSlideDirection]);
  const data = useMemo<WizardData | null>(
    () => wizard && { ...wizard, settings, slideLoading, hasLanded, actions },
    [wizard, settings, slideLoading, hasLanded, actions],
  );

  const saveAtClose = usePersistCallback(() => {
    nextSlideDirection.set('closed');
    void session.saveAtClose(onDataSavedAtClose);
  });
  useMount(() => {
    session.startAction();
    return registerBeforeRemoveAction(saveAtClose);
  });
  useEffect(() => {
    // The system may close an app in the background, and fields don't lose focus when that happens.
    const subscription = AppState.addEventListener('change', (state) => {
      if (state !== 'active') session.saveField();
    });
    return () => subscription.remove();
  }, [session]);

  const isLoading = needSkeleton || (!data && slideLoading);
  return (
    <SlideMovementsContext value={movements}>
      <WizardDataContext value={data}>
        {isLoading && <FirstLoadSkeleton />}
        {!isLoading && (data ? <Slide /> : <TryAgain onPress={session.startAction} />)}
      </WizardDataContext>
    </SlideMovementsContext>
  );
}
