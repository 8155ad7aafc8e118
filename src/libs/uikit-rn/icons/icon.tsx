import type { LucideIconData } from 'lucide-react-native';
import { type ColorValue, Pressable, type StyleProp, View, type ViewStyle } from 'react-native';
import { Circle, Line, Path, Rect, Svg } from 'react-native-svg';
import { useTheme } from '../theme';
import type { ColorToken } from '../tokens';

/** Shapes as data. Lines and fills without a colour take the icon's. */
export type Drawing = Pick<LucideIconData, 'node' | 'size'>;

/** A number, or a text of one. */
type Length = number | string;

type IconProps = {
  width?: Length;
  height?: Length;
  /** A colour, not the name of one. */
  color?: ColorValue;
  style?: StyleProp<ViewStyle>;
  testID?: string;
  onPress?: () => void;
  /** What pressing it does, for those who do not see it. */
  accessibilityLabel?: string;
};

/** In units of a drawing: 1.5, 2 and 3 points once the icon has the size of its name. */
const strokeWidths = { 16: 2.25, 24: 2, 48: 1.5 };
const touchTarget = 44;
const shapes = { path: Path, circle: Circle, rect: Rect, line: Line };

/** An icon as the screens know it. `getDrawing` runs when the icon is first drawn. */
export const icon = (
  size: keyof typeof strokeWidths,
  getDrawing: () => Drawing,
  { color: ownColor = 'g500', filled = false }: { color?: ColorToken; filled?: boolean } = {},
) =>
  function Icon({ width = size, height = size, style, testID, onPress, ...props }: IconProps) {
    const { colors } = useTheme();
    const { color = colors[ownColor], accessibilityLabel } = props;
    const { node, size: grid = 24 } = getDrawing();
    const lines = {
      fill: filled ? 'currentColor' : 'none',
      stroke: 'currentColor',
      strokeWidth: strokeWidths[size],
      strokeLinecap: 'round',
      strokeLinejoin: 'round',
    } as const;
    const isAlone = !style && !onPress;
    const drawing = (
      <Svg
        width={width}
        height={height}
        viewBox={`0 0 ${grid} ${grid}`}
        color={color}
        testID={isAlone ? testID : undefined}
      >
        {node.map(([tag, { key, ...attributes }]) => {
          const Shape = shapes[tag as keyof typeof shapes];
          return <Shape key={`${key}`} {...lines} {...attributes} />;
        })}
      </Svg>
    );
    if (isAlone) return drawing;
    // On phones the drawing itself would apply the opacity of a style twice.
    if (!onPress) {
      return (
        <View style={style} testID={testID}>
          {drawing}
        </View>
      );
    }
    return (
      <Pressable
        role="button"
        accessibilityLabel={accessibilityLabel}
        hitSlop={Math.max(0, (touchTarget - Number(width)) / 2)}
        onPress={onPress}
        style={style}
        testID={testID}
      >
        {drawing}
      </Pressable>
    );
  };
