import type { LucideIconData } from 'lucide-react-native';
import { cloneElement } from 'react';
import { type ColorValue, Pressable, type StyleProp, View, type ViewStyle } from 'react-native';
import { Circle, Line, Path, Rect, Svg } from 'react-native-svg';
import { drawOnce } from '@platform/drawing';
import { useTheme } from '../theme';
import type { ColorToken } from '../tokens';
import { hitSlopFor } from '../touch/touchTarget';

/** Shapes as data. Lines and fills without a colour use the icon's. */
export type Drawing = Pick<LucideIconData, 'node' | 'size'>;

type IconProps = {
  width?: number | string;
  height?: number | string;
  /** A colour value, not the name of a token. */
  color?: ColorValue;
  style?: StyleProp<ViewStyle>;
  testID?: string;
  onPress?: () => void;
  /** Describes the icon's action for screen readers. */
  'aria-label'?: string;
};

/** In units of the drawing. At the icon's normal size, these correspond to 1.5, 2 and 3 points. */
const strokeWidths = { 16: 2.25, 24: 2, 48: 1.5 };
const shapes = { path: Path, circle: Circle, rect: Rect, line: Line };

/** Creates an icon component. `getDrawing` runs when the icon is first drawn. */
export const icon = (
  size: keyof typeof strokeWidths,
  getDrawing: () => Drawing,
  { color: ownColor = 'g500', filled = false }: { color?: ColorToken; filled?: boolean } = {},
) => {
  const draw = drawOnce((width: number | string, height: number | string) => {
    const { node, size: grid = 24 } = getDrawing();
    const lines = {
      fill: filled ? 'currentColor' : 'none',
      stroke: 'currentColor',
      strokeWidth: strokeWidths[size],
      strokeLinecap: 'round',
      strokeLinejoin: 'round',
    } as const;
    return (
      <Svg
        width={width}
        height={height}
        viewBox={`0 0 ${grid} ${grid}`}
        style={{ flexShrink: 0 }} // as on phones: otherwise, browsers shrink an icon next to a long text
      >
        {node.map(([tag, { key, ...attributes }]) => {
          const Shape = shapes[tag as keyof typeof shapes];
          return <Shape key={`${key}`} {...lines} {...attributes} />;
        })}
      </Svg>
    );
  });

  return function Icon({ width = size, height = size, style, testID, onPress, ...props }: IconProps) {
    const { colors } = useTheme();
    const { color = colors[ownColor], 'aria-label': label } = props;
    const isAlone = !style && !onPress;
    const drawing = cloneElement(draw(width, height), { color, testID: isAlone ? testID : undefined });
    if (isAlone) return drawing;
    // Applies the style to a separate view, because on phones the drawing would apply its opacity twice.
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
        aria-label={label}
        hitSlop={hitSlopFor(Number(width))}
        onPress={onPress}
        style={style}
        testID={testID}
      >
        {drawing}
      </Pressable>
    );
  };
};
