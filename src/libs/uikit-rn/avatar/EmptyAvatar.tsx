import { View } from 'react-native';
import Svg, { Circle, Path } from 'react-native-svg';
import { drawOnce } from '@platform/drawing';
import { useTheme } from '../theme';
import { type AvatarFrame, frameStyle } from './frame';

/** The small round avatar only has room for the head, so it is zoomed in. */
const views = { small: '4 5 36 36', general: '0 0 44 44' };

const drawPerson = drawOnce((viewBox: string, color: string) => (
  <Svg width="100%" height="100%" viewBox={viewBox} preserveAspectRatio="xMidYMid slice">
    <Circle cx={22} cy={17.5} r={7} fill={color} />
    <Path d="M7 44c0-10 6.5-15 15-15s15 5 15 15Z" fill={color} />
  </Svg>
));

/** Shown for a person without a picture. */
export function EmptyAvatar(frame: AvatarFrame) {
  const { g200, g300 } = useTheme().colors;
  return (
    <View testID="uiAvatarEmpty" style={[frameStyle(frame), { backgroundColor: g200 }]}>
      {drawPerson(frame.circled && frame.size === 's' ? views.small : views.general, g300)}
    </View>
  );
}
