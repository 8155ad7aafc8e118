import { StyleSheet, View, type ViewProps } from 'react-native';
import { AnnouncedHeading } from '../announcement/AnnouncedText';
import type { DeprecatedHeadingProps } from '../text/DeprecatedHeading';

type EmptyProps = Pick<ViewProps, 'children' | 'style'>;

/** Centred content for an area that is otherwise empty. */
export const Empty = ({ children, style }: EmptyProps) => (
  <View style={[styles.centred, style]}>{children}</View>
);

type EmptyWithTitleProps = Omit<DeprecatedHeadingProps, 'children' | 'style'> &
  EmptyProps & { title: string };

export const EmptyWithTitle = ({ title, style, children, ...props }: EmptyWithTitleProps) => (
  <Empty style={style}>
    <AnnouncedHeading {...props}>{title}</AnnouncedHeading>
    {children}
  </Empty>
);

const styles = StyleSheet.create({ centred: { alignItems: 'center', justifyContent: 'center' } });
