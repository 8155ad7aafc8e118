import { type Ref, useEffect, useImperativeHandle, useRef, useState } from 'react';
import { Text } from 'react-native';
import { useTheme } from '../theme';
import type { ColorToken } from '../tokens';

type Recolour = (color: string) => void;

type LoadingDotsProps = {
  color: ColorToken;
  /** The background colour, which makes inactive dots invisible. */
  offColor: ColorToken;
};

/**
 * Three dots after a text that light up one after another. Each step only renders one dot, not the surrounding
 * text.
 */
export function LoadingDots({ color, offColor }: LoadingDotsProps) {
  const { colors } = useTheme();
  const on = colors[color];
  const off = colors[offColor];
  const first = useRef<Recolour>(null);
  const second = useRef<Recolour>(null);
  const third = useRef<Recolour>(null);

  useEffect(() => {
    const dots = [first, second, third];
    let lit = 0;
    const timer = setInterval(() => {
      if (lit < dots.length) dots[lit]?.current?.(on);
      else for (const dot of dots) dot.current?.(off);
      lit = (lit + 1) % (dots.length + 1);
    }, 300);
    return () => clearInterval(timer);
  }, [on, off]);

  return (
    <>
      <Dot ref={first} />
      <Dot ref={second} />
      <Dot ref={third} />
    </>
  );
}

/** Uses the colour of the surrounding text until its first change. */
function Dot({ ref }: { ref: Ref<Recolour> }) {
  const [color, setColor] = useState<string>();
  useImperativeHandle(ref, () => setColor, []);
  return <Text style={{ color }}>.</Text>;
}
