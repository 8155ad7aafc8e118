import type { ReactNode } from 'react';
import { Pressable, type PressableProps, View } from 'react-native';
import { changeRgbaAlpha, createStyleSheet, Typography, useStyleSheet } from '@libs/uikit-rn';
import { ACTION_SIZE, EYE_SIZE } from '../constants';

type ActionContainerProps = PressableProps & {
  /** In two lines. */
  text: string;
  textTestID?: string;
  enabled?: boolean;
  children: ReactNode;
};

/** An action's button, which includes the label below the icon. */
export function ActionContainer({
  text,
  textTestID,
  enabled = true,
  children,
  ...props
}: ActionContainerProps) {
  const styles = useStyleSheet(sheet);
  return (
    <Pressable
      role="button"
      aria-label={text.replace('\n', ' ')}
      disabled={!enabled}
      style={styles.action}
      {...props}
    >
      {children}
      <ActionTypography enabled={enabled} testID={textTestID}>
        {text}
      </ActionTypography>
    </Pressable>
  );
}

/** The circle around an action's icon. */
export function IconContainer({ enabled = true, children }: { enabled?: boolean; children: ReactNode }) {
  const styles = useStyleSheet(sheet);
  return <View style={[styles.icon, !enabled && styles.disabled]}>{children}</View>;
}

type ActionTypographyProps = { enabled: boolean; testID: string | undefined; children: string };

function ActionTypography({ enabled, testID, children }: ActionTypographyProps) {
  const styles = useStyleSheet(sheet);
  return (
    <Typography font="BodyS" color={enabled ? 'g500' : 'g450'} testID={testID} style={styles.text}>
      {children}
    </Typography>
  );
}

const sheet = createStyleSheet(({ theme: { colors } }) => ({
  action: { width: 96, height: 116, alignItems: 'center', justifyContent: 'space-between' },
  icon: {
    width: ACTION_SIZE,
    height: ACTION_SIZE,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: EYE_SIZE,
    backgroundColor: colors.g500,
  },
  disabled: { backgroundColor: changeRgbaAlpha(colors.g500, 0.05) },
  text: { width: 150, textAlign: 'center' },
}));
