import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { QUESTION_ROLES } from '@features/wizard';
import {
  createStyleSheet,
  Icon24Calendar,
  Icon24Clip,
  Icon24FiClock,
  Icon24Navigation,
  Icon24Pin,
  Icon24Ruble,
  Input,
  useStyleSheet,
  useTheme,
} from '@libs/uikit-rn';
import { markSensitive } from '@platform/monitoring';
import { SUMMARY_COMPONENTS_TEST_IDS } from '../testIds';
import { AnswerSkeleton, useSkeleton } from './skeleton';

const icons: Record<string, typeof Icon24Pin> = {
  [QUESTION_ROLES.GEO_DEPARTURE]: Icon24Pin,
  [QUESTION_ROLES.GEO_ADDRESS]: Icon24Pin,
  [QUESTION_ROLES.ADDRESS]: Icon24Pin,
  [QUESTION_ROLES.CALENDAR]: Icon24Calendar,
  [QUESTION_ROLES.PRICES]: Icon24Ruble,
  [QUESTION_ROLES.DATETIME]: Icon24FiClock,
  [QUESTION_ROLES.DATETIME_DELIVERY]: Icon24FiClock,
  [QUESTION_ROLES.FILE]: Icon24Clip,
  [QUESTION_ROLES.ALLOC]: Icon24Navigation,
};

function getInputIconProp(questionRole: string | null, color: string): { leading?: ReactNode } {
  const Icon = icons[questionRole ?? ''];
  return Icon ? { leading: <Icon color={color} /> } : {};
}

type DefaultAnswerProps = {
  title: string;
  value?: string | null;
  questionRole: string | null;
  hasPersonalData?: boolean | null;
  invalid: boolean;
  disabled: boolean;
  containerStyle?: StyleProp<ViewStyle>;
  onPress: () => void;
};

/** An answer in words. Tapping it opens its question. */
export function DefaultAnswer({
  title,
  value,
  questionRole,
  hasPersonalData,
  invalid,
  disabled,
  containerStyle,
  onPress,
}: DefaultAnswerProps) {
  const styles = useStyleSheet(sheet);
  const { colors } = useTheme();
  return (
    <View ref={hasPersonalData ? markSensitive : undefined}>
      <Input
        fake
        multiline
        label={title}
        labelColor={invalid ? 'error500' : undefined}
        placeholder={title}
        value={value ?? ''}
        fakeInputProps={{ numberOfLines: 3 }}
        invalid={invalid}
        showErrorIcon={false}
        {...getInputIconProp(questionRole, invalid ? colors.error300 : colors.g500)}
        testID={SUMMARY_COMPONENTS_TEST_IDS.SUMMARY_DEFAULT_ANSWER}
        // Only looks disabled, because tapping it explains why.
        style={[disabled && styles.disabled, useSkeleton() && styles.hidden]}
        containerStyle={containerStyle}
        onPress={onPress}
      />
      <AnswerSkeleton containerStyle={[styles.skeleton, containerStyle]} />
    </View>
  );
}

const sheet = createStyleSheet(({ theme: { radii } }) => ({
  disabled: { opacity: 0.5 },
  /** Otherwise, it would be visible through the skeleton. */
  hidden: { opacity: 0 },
  skeleton: { borderRadius: radii.m },
}));
