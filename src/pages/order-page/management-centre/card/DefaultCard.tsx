import { View } from 'react-native';
import { bindShortWords } from '@core/russian';
import { createStyleSheet, Typography, useStyleSheet } from '@libs/uikit-rn';
import type { AdviceRecord } from '../managementCenter';
import { IconWithContainer, type Viewers } from './IconWithContainer';

export type DefaultCardProps = Viewers & Pick<AdviceRecord, 'description' | 'iconType' | 'title'>;

export function DefaultCard({ title, iconType, description, ...viewers }: DefaultCardProps) {
  const styles = useStyleSheet(sheet);
  return (
    <View style={styles.card}>
      <IconWithContainer iconType={iconType ?? ''} {...viewers} />
      <Typography role="heading" font="HeadingS" color="g100" style={styles.title}>
        {bindShortWords(title ?? '')}
      </Typography>
      <Typography font="BodyM" color="g100" numberOfLines={10}>
        {bindShortWords(description ?? '')}
      </Typography>
    </View>
  );
}

const sheet = createStyleSheet(({ theme: { spaces } }) => ({
  card: { paddingHorizontal: spaces[6], paddingBottom: spaces[5] },
  title: { marginBottom: spaces[2] },
}));
