import { type Ref, useImperativeHandle, useLayoutEffect, useRef } from 'react';
import { Text, type TextLayoutEvent, type TextProps } from 'react-native';
import { readLines } from './readLines';

type LaidOutTextProps = TextProps & { ref?: Ref<Text> };

/** Adds `onTextLayout`, which react-native-web lacks. */
export function LaidOutText({ onTextLayout, ...props }: LaidOutTextProps) {
  if (!onTextLayout) return <Text {...props} />;
  return <TextWithLines {...props} onTextLayout={onTextLayout} />;
}

function TextWithLines({
  ref,
  onLayout,
  onTextLayout,
  ...props
}: LaidOutTextProps & Required<Pick<TextProps, 'onTextLayout'>>) {
  const host = useRef<Text>(null);
  useImperativeHandle(ref, () => host.current!);
  const reported = useRef('');
  const report = () => {
    const lines = readLines(host.current as unknown as HTMLElement).slice(
      0,
      props.numberOfLines || undefined,
    );
    const found = JSON.stringify(lines);
    if (found === reported.current) return;
    reported.current = found;
    onTextLayout?.({ nativeEvent: { lines } } as unknown as TextLayoutEvent);
  };
  useLayoutEffect(report);
  return (
    <Text
      {...props}
      ref={host}
      onLayout={(event) => {
        onLayout?.(event);
        report();
      }}
    />
  );
}
