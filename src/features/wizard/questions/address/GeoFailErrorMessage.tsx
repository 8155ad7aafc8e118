import { View } from 'react-native';
import { AnnouncedTypography, Icon24Warning, useTheme } from '@libs/uikit-rn';

/** Tells the customer what to do while a service isn't working. */
export function GeoFailErrorMessage({ text }: { text: string }) {
  const { warning500 } = useTheme().colors;
  return (
    <View style={{ flex: 1, flexDirection: 'row', paddingTop: 10, paddingHorizontal: 20, gap: 5 }}>
      <Icon24Warning width={16} height={16} color={warning500} />
      <AnnouncedTypography size="s" color="g500" numberOfLines={3} style={{ flexShrink: 1 }}>
        {text}
      </AnnouncedTypography>
    </View>
  );
}
