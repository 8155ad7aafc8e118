import { type Ref, useImperativeHandle, useLayoutEffect, useRef } from 'react';
import { Text, type TextLayoutEvent, type TextProps } from 'react-native';
import { readLines } from './readLines';

type LaidOutTextProps = TextProps & { ref?: Ref<Text> };

/** A text that tells of its lines, as `onTextLayout` does on phones: react-native-web has nothing of the kind. */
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
  const told = useRef('');
  const tell = () => {
    const lines = readLines(host.current as unknown as HTMLElement).slice(
      0,
      props.numberOfLines || undefined,
    );
    const news = JSON.stringify(lines);
    if (news === told.current) return;
    told.current = news;
    onTextLayout?.({ nativeEvent: { lines } } as unknown as TextLayoutEvent);
  };
  useLayoutEffect(tell);
  return (
    <Text
      {...props}
      ref={host}
      onLayout={(event) => {
        onLayout?.(event);
        tell();
      }}
    />
  );
}
