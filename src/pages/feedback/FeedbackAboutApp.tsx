import { useCallback, useEffect, useState } from 'react';
import { View } from 'react-native';
import { LayoutAnimationConfig } from 'react-native-reanimated';
import { SCREENS, useFocusEffect, useVeltoNavigation, useVeltoRoute } from '@libs/navigation';
import { createStyleSheet, useStyleSheet } from '@libs/uikit-rn';
import { sendAnswers, useTicks } from '@widgets/survey';
import { trackFeedbackFormShown, trackFeedbackSent } from './analytics';
import { DetailsStep } from './DetailsStep';
import { FeelingsStep, getSelectedFeelings } from './FeelingsStep';
import { ThankYouStep } from './ThankYouStep';

type FeedbackAboutAppParams = {
  fromSection: string;
  /** Called once, when the thank-you message appears. */
  onFeedbackSent?: () => void;
};

declare module '@libs/navigation/routeParams' {
  interface RouteParams {
    [SCREENS.ROOT.FEEDBACK_ABOUT_APP]: FeedbackAboutAppParams;
  }
}

const STEPS = ['feelings', 'details', 'thankYou'] as const;
type Step = (typeof STEPS)[number];

/** Asks the customer for their opinion of the app. */
export function FeedbackAboutApp() {
  const styles = useStyleSheet(sheet);
  const { fromSection, onFeedbackSent } = useVeltoRoute<typeof SCREENS.ROOT.FEEDBACK_ABOUT_APP>().params;
  const { goBack } = useVeltoNavigation();
  const [step, setStep] = useState<Step>();
  const { ticks: selections, tick: select } = useTicks();
  const [details, setDetails] = useState('');
  const [isSending, setIsSending] = useState(false);
  useFocusEffect(useCallback(() => setStep((current) => current ?? 'feelings'), []));
  useEffect(() => {
    if (step) trackFeedbackFormShown({ from_section: fromSection, page_number: STEPS.indexOf(step) + 1 });
  }, [step, fromSection]);

  const send = async () => {
    trackFeedbackSent({
      answer_string_values: getSelectedFeelings(selections),
      answer_text: details,
      from_section: fromSection,
    });
    setIsSending(true);
    await sendAnswers('feedback_sent');
    setIsSending(false);
    setStep('thankYou');
    onFeedbackSent?.();
  };

  if (!step) return <View style={styles.screen} />;
  return (
    <View style={styles.screen}>
      {/* The first step appears without an animation, and the last one leaves with the sheet. */}
      <LayoutAnimationConfig skipEntering skipExiting>
        {step === 'feelings' && (
          <FeelingsStep selections={selections} select={select} onNext={() => setStep('details')} />
        )}
        {step === 'details' && (
          <DetailsStep
            details={details}
            onChange={setDetails}
            isSending={isSending}
            onBack={() => setStep('feelings')}
            onSend={() => void send()}
          />
        )}
        {step === 'thankYou' && <ThankYouStep onClose={() => goBack()} />}
      </LayoutAnimationConfig>
    </View>
  );
}

const sheet = createStyleSheet(({ theme: { colors } }) => ({
  screen: { flex: 1, overflow: 'hidden', backgroundColor: colors.g100 },
}));
