import { StyleSheet, View } from 'react-native';
import { useAnnouncement } from '../announcement/useAnnouncement';
import { Button } from '../button/Button';
import { Icon24ArrowDown } from '../icons';
import { DeprecatedHeading } from '../text/DeprecatedHeading';
import { useTheme } from '../theme';
import { designs } from './designs';
import type { ToastDesign } from './toastApi';

type ToastTextProps = {
  children: string;
  design?: ToastDesign;
  withIconButton?: boolean;
  onButtonPress?: () => void;
};

/** The content of a toast that only contains text. */
export function ToastText({ children, design = 'danger', withIconButton, onButtonPress }: ToastTextProps) {
  const { colors } = useTheme();
  useAnnouncement(children);
  return (
    <View style={styles.row}>
      <DeprecatedHeading size="xs" color={designs[design].text} style={styles.text}>
        {children}
      </DeprecatedHeading>
      {withIconButton && (
        <Button iconOnly size="s" color="g100" aria-label="Вниз" onPress={onButtonPress}>
          <Icon24ArrowDown color={colors.veltoBrand} />
        </Button>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  text: { flexShrink: 1 },
});
