import { StyleSheet } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import { TOKENS } from '@libs/uikit-rn';

/** A sprout on the curtain. It is out of sight at rest, and seems to grow as the curtain is pulled up. */
export const CurtainPattern = () => (
  <Svg
    viewBox="0 0 390 640"
    preserveAspectRatio="xMidYMin slice"
    fill={TOKENS.colors.g100}
    opacity={0.1} // phones would apply it twice if it were a style
    pointerEvents="none"
    aria-hidden
    style={styles.pattern}
  >
    <Path
      d="M17.5 35.5C7.6 32.8 1.6 25 1.5 13.8c10.4 1 16.3 8.8 16 21.7Z"
      transform={leaves}
      opacity={0.55}
    />
    <Path d="M19.6 35.6c-1.7-16.9 4.2-28.7 16.9-33.1 2.6 15.5-3.6 28.2-16.9 33.1Z" transform={leaves} />
    <Path d="M221 461a15 15 0 0 1 30 0v179h-30Z" opacity={0.8} />
  </Svg>
);

const leaves = 'translate(236 456) rotate(6) scale(8.6) translate(-18.5 -35.5)';
const styles = StyleSheet.create({
  pattern: { position: 'absolute', top: 0, left: 0, width: '100%', height: '100%' },
});
