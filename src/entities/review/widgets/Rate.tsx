import { View, type ViewStyle, type StyleProp } from 'react-native';
import { type RateMark, RateStarsWithoutAnimation } from '@libs/uikit-rn';
import { GreatBadge } from './GreatBadge';

type RateProps = { mark: RateMark | ''; style?: StyleProp<ViewStyle> };

/** A review's rating. The highest one is shown in words. */
export const Rate = ({ mark, style }: RateProps) =>
  mark === '5+' ? (
    <View style={[{ flexDirection: 'row' }, style]}>
      <GreatBadge>Хвалит</GreatBadge>
    </View>
  ) : (
    <RateStarsWithoutAnimation value={mark} style={style} />
  );
